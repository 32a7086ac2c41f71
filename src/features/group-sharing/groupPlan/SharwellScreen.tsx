import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {GroupBalanceEntry} from '@/core/api/records/sharing';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {navigate} from '@/core/navigation/navigationRef';
import type {ParamsOf, ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack, useWhileShown} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ThemeContext, useIsDarkMode} from '@/design-system/theme';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {getGradients} from '@/design-tokens/gradients';
import {zolvaBaseOptionsDarkModeBase, zolvaBaseOptionsLightModeBase} from '@/design-tokens/palette';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {MembersDetails} from './MembersDetails';
import {MembershipCard} from './MembershipCard';
import {useSharwellBalances} from './queries';
import {amountOf, formatAmount, isOwner, planHeadingOf} from './rules';

const TITLE = 'Manage Sharwell';

/** Lets the picker close first. */
const INVITATION_DELAY = 100;

export function SharwellScreen({navigation}: ScreenProps<'SharwellScreen'>) {
  const {msisdn, dashboardData, userData} = useDataContext();
  const {data, dataUpdatedAt, isEnabled, isFetching, refetch} = useSharwellBalances();
  // What an earlier visit has read is not shown. What this one has read stays until something newer has come.
  const [earlierAnswer] = useState(dataUpdatedAt);
  const group = dataUpdatedAt === earlierAnswer ? undefined : data;
  const isDarkMode = useIsDarkMode();
  const isFocused = useIsFocused();
  const primaryMsisdn = textOf(group?.msisdn);
  const ownName = textOf(userData.data?.displayName);

  const goBack = useGoBack();

  // Members come and go by themselves, so each visit and each return reads anew.
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => {
    if (msisdn && isFocused) void refetch({cancelRefetch: false}).then(() => setIsOpening(false));
  }, [msisdn, isFocused, refetch]);

  const openPerson = useWhileShown((params: ParamsOf<'SharwellSubscriberScreen'>) =>
    navigation.navigate('SharwellSubscriberScreen', {primaryMsisdn, ...params}),
  );
  const {press: invite} = usePressDelay(({name, phoneNumber}: ContactSelection) => {
    navigation.navigate('AddGroupMemberScreen', {
      primaryMsisdn,
      selectedContact: {name, number: formatSouthAfricanPhoneNumber(phoneNumber)},
    });
  }, INVITATION_DELAY);

  // The overview is the owner's: a member is led to the own view.
  const isMember = data !== undefined && !isOwner(data);
  useEffect(() => {
    if (isMember && isFocused) navigation.replace('SharwellSubscriberScreen');
  }, [isMember, isFocused, navigation]);

  /** Reads also who the user is now: without a group there is nothing to ask about. */
  function refresh() {
    void refetch();
    void dashboardData.refetch();
  }

  if (!msisdn) return <DeadEndPage title={TITLE} />;

  const isLoading = isMember || (!group && (isFetching || isOpening));
  const hasFailed = !isLoading && !primaryMsisdn;
  const canRetry = isEnabled || dashboardData.isError;
  const gradient = hasFailed ? undefined : isDarkMode ? 'darkModeGradientContrast' : 'tiberLight';
  const ground = isDarkMode ? zolvaBaseOptionsDarkModeBase : zolvaBaseOptionsLightModeBase;

  return (
    <ZolvaSafeAreaView
      pageTitle={TITLE}
      gradientBgColor={gradient}
      // The gradient ends halfway down, where a wide window shows it beside the card.
      customBgColor={gradient && getGradients({gradient}).at(-1)}
      gradientBgColorLightContext={isDarkMode}
      bottomSpacer={false}
      pageError={hasFailed}
      pageErrorTitle="Your Sharwell couldn’t load."
      pageErrorSubTitle={canRetry ? 'Click the refresh button to try again.' : ''}
      pageErrorBtnText={canRetry ? 'Refresh' : 'Back'}
      pageErrorBusyLoading={dashboardData.isFetching}
      pageErrorBtnPressed={canRetry ? refresh : goBack}>
      {isLoading ? (
        // The gradient is dark in the light theme and light in the dark one.
        <ThemeContext value={!isDarkMode}>
          <AppLoadingScreen bgColor="transparent" />
        </ThemeContext>
      ) : (
        <>
          <View style={styles.overview}>
            <PlanHeading name={dashboardData.data?.subscriber?.pricePlan?.name} />
            <View style={styles.figures}>
              <UsageBalance type="DATA" shareableData={group?.sharedUsage} usageData={group?.total} />
              <ZolvaDivider orientation="vertical" />
              <UsageBalance type="VOICE" align="right" shareableData={group?.sharedUsage} usageData={group?.total} />
            </View>
            <ZolvaButton
              text="Recharge"
              compact
              theme="tertiary"
              align="center"
              darkContext={!isDarkMode}
              lightContext={isDarkMode}
              onPress={() => navigate('BuyStack', {screen: 'BuyOfferScreen', params: {bundleType: 'Fitmine'}})}
            />
          </View>
          <View style={[styles.people, {backgroundColor: ground}]}>
            <ZolvaHeading customSize={24} paddingBottom={false}>
              Me.
            </ZolvaHeading>
            <MembershipCard
              name={ownName}
              number={primaryMsisdn}
              image={userData.data?.avatar}
              data={amountOf(group?.usage, 'DATA')}
              voice={amountOf(group?.usage, 'VOICE')}
              onPress={() =>
                openPerson({
                  secondaryMsisdn: formatSouthAfricanPhoneNumber(primaryMsisdn),
                  isPrimary: true,
                  owner: true,
                  subscriberName: ownName,
                })
              }
            />
            <ZolvaDivider />
            <MembersDetails
              mainMember={group ?? {}}
              onContactSelected={invite}
              onOpenMember={member =>
                openPerson({
                  secondaryMsisdn: formatSouthAfricanPhoneNumber(member.msisdn),
                  isPrimary: false,
                  fromMainMember: true,
                  subscriberName: textOf(member.name),
                  status: textOf(member.status),
                })
              }
            />
          </View>
        </>
      )}
    </ZolvaSafeAreaView>
  );
}

// What stands on the gradient is drawn like text on a pressed surface.
function PlanHeading({name}: {name?: string}) {
  const {pricePlanSecondPart, pricePlanLastPart} = planHeadingOf(name);
  return (
    <View>
      <ZolvaText customSize={12} hitState>
        USAGE OVERVIEW
      </ZolvaText>
      <View role="heading" style={styles.plan}>
        <ZolvaText bold customSize={24} hitState>
          {pricePlanSecondPart}
        </ZolvaText>
        <ZolvaText upperCase customSize={20} hitState>
          {pricePlanLastPart}
        </ZolvaText>
      </View>
    </View>
  );
}

type UsageBalanceProps = {
  type: 'DATA' | 'VOICE';
  shareableData?: GroupBalanceEntry[];
  usageData?: GroupBalanceEntry[];
  align?: 'left' | 'right';
};

function UsageBalance({type, shareableData, usageData, align = 'left'}: UsageBalanceProps) {
  return (
    <View style={styles.figure}>
      <ZolvaBadge mode="pill" value={type} align={align} />
      <ZolvaText bold customSize={28} align={align} numberOfLines={1} adjustsFontSizeToFit hitState>
        {formatAmount(amountOf(shareableData, type))}
      </ZolvaText>
      <ZolvaText upperCase customSize={10} align={align} hitState>
        {`USED OF ${formatAmount(amountOf(usageData, type))}`}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  overview: {gap: 24, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24},
  plan: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8},
  figures: {flexDirection: 'row', gap: 16},
  figure: {flex: 1, gap: 4},
  people: {
    flexGrow: 1,
    minHeight: 330,
    gap: 16,
    padding: 16,
    paddingTop: 24,
    paddingBottom: 80,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
