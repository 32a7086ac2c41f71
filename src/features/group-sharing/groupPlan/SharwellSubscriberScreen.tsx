import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import type {Ending} from '@/core/changes/change';
import {useChange} from '@/core/changes/useChange';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {replyOfFailure} from '@/core/gateway/replies';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {isFromLink} from '@/core/navigation/fromLink';
import {goHome, navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown, useGoBack} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {showNotice} from '@/design-system/ZolvaToast';
import {openLink} from '@/platform/links';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import type {GroupMemberLimit} from './api';
import {acceptInvitation, declineInvitation, leaveGroup, removeMember, renameMember, setMemberLimit} from './changes';
import {LeaveSheet, LimitSheet, OptInSheet, RenameSheet} from './memberSheets';
import {useGroupMembers, useSharwellBalances, useSubscriberData} from './queries';
import {
  choiceOf,
  currentLimits,
  isLinked,
  isOwner,
  limitTypeOf,
  memberRowsOf,
  usageTilesOf,
  type GroupUsageTile,
} from './rules';
import {SubscriberView, type Viewer} from './SubscriberView';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** Without any, the view is about the user's own membership. */
    SharwellSubscriberScreen: {
      primaryMsisdn?: string;
      secondaryMsisdn?: string;
      isPrimary?: boolean;
      fromMainMember?: boolean;
      owner?: boolean;
      avatar?: string;
      subscriberName?: string;
      status?: string;
    };
  }
}

/** Lets the rename sheet go first. */
const CONFIRMATION_DELAY = 200;

const navigateToTermsConditionScreen = () => navigate('SettingsStack', {screen: 'TermsAndConditionsScreen'});

async function dial(number: string) {
  if (await openLink(`tel:+${formatSouthAfricanPhoneNumber(number)}`)) return;
  showNotice({title: 'Calls can’t be made from this device.'});
}

export function SharwellSubscriberScreen({route}: ScreenProps<'SharwellSubscriberScreen'>) {
  // A link may open the user's own membership, and say nothing about it.
  const params = (!isFromLink(route.params) && route.params) || {};
  const {dashboardData, userData} = useDataContext();
  const own = useSharwellBalances();
  const primaryMsisdn = textOf(params.primaryMsisdn ?? own.data?.secondaryInfo?.primaryMsisdn);
  const secondaryMsisdn = textOf(params.secondaryMsisdn ?? own.data?.msisdn);
  const numbers = {primaryMsisdn, secondaryMsisdn};
  const ownsGroup = params.owner === true || (params.isPrimary ?? (own.data !== undefined && isOwner(own.data)));
  const viewer: Viewer = params.fromMainMember === true ? 'ownerOnMember' : ownsGroup ? 'owner' : 'member';
  const isManaged = viewer === 'ownerOnMember';
  const title = isManaged ? 'Member view' : 'Sharwell';
  const profile = isManaged ? undefined : userData.data;
  // The owner's record is newer than what the overview handed on, for example after a rename.
  const member = isManaged
    ? recordsOf(own.data?.memberDetails).find(({msisdn}) => formatSouthAfricanPhoneNumber(msisdn) === secondaryMsisdn)
    : undefined;
  const name = textOf(member?.name ?? params.subscriberName ?? profile?.displayName);

  const subscriber = useSubscriberData(secondaryMsisdn);
  const group = useGroupMembers(primaryMsisdn);
  const usages = usageTilesOf(subscriber.data);
  const isLoading = own.isLoading || subscriber.isLoading || (!own.data && dashboardData.isLoading);
  // Who is in no group has nothing to ask about, nor has an owner about somebody who has left.
  const canRetry = isManaged && own.data ? member !== undefined : own.isEnabled || dashboardData.isError;
  // A lost read takes no old answer away. A service that says that the number is in no group does.
  const isGone = subscriber.isError && (!canRetry || replyOfFailure(subscriber.error)?.status === 404);
  const hasFailed = !isLoading && (!own.data || !subscriber.data || isGone);

  const [sheet, setSheet] = useState<'rename' | 'leave' | GroupUsageTile>();
  const closeSheet = () => setSheet(undefined);
  const limitType = typeof sheet === 'object' ? limitTypeOf(sheet) : undefined;
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  const closeWhenShown = useCloseWhenShown();
  const goHomeWhenShown = useCloseWhenShown(goHome);
  const callMember = useGuardedAction(dial);
  const {press: confirmSoon} = usePressDelay(() => setSheet('leave'), CONFIRMATION_DELAY);

  const {run: rename, isBusy} = useChange(renameMember, {ownLoader: true});
  const {run: setLimit} = useChange(setMemberLimit);
  const {run: endMembership} = useChange(isManaged ? removeMember : leaveGroup);
  const {run: accept} = useChange(acceptInvitation, {ownSuccess: true});
  // Whoever declines is led home; there is no group left that could show it.
  const {run: decline} = useChange(declineInvitation, {ownEnding: 'done'});
  const isInvited =
    viewer === 'member' && !hasFailed && own.data !== undefined && !isLinked(own.data.secondaryInfo?.status);

  /** Reads also who the user is now: a member may have been removed meanwhile. */
  function refresh() {
    void own.refetch();
    void dashboardData.refetch();
    if (secondaryMsisdn) void subscriber.refetch();
  }

  /** There may be no such member any more. Where the user came from, the group is read anew. */
  function leaveAfter(ending?: Ending) {
    if (!ending) return;
    closeSheet();
    if (ending.kind === 'done') goHomeWhenShown();
    else if (ending.kind === 'unconfirmed') closeWhenShown();
  }

  async function saveName(newName: string) {
    if (await rename({...numbers, name: newName, limits: currentLimits(usages)})) closeSheet();
  }

  async function saveLimit(limit: GroupMemberLimit) {
    if (await setLimit({...numbers, name, limit})) closeSheet();
  }

  return (
    <>
      <ZolvaSafeAreaView
        pageTitle={title}
        customNavCloseButton={isManaged ? 'Close' : 'ChevronDown'}
        navCloseButtonAlign={isManaged ? 'right' : 'left'}
        pageError={hasFailed}
        pageErrorBtnText={canRetry ? 'Refresh' : 'Back'}
        pageErrorBusyLoading={own.isFetching || subscriber.isFetching || dashboardData.isFetching}
        pageErrorBtnPressed={canRetry ? refresh : goBack}>
        {isLoading ? (
          <AppLoadingScreen bgColor="transparent" />
        ) : (
          <SubscriberView
            viewer={viewer}
            avatar={textOf(params.avatar ?? profile?.avatar) || 'defaultAvatar'}
            name={name}
            msisdn={secondaryMsisdn}
            status={textOf(subscriber.data?.secondaryInfo?.status ?? member?.status ?? params.status)}
            usages={usages}
            members={memberRowsOf(group.data)}
            onRetryMembers={group.isError ? group.refetch : undefined}
            onEdit={() => setSheet('rename')}
            onSetLimit={setSheet}
            onEndMembership={() => setSheet('leave')}
            onCall={callMember}
          />
        )}
      </ZolvaSafeAreaView>
      {isInvited && isFocused && (
        <OptInSheet
          isBusy={isBusy}
          onAccept={() => void accept(numbers)}
          onDecline={() => void decline(numbers).then(leaveAfter)}
          onOpenTerms={navigateToTermsConditionScreen}
          onClose={goBack}
        />
      )}
      {sheet === 'rename' && (
        <RenameSheet
          name={name}
          msisdn={secondaryMsisdn}
          isBusy={isBusy}
          onUpdate={saveName}
          onRemove={() => {
            closeSheet();
            confirmSoon();
          }}
          onClose={closeSheet}
        />
      )}
      {sheet === 'leave' && (
        <LeaveSheet
          member={isManaged ? secondaryMsisdn : undefined}
          isBusy={isBusy}
          onConfirm={() => void endMembership(numbers).then(leaveAfter)}
          onClose={closeSheet}
        />
      )}
      {typeof sheet === 'object' && limitType && (
        <LimitSheet
          name={name}
          type={limitType}
          start={choiceOf(sheet)}
          isBusy={isBusy}
          onSetLimit={saveLimit}
          onClose={closeSheet}
        />
      )}
    </>
  );
}
