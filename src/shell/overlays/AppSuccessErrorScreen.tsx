/*
 * Turns the current result record into a bottom sheet and runs what its primary button stands for.
 * The label and the action name come from the result rules, and the table here maps that name to a
 * function. Both buttons and the sheet's own dismissal go through one close step, which acts only
 * while the rendered result is still the current one.
 */
import {useState} from 'react';
import {useDeleteProfile} from '@/core/account/useDeleteProfile';
import {restartWithLinkedNumber, useLinkedNumber} from '@/core/account/useLinkedNumber';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import {goBack, goHome, navigate} from '@/core/navigation/navigationRef';
import {restartInSession, triggerLoginRedirect} from '@/core/session/session';
import {closeResult} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {maintenanceErrorData, useErrors} from '@/core/stores/useErrors';
import {useViewState} from '@/core/stores/useViewState';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaSpacer} from '@/design-system/ZolvaSpacer';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ContactCards} from './ContactCards';
import {actionOf, buttonLabelOf, type ResultAction} from './resultRules';

/** The sheet through which every flow tells its outcome. */
export function AppSuccessErrorScreen() {
  const {errorData, isInMaintenanceMode} = useErrors();
  const isSignedIn = useAppStore(state => state.appStoreZust.isUserLoggedIn);
  const {handleDeleteProfile} = useDeleteProfile();
  const {linkANumber} = useLinkedNumber();
  // A fast answer can raise the next result before this one has left the screen. It then gets a sheet of its own.
  const [closings, setClosings] = useState(0);

  // Maintenance mode hides whatever result is stored, yet the close step below still compares the
  // stored record, not this one.
  const result = isInMaintenanceMode ? maintenanceErrorData : errorData;
  // Only the question about deleting the profile can be dismissed without a button; other results
  // show no close button.
  const isDismissible = result.errorTriggerEvent === 'deleteProfile';

  // Typed by ResultAction, so a new action in the rules does not compile until it has a function
  // here.
  const actions: Record<ResultAction, () => unknown> = {
    sessionExpired: triggerLoginRedirect,
    dashboard: goHome,
    autoLinking: restartWithLinkedNumber,
    restartApp: restartInSession,
    deleteProfile: handleDeleteProfile,
    kredaRecharge: () =>
      navigate('BuyStack', {
        screen: 'BuyAirtimeScreen',
        params: {
          bundleType: 'Airtime',
          isKreda: false,
          isKredaOverdue: true,
          outstandingAmount: result.data?.outstandingAmount,
        },
      }),
    successUpdateUsageLimit: goBack,
    LinkNumber: () => linkANumber('false'),
    voucherSuccess: goBack,
  };

  /** Closes this result and no other: the sheet's own close, and a second tap, come late. Tells whether it did. */
  function close() {
    // The stores are read at the moment of the call, while errorData is the record this render
    // saw. Records are compared by identity, so a new result with the same texts still counts as
    // another one.
    if (useViewState.getState().viewState !== 'error' || useErrors.getState().errorData !== errorData) return false;
    closeResult();
    // The count is the sheet's key: a new value makes React mount a fresh sheet instead of reusing
    // the one that is closing.
    setClosings(count => count + 1);
    return true;
  }

  function handleButton() {
    const action = actionOf(result);
    // Closing comes first, so that a result raised by the action is not closed along with this
    // one. On a second tap close() returns false and the action does not run again.
    if (close() && action) void actions[action]();
  }

  // A height of 0 or none falls back to 80 percent.
  return (
    <ZolvaBottomSheet
      key={closings}
      open
      staysOnTop
      dismissible={isDismissible}
      showCloseButton={isDismissible}
      closeButtonText="Close"
      minHeightPercent={result.sheetStyles?.height || 80}
      contentIcon={getContentIconFromString(result.icon)}
      iconCustomLeftMargin={result.sheetStyles?.iconCustomLeftMargin}
      title={result.title}
      subTitle={result.description}
      bottomButtonText={buttonLabelOf(result, isSignedIn)}
      bottomButtonTextMarginBottom={result.sheetStyles?.bottomButtonTextMarginBottom}
      onBottomButtonPress={handleButton}
      bottomButtonTextSecondary={result.secondaryButtonText}
      bottomButtonTextSecondaryBorder={Boolean(result.secondaryButtonTextBorder)}
      bottomButtonTextSecondaryPress={close}
      onDismiss={close}>
      {!!result.subDescription && (
        <>
          <ZolvaSpacer height={24} />
          <ZolvaText>{result.subDescription}</ZolvaText>
        </>
      )}
      <ZolvaSpacer />
      {result.defaultButton && <ContactCards />}
    </ZolvaBottomSheet>
  );
}
