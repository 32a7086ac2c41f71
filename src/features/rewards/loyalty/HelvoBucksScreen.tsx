/*
 * Chooses the page for the selected number: linking a number, the member's points or the
 * registration. Joining and leaving both run here, above the pages, so that their outcome can be
 * told in one sheet even when the page below is swapped. The balance query feeds the choice
 * through isRegistered, which keeps the last known answer. Closing the sheet then either stays on
 * the page or leaves the screen.
 */
import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {useChange} from '@/core/changes/useChange';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import {useGoBack} from '@/core/navigation/useGoBack';
import {useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {AppletWidget_LinkYourNumber} from '@/features/home';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {joinHelvoBucks, leaveHelvoBucks} from '../changes';
import {hasFailed} from './balance';
import {HelvoBucksRegisteredScreen} from './HelvoBucksRegisteredScreen';
import {RegisterHelvoBucks} from './RegisterHelvoBucks';
import {NO_ANSWERS} from './registration';

/**
 * This screen passes the busy state to its pages and shows the outcome in its own sheet.
 */
const SELF_TOLD = {ownLoader: true, ownEnding: true};

/** The way into HelvoBucks: a member's points, or the registration. Tells how joining and leaving ended over both. */
export function HelvoBucksScreen() {
  const {hasUsableNumber} = useDataContext();
  const [msisdn, select] = useManagedMsisdn();
  const balance = useHelvobucksBalances({selectedMsisdn: msisdn});
  const joining = useChange(joinHelvoBucks, SELF_TOLD);
  const leaving = useChange(leaveHelvoBucks, SELF_TOLD);
  // Kept above the registration, which is mounted anew for each number, so that what was typed
  // outlives such a change.
  const [answers, setAnswers] = useState(NO_ANSWERS);
  const isShown = useIsFocused();
  const goBack = useGoBack();

  // Outlasts a missing answer, so that a number that fails to load can be switched away from.
  const [isRegistered, setIsRegistered] = useState<boolean>();
  // Whoever has left is not asked to register again while the page closes.
  const isClosing = !isShown || leaving.ending?.kind === 'done';
  // Set while rendering, so the page never appears with the outdated answer first. The comparison
  // is what ends the extra renders.
  if (!isClosing && balance.data && balance.data.registered !== isRegistered) setIsRegistered(balance.data.registered);

  const ending = joining.ending ?? leaving.ending;

  // Both outcomes are closed, as the sheet shows either. A failure leaves the user on the page to
  // try again, and so does joining once the balance already reports a member, whose points are
  // then on show.
  function finish() {
    const hasJoined = joining.ending?.kind === 'done';
    const hasLeft = leaving.ending?.kind === 'done';
    if (leaving.ending) trackScreenView(`Deregister-From-HelvoBucks-${hasLeft ? 'Success' : 'Failure'}-Screen`);
    joining.close();
    leaving.close();
    // The service may still take the new member for a stranger, who would be asked to register again.
    if (hasLeft || (hasJoined && !balance.data?.registered)) goBack();
  }

  // The known membership comes first, so a member's page stays during a reload. A failed balance
  // without a known membership goes past the loading screen to the registration, whose frame
  // reports the error.
  function page() {
    if (isRegistered) {
      return (
        <HelvoBucksRegisteredScreen
          key={msisdn}
          msisdn={msisdn}
          balance={balance}
          onNumberChosen={select}
          isBusy={leaving.isBusy}
          onDeregister={() => void leaving.run({msisdn})}
        />
      );
    }
    if (balance.isPending && !hasFailed(balance)) return <AppLoadingScreen blurBg />;
    return (
      <RegisterHelvoBucks
        key={msisdn}
        msisdn={msisdn}
        balance={balance}
        answers={answers}
        onAnswer={setAnswers}
        isBusy={joining.isBusy}
        onAgree={registration => joining.run({msisdn, registration})}
      />
    );
  }

  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!hasUsableNumber) {
    return (
      <ZolvaSafeAreaView pageTitle="HelvoBucks" customNavCloseButton="Close" navCloseButtonAlign="right">
        <AppletWidget_LinkYourNumber />
      </ZolvaSafeAreaView>
    );
  }
  return (
    <>
      {page()}
      <ZolvaBottomSheet
        open={!!ending}
        contentIcon={getContentIconFromString(ending?.words?.icon)}
        title={ending?.words?.title}
        subTitle={ending?.words?.description}
        dismissible={false}
        showCloseButton={false}
        bottomButtonText="Done"
        onBottomButtonPress={finish}
      />
    </>
  );
}
