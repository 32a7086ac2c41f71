import {useQuery} from '@tanstack/react-query';
import {getDisability} from '@/core/api/profile';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {hexPearl} from '@/design-tokens/palette';
import {ZolvaSafeAreaView, type ZolvaSafeAreaViewProps} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {LoadingPage} from '../components/LoadingPage';
import {loadStateOf} from '../loadState';
import {Registered} from './Registered';
import {disabilityKey, placeInWizard, useDisability, WIZARD_STEPS, type DisabilityStep} from './useDisability';

function frameOf(
  step: DisabilityStep,
  isWide: boolean,
  setScreen: (step: DisabilityStep) => void,
): ZolvaSafeAreaViewProps {
  const place = placeInWizard(step);
  if (place < 0) return {pageTitle: 'Disability', customNavCloseButton: 'ChevronLeft'};
  const wizard = {...CLOSE_AT_RIGHT, pageTitle: 'Register a disability'};
  const previous = WIZARD_STEPS[place - 1];
  if (previous) return {...wizard, navStackCloseButton: true, navStackCloseButtonPressed: () => setScreen(previous)};
  // Only the bar of narrow windows can float on the first page's picture.
  return isWide ? wizard : {...wizard, safeAreaInset: false, barStyle: 'light-content', navColorTheme: hexPearl};
}

export function DisabilityScreen() {
  const {msisdn, ...form} = useDisability();
  const {screen, setScreen} = form;
  const isWide = useAppDimensions(state => state.appDimensions.showDrawer);
  const status = useQuery({
    queryKey: disabilityKey(msisdn),
    queryFn: () => getDisability(msisdn),
    enabled: msisdn !== '',
  });
  const {data: disability} = status;
  const {isFirstLoad, hasFailed} = loadStateOf(status);
  // A form stays while the status is read again after it: its sheet tells the outcome.
  const isStatus = screen === 'Registered';

  if (isStatus && isFirstLoad) return <LoadingPage />;
  return (
    <ZolvaSafeAreaView
      // The forms begin at the top, however far the status was scrolled to reach their button.
      key={isStatus ? 'status' : 'form'}
      {...frameOf(screen, isWide, setScreen)}
      bottomSpacer={false}
      pageError={isStatus && (hasFailed || !disability)}
      pageErrorTitle="Disability couldn't load."
      pageErrorSubTitle="Please refresh the page"
      pageErrorBusyLoading={status.isFetching}
      pageErrorBtnPressed={() => void (msisdn && status.refetch())}>
      <Registered disability={disability ?? {}} isRegistered={disability?.status === true} {...form} />
    </ZolvaSafeAreaView>
  );
}
