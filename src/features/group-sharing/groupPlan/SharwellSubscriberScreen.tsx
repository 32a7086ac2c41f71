import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {formatSouthAfricanPhoneNumber as wireForm} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {isFromLink} from '@/core/navigation/fromLink';
import {goHome, navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack, useWhileShown} from '@/core/navigation/useGoBack';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {showToast} from '@/design-system/ZolvaToast';
import {openLink} from '@/platform/links';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {LeaveSheet, LimitSheet, OptInSheet, RenameSheet} from './memberSheets';
import {useGroupMembers, useSharwellBalances, useSubscriberData} from './queries';
import {choiceOf, currentLimits, limitTypeOf, memberRowsOf, usageTilesOf, type GroupUsageTile} from './rules';
import {SubscriberView, type Viewer} from './SubscriberView';
import {useSharwell} from './useSharwell';
import {useSharwellMember} from './useSharwellMember';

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
  if (await openLink(`tel:+${wireForm(number)}`)) return;
  showToast({data: {alertProps: {icon: 'Info', title: 'Calls can’t be made from this device.'}}});
}

export function SharwellSubscriberScreen({route}: ScreenProps<'SharwellSubscriberScreen'>) {
  const params = (!isFromLink(route.params) && route.params) || {};
  const {dashboardData, userData} = useDataContext();
  const own = useSharwellBalances();
  const primaryMsisdn = textOf(params.primaryMsisdn ?? own.data?.secondaryInfo?.primaryMsisdn);
  const secondaryMsisdn = textOf(params.secondaryMsisdn ?? own.data?.msisdn);
  const isOwner = params.owner === true || (params.isPrimary ?? own.data?.isPrimary) === true;
  const viewer: Viewer = params.fromMainMember === true ? 'ownerOnMember' : isOwner ? 'owner' : 'member';
  const isManaged = viewer === 'ownerOnMember';
  const title = isManaged ? 'Member view' : 'Sharwell';
  const profile = isManaged ? undefined : userData.data;

  const subscriber = useSubscriberData(secondaryMsisdn);
  const group = useGroupMembers(primaryMsisdn);
  const usages = usageTilesOf(subscriber.data);
  const isLoading = own.isLoading || subscriber.isLoading || (!own.data && dashboardData.isLoading);
  const hasFailed = !isLoading && (!own.data || !subscriber.data || subscriber.isError);

  const [sheet, setSheet] = useState<'rename' | 'leave' | GroupUsageTile>();
  const closeSheet = () => setSheet(undefined);
  const limitType = typeof sheet === 'object' ? limitTypeOf(sheet) : undefined;
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  const leaveForHome = useWhileShown(goHome);
  const invitation = useSharwellMember(leaveForHome);
  const {name, isChanging, resultSheet, updateSubscriberName, updateLimit, removeMember, leaveGroup} = useSharwell({
    primaryMsisdn,
    secondaryMsisdn,
    subscriberName: textOf(params.subscriberName ?? profile?.displayName),
    refetch: subscriber.refetch,
    onSettled: closeSheet,
    onLeftGroup: leaveForHome,
  });

  // Whoever has just left is no longer linked either, and must not be asked to opt in.
  const isInvited = viewer === 'member' && invitation.isOpen && !hasFailed && !isChanging && !resultSheet;

  useLoadingOverlay(isChanging && sheet !== 'rename');
  const callMember = useGuardedAction(dial);
  const {press: confirmSoon} = usePressDelay(() => setSheet('leave'), CONFIRMATION_DELAY);

  return (
    <>
      <ZolvaSafeAreaView
        pageTitle={title}
        customNavCloseButton={isManaged ? 'Close' : 'ChevronDown'}
        navCloseButtonAlign={isManaged ? 'right' : 'left'}
        pageError={hasFailed}
        pageErrorBtnText="Back"
        pageErrorBtnPressed={goBack}>
        {isLoading ? (
          <AppLoadingScreen bgColor="transparent" />
        ) : (
          <SubscriberView
            viewer={viewer}
            avatar={textOf(params.avatar ?? profile?.avatar) || 'defaultAvatar'}
            name={name}
            msisdn={secondaryMsisdn}
            status={textOf(params.status ?? own.data?.secondaryInfo?.status)}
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
        <OptInSheet invitation={invitation} onOpenTerms={navigateToTermsConditionScreen} onClose={goBack} />
      )}
      {sheet === 'rename' && (
        <RenameSheet
          name={name}
          msisdn={secondaryMsisdn}
          isSaving={isChanging}
          onUpdate={newName => void updateSubscriberName(newName, currentLimits(usages))}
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
          onConfirm={isManaged ? removeMember : leaveGroup}
          onClose={closeSheet}
        />
      )}
      {typeof sheet === 'object' && limitType && (
        <LimitSheet
          name={name}
          type={limitType}
          start={choiceOf(sheet)}
          onSetLimit={limit => {
            closeSheet();
            void updateLimit(limit);
          }}
          onClose={closeSheet}
        />
      )}
      {resultSheet}
    </>
  );
}
