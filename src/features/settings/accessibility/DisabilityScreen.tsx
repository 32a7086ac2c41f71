import {useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import {getDisability} from '@/core/api/profile';
import {hexPearl} from '@/design-tokens/palette';
import {ZolvaSafeAreaView, type ZolvaSafeAreaViewProps} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {LoadingPage} from '../components/LoadingPage';
import {loadStateOf} from '../loadState';
import {Registered} from './Registered';
import {disabilityKey, placeInWizard, useDisability, WIZARD_STEPS, type DisabilityStep} from './useDisability';

function frameOf(step: DisabilityStep, setScreen: (step: DisabilityStep) => void): ZolvaSafeAreaViewProps {
  const place = placeInWizard(step);
  if (place < 0) return {pageTitle: 'Disability', customNavCloseButton: 'ChevronLeft'};
  const wizard = {...CLOSE_AT_RIGHT, pageTitle: 'Register a disability'};
  const previous = WIZARD_STEPS[place - 1];
  return previous
    ? {...wizard, navStackCloseButton: true, navStackCloseButtonPressed: () => setScreen(previous)}
    : {...wizard, safeAreaInset: false, barStyle: 'light-content', navColorTheme: hexPearl};
}

export function DisabilityScreen() {
  const {msisdn, screen, setScreen} = useDisability();
  const status = useQuery({
    queryKey: disabilityKey(msisdn),
    queryFn: () => getDisability(msisdn),
    enabled: msisdn !== '',
  });
  const {data: disability} = status;
  const {isFirstLoad, hasFailed} = loadStateOf(status);
  const isRegistered = disability?.status === true;

  useEffect(() => {
    if (isRegistered) setScreen('Registered');
  }, [isRegistered, setScreen]);

  if (isFirstLoad) return <LoadingPage />;
  return (
    <ZolvaSafeAreaView
      {...frameOf(hasFailed ? 'Registered' : screen, setScreen)}
      bottomSpacer={false}
      pageError={hasFailed || !disability}
      pageErrorTitle="Disability couldn't load."
      pageErrorSubTitle="Please refresh the page"
      pageErrorBusyLoading={status.isFetching}
      pageErrorBtnPressed={() => void (msisdn && status.refetch())}>
      <Registered
        disability={disability ?? {}}
        isRegistered={isRegistered}
        refetch={status.refetch}
        screen={screen}
        setScreen={setScreen}
      />
    </ZolvaSafeAreaView>
  );
}
