/*
 * Shows the plan of the chosen number, in the layout for prepaid, postpaid or home internet, and
 * starts what can be done with it. The number comes from the header's switch and keys the plan,
 * the missed payment and the cancellation, so choosing another one reloads them together. The
 * details decide the layout, while the plan record decides the colours of the bar. The missed
 * payment notice reports how far down it reaches, and that height goes back into the layout below
 * it. Two sheets stand beside the page: one confirms a cancellation, the other leads to the form
 * for a faster line.
 */
import {useState} from 'react';
import {payMissedPayment} from '@/core/account/changes';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn, useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate} from '@/core/navigation/navigationRef';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {settings, urlOnHost} from '@/core/settings';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {FallOut} from '@/shell/FallOut';
import {showMissingPage} from '@/shell/webView/missingPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {requestCall} from '../changes';
import {PlanSheet} from '../components/PlanSheet';
import {HomeInternet} from '../homeInternet/HomeInternet';
import {HomeInternetForm} from '../homeInternet/HomeInternetForm';
import {hasDarkBanner, planViewOf} from '../planFacts';
import {usePricePlan} from '../queries';
import {MissedPaymentBanner} from './notices';
import {PostpaidMigration} from './PostpaidMigration';
import {PrepaidMigration} from './PrepaidMigration';
import {useMissedPayment} from './useMissedPayment';
import {usePlanCancellation} from './usePlanCancellation';

/**
 * For details that could not be read at all. A plan record that fails by itself gets `PLAN_FAILED`
 * instead, above the rest of the page.
 */
const LOAD_FAILED = {
  pageErrorTitle: 'Your plan could not be loaded. Please wait a moment and try again.',
  scrollEnabled: false,
};
const PLAN_FAILED = {
  customHeading: 'Your plan could not be loaded.',
  body: 'Please wait a moment and try again.',
};
/**
 * For a read that did not fail but gave no layout: the subscription type is not a known one, or
 * there is no number to ask for.
 */
const NOTHING_LOADED = {
  pageErrorTitle: 'Your plan devices couldnt load.',
  pageErrorIcon: 'Info',
  pageErrorIconInfo: true,
};

export function ProductsScreen() {
  const defaultMsisdn = useDefaultMsisdn();
  const [msisdn, select] = useManagedMsisdn();
  const plan = usePricePlan(msisdn);
  const {currentPlanDetails} = plan;
  // The query keeps its last data when a later read fails. Dropping it here leaves `view`
  // undefined, so the page shows the error and not an outdated plan.
  const data = plan.isError ? undefined : plan.data;
  const {missedPayment, ...payment} = useMissedPayment(msisdn);
  const {run: pay, isBusy} = useChange(payMissedPayment);
  const {run: sendLead} = useChange(requestCall);
  // Keeps its last value when the notice goes away, since nothing resets it. Read it through
  // `coveredHeight`, which is 0 without a floating notice.
  const [noticeEnd, setNoticeEnd] = useState(0);
  const cancellation = usePlanCancellation(msisdn, data, currentPlanDetails);
  // Goes from undefined to 'offered' (the sheet) to 'form' and back to undefined. The sheet's
  // `onDismiss` clears only 'offered', so a dismissal that arrives after "Continue" does not close
  // the form that has just opened.
  const [lead, setLead] = useState<'offered' | 'form'>();
  const isDarkMode = useIsDarkMode();
  const isWide = useAppDimensions(state => state.appDimensions.showDrawer);
  const open = useWhileShown(navigate);

  const isLoading =
    plan.isLoading || plan.isRefetching || plan.isLoadingCurrentPlanDetails || plan.isLoadingScheduledPlanDetails;
  // While the cancellation sheet has content the overlay stays away, so that a plan being read
  // again does not cover the question or its progress.
  useLoadingOverlay(isLoading && !cancellation.sheet.content);

  // An address can be empty when the settings or the plan lack one. The user is then told so, and
  // no blank web page opens.
  const openPage = (page: WebviewScreenParams) => (page.url ? open('WebviewScreen', page) : showMissingPage());
  const handleForm = () => setLead('offered');

  const handlePlexanoPayment = () => pay({msisdn, pricePlanId: textOf(missedPayment?.content?.pricePlanId)});
  const changePlan = () => open('ProductsStack', {screen: 'ProductsDetailsScreen', params: {selectedMsisdn: msisdn}});

  // Must stay below the hooks above, because React needs the same hooks in the same order on each
  // render. The form takes the place of the whole page, sheets included.
  if (lead === 'form') {
    return <HomeInternetForm data={data} onSend={sendLead} handleClose={() => setLead(undefined)} />;
  }

  // Undefined both before the details have come and after they have failed. The page error
  // therefore also waits for `plan.isLoading` to end.
  const view = planViewOf(data);
  // Without a banner under it, the bar follows the theme. That of a wide window stands above the banner.
  const hasBanner = currentPlanDetails !== undefined && (view === 'prepaid' || view === 'postpaid');
  // A failed plan puts its message at the top of the page, so the content returns to the safe area
  // and the missed payment notice stops floating.
  const isUnderBar = !plan.hasPlanFailed && (hasBanner || view === 'homeInternet');
  // A notice 120 high that floats at 200 reports 320, and the layout below keeps that much clear.
  const coveredHeight = missedPayment && isUnderBar ? noticeEnd : 0;
  // Light means light symbols on a dark ground. A Plexano plan has a dark banner, so its bar gets
  // pearl and 'light-content' even in the light theme.
  const isBarLight = hasBanner ? hasDarkBanner(currentPlanDetails) : isDarkMode;
  const navColorTheme = isBarLight ? hexPearl : hexRaven;
  const barStyle = isBarLight ? 'light-content' : 'dark-content';

  return (
    <>
      <ZolvaSafeAreaView
        pageTitle="My plans and devices"
        customNavCloseButton="Close"
        navCloseButtonAlign="right"
        navColorTheme={isWide ? undefined : navColorTheme}
        barStyle={isWide ? undefined : barStyle}
        safeAreaInset={!isUnderBar}
        headerBar
        headerBarContent={{
          numberSwitch: true,
          heading: msisdn === defaultMsisdn ? 'Default number' : 'Linked number',
          dropdownTitle: 'View plan for',
          navColorTheme,
          shownNumber: msisdn,
          onNumberChosen: select,
        }}
        {...(plan.isError ? LOAD_FAILED : NOTHING_LOADED)}
        pageError={!view && !plan.isLoading}
        pageErrorSubTitle=""
        // Without a number there is nothing to ask for.
        pageErrorBtnText={msisdn ? 'Refresh' : ''}
        pageErrorBusyLoading={plan.isRefetching}
        pageErrorBtnPressed={plan.refetch}>
        {plan.hasPlanFailed && <FallOut {...PLAN_FAILED} refetch={plan.refetch} />}
        {missedPayment && (
          <MissedPaymentBanner
            payment={missedPayment}
            isFloating={isUnderBar}
            isChecking={payment.isChecking || isBusy}
            hasCheckFailed={payment.hasCheckFailed}
            onPay={handlePlexanoPayment}
            onCheckAgain={payment.checkAgain}
            onReach={setNoticeEnd}
          />
        )}
        {data && view === 'prepaid' && (
          <PrepaidMigration
            data={data}
            currentPlanDetails={currentPlanDetails}
            scheduledPlanDetails={plan.scheduledPlanDetails}
            coveredHeight={coveredHeight}
            onChangePlan={changePlan}
            onCancel={cancellation.handleShowPopUp}
          />
        )}
        {data && view === 'postpaid' && (
          <PostpaidMigration
            data={data}
            currentPlanDetails={currentPlanDetails}
            selectedMsisdn={msisdn}
            coveredHeight={coveredHeight}
            handleForm={handleForm}
            onUpgrade={() => openPage({url: urlOnHost(settings.WEB_SITE_URL, 'shop/upgrades/')})}
          />
        )}
        {data && view === 'homeInternet' && (
          <HomeInternet
            data={data}
            currentPlanDetails={currentPlanDetails}
            selectedMsisdn={msisdn}
            coveredHeight={coveredHeight}
            handleForm={handleForm}
            onChangeOnline={url => openPage({url, title: 'Change Plan'})}
          />
        )}
      </ZolvaSafeAreaView>
      <PlanSheet {...cancellation.sheet} />
      <ZolvaBottomSheet
        open={lead === 'offered'}
        onDismiss={() => setLead(now => (now === 'offered' ? undefined : now))}
        contentIcon="question"
        title="Ready to go faster?"
        subTitle="To change your speed, please provide a few more details. An agent will then contact you."
        minHeightPercent={70}
        loadingIndicator={plan.isLoading}
        bottomButtonText="Continue"
        onBottomButtonPress={() => setLead('form')}
      />
    </>
  );
}
