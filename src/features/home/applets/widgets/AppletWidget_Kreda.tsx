/*
 * Shows how much airtime credit is available and how much is owed, coloured by the code of the
 * credit score. The dashboard balances pass through the cache and feed both the card and the
 * message that tells the host whether to keep it. The code 'red' marks the account as overdue,
 * which changes the content and turns a tap from opening the buying screen into a request to
 * settle.
 */
import {StyleSheet, View} from 'react-native';
import type {UnifiedBalances} from '@/core/api/records/balance';
import {centsOf, writtenRand} from '@/core/format/money';
import {lower} from '@/core/format/values';
import {areBalancesComing} from '@/core/homeData/areBalancesComing';
import {useDataContext} from '@/core/homeData/useDataContext';
import {showResult} from '@/core/stores/overlay';
import {ZolvaProgress} from '@/design-system/ZolvaProgress';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexCrimson, hexCrimsonDark, hexPearl, hexTart} from '@/design-tokens/palette';
import {useWidgetCache} from '../useWidgetCache';
import {useHostAction, type AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletTitle} from './AppletCard';

/**
 * An eligible score counts whatever its code; one that is not eligible counts unless its code is
 * 'white', and other or missing statuses do not. So a prepaid user with NOT_ELIGIBLE and 'red'
 * keeps the widget and gets to see the overdue face. The subscriber type is read from the first
 * main balance alone.
 */
function isOffered({loanBalance, mainBalances}: UnifiedBalances = {}) {
  const score = loanBalance?.creditScore;
  const hasCredit = score?.status === 'ELIGIBLE' || (score?.status === 'NOT_ELIGIBLE' && score.code !== 'white');
  return hasCredit && lower(mainBalances?.[0]?.subscriber?.subscriberType) === 'prepaid';
}

/**
 * Takes the amount already written out, so the message repeats exactly what the card shows.
 */
function askToSettle(outstandingAmount: string) {
  showResult({
    title: `Recharge with ${outstandingAmount} airtime to settle your outstanding Kreda balance.`,
    description: 'Repay your Kreda advance the next time you recharge.',
    subDescription: '',
    icon: 'Union',
    defaultButton: false,
    errorTriggerEvent: 'kredaRecharge',
    data: {outstandingAmount},
  });
}

export function AppletWidget_Kreda({iconAddRemove, onPress}: AppletWidgetProps) {
  const {msisdn, dashboardData} = useDataContext();
  const balances = useWidgetCache('AppletWidget_Kreda', dashboardData.data?.unifiedBalances);
  // The empty object stands in until there are balances, or when they hold no loan part, so the
  // fields come out undefined instead of the destructuring throwing.
  const {creditScore, amountDue, loanableAmount} = balances?.loanBalance ?? {};
  const isOverdue = creditScore?.code === 'red';
  const owed = writtenRand(amountDue);

  // While balances are on their way the host hears nothing, so the widget is not removed too
  // early. Once they are no longer expected, missing balances count as not offered.
  useHostAction(onPress, areBalancesComing(dashboardData) ? undefined : isOffered(balances), balances);

  // Target and onOpen exclude each other here: an overdue account has no screen to go to, only the
  // message.
  return (
    <AppletCard
      target={isOverdue ? undefined : {navStack: 'BuyStack', navScreen: 'BuyKredaScreen', navParams: {msisdn}}}
      onOpen={isOverdue ? () => askToSettle(owed) : undefined}
      iconAddRemove={iconAddRemove}
      contentLoading={!balances}
      contentLoadingChildrenList
      contentStyle={styles.content}>
      {isDark => {
        const crimson = isDark ? hexCrimsonDark : hexCrimson;
        // Amounts are compared in cents, so a zero is left out however it is written. An overdue
        // account is the exception: it shows the amount owed even at zero, and never shows an
        // available amount.
        return (
          <>
            <AppletTitle customSize={12}>Buy with Kreda</AppletTitle>
            {isOverdue && <Overdue color={crimson} />}
            {!isOverdue && loanableAmount && centsOf(loanableAmount) !== 0 && (
              <View>
                <ZolvaText>Available</ZolvaText>
                <ZolvaText bold customSize={24}>
                  {writtenRand(loanableAmount)}
                </ZolvaText>
              </View>
            )}
            {(isOverdue || (amountDue && centsOf(amountDue) !== 0)) && (
              <View>
                <ZolvaText customSize={12}>Amount owed</ZolvaText>
                <ZolvaText bold customSize={16} colorFixed={crimson}>
                  {owed}
                </ZolvaText>
              </View>
            )}
            {/* Only its colour says something: it is always as full. */}
            <View aria-hidden style={styles.gauge}>
              <ZolvaProgress
                horizontal
                percentage={80}
                customeSize={30}
                gradientProgress={!isOverdue}
                activeBarColor={crimson}
                activeBarColorEnd={creditScore?.code === 'orange' ? hexTart : hexPearl}
              />
            </View>
          </>
        );
      }}
    </AppletCard>
  );
}

/**
 * The pill looks like a button but takes no press of its own; the tap goes to the whole card,
 * which then asks to settle.
 */
function Overdue({color}: {color: string}) {
  return (
    <View>
      <ZolvaText bold>Account</ZolvaText>
      <ZolvaText bold>is overdue</ZolvaText>
      <View style={[styles.pill, {backgroundColor: color}]}>
        <ZolvaText bold isOnDarkContext customSize={10}>
          Settle account
        </ZolvaText>
      </View>
    </View>
  );
}

const GAUGE = {length: 110, thickness: 30};

/**
 * Turning the 110 by 30 bar about its middle moves its edges by (110 - 30) / 2 = 40. It is
 * therefore laid out at right 12 - 40 = -28 and bottom 16 + 40 = 56, and once upright it stands 12
 * from the right and 16 from the bottom.
 */
const styles = StyleSheet.create({
  content: {justifyContent: 'space-between'},
  pill: {alignSelf: 'flex-start', marginTop: 6, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 1000},
  // The bar is laid out lying, and then turned upright about its middle.
  gauge: {
    position: 'absolute',
    width: GAUGE.length,
    right: 12 - (GAUGE.length - GAUGE.thickness) / 2,
    bottom: 16 + (GAUGE.length - GAUGE.thickness) / 2,
  },
});
