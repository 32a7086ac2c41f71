import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {writtenRand} from '@/core/format/money';
import {areBalancesComing} from '@/core/homeData/areBalancesComing';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {goHome, navigate} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {showResult, useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {
  AdvanceSheet,
  bundleRequestOf,
  NO_AIRTIME,
  OlderKredaPolicy,
  RecipientLine,
  useGiveWay,
  useInstantRechargeFetch,
  type FormattedBundle,
} from '@/features/buy';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {AirtimeBar} from './airtime/AirtimeRecharge';
import {findBearer} from './bundles/bearerItems';
import {BAD_RECIPIENT} from './others/recipient';
import {useBearerItems} from './queries';
import {bearerTypeOf, readRechargeRoute, rechargeTitleOf, type RechargeRoute} from './rechargeRoute';
import {NoBundles, WorldItems} from './WorldItems';

type Props = ScreenProps<'RechargeScreen'>;

const FAVOURITES_RELOAD_DELAY = 500;

function reloadFavourites() {
  const {instantRechargeFetch, setInstantRechargeFetch} = useInstantRechargeFetch.getState();
  setInstantRechargeFetch(!instantRechargeFetch);
}

export function RechargeScreen({route: {params}, navigation}: Props) {
  const route = readRechargeRoute(params);
  if (route.hasBadNumber) {
    return (
      <DeadEndPage
        title={rechargeTitleOf(route)}
        pageErrorTitle={BAD_RECIPIENT.title}
        pageErrorSubTitle={BAD_RECIPIENT.subTitle}
      />
    );
  }
  // New parameters for the open screen start it afresh: no amount or filter carries over to another number or bearer.
  return <Recharge key={JSON.stringify(route)} route={route} navigation={navigation} />;
}

function Recharge({route, navigation}: {route: RechargeRoute; navigation: Props['navigation']}) {
  const {msisdn: defaultMsisdn, dashboardData} = useDataContext();
  // An advance always goes to the user's own number.
  const sellsAdvances = bearerTypeOf(route, route.bundleType) === 'kreda';
  const recipient = (!sellsAdvances && route.msisdn) || defaultMsisdn;
  const {items, isLoading, failed, specialFailed} = useBearerItems(recipient, route);
  const [amount, setAmount] = useState(NO_AIRTIME);
  /** The balances with which the user went past the advance policy. */
  const [acceptedFor, accept] = useState<unknown>();
  /** The advance that the user is asked about, or has just taken. */
  const [advance, setAdvance] = useState<FormattedBundle>();

  const item = route.bundleType ? findBearer(items, route.bundleType) : items[0];
  const bearerType = item && bearerTypeOf(route, item.bundleType);
  const loan = dashboardData.data?.unifiedBalances?.loanBalance;

  useGiveWay();
  // Whether the policy is due shows only with the balances.
  useLoadingOverlay(isLoading || (route.isKreda && !advance && areBalancesComing(dashboardData)));

  const buy = useWhileShown((selectedBundle: FormattedBundle, rechargeType?: string) => {
    if (bearerType === 'kreda') return setAdvance({...selectedBundle, rechargeType});
    navigate('RechargeStack', {screen: 'PayScreen', params: {msisdn: recipient, selectedBundle, rechargeType}});
  });

  const leaveWithFavourite = useWhileShown(() =>
    route.instantRechargeAddIsNew ? navigation.replace('InstantRechargeAddSuccessScreen') : goHome(),
  );

  const saveFavourite = useGuardedAction(async (save: () => Promise<boolean>) => {
    if (!(await save())) return showResult({...TECHNICAL_ISSUE, title: "Your favourite couldn't be saved."});
    leaveWithFavourite();
    setTimeout(reloadFavourites, FAVOURITES_RELOAD_DELAY);
  });
  const onFavourite = route.instantRechargeAdd ? saveFavourite : undefined;

  // An advance brings new balances, which must not put the policy in the place of its summary.
  const isPolicyDue = !advance && loan?.creditScore?.code === 'yellow' && acceptedFor !== loan;
  if (route.isKreda && !route.isRoaming && isPolicyDue) {
    return (
      <OlderKredaPolicy kredaValue={writtenRand(loan.loanableAmount)} handleShowKredaPolicy={() => accept(loan)} />
    );
  }

  return (
    <>
      <ZolvaSafeAreaView
        pageTitle={rechargeTitleOf(route)}
        customNavCloseButton={route.isRoaming || route.someoneelse ? 'ChevronLeft' : undefined}
        bottomSpacer={false}
        // The airtime tab scrolls by itself, under a button that stays in place.
        scrollEnabled={bearerType !== 'airtime'}
        pageError={failed !== undefined}
        pageErrorTitle="These bundles couldn't load."
        pageErrorSubTitle="Please refresh your page or try again later."
        pageErrorBusyLoading={failed?.isFetching}
        pageErrorBtnPressed={() => failed?.refetch()}
        stickyBottomContent={
          bearerType === 'airtime' && <AirtimeBar amount={amount} recipient={recipient} onFavourite={onFavourite} />
        }>
        {!route.instantRechargeAdd && <RecipientLine recipient={recipient} />}
        {route.instantRechargeAdd && items.length > 0 && (
          <View style={styles.heading}>
            <ZolvaHeading customSize={32} paddingBottom={false}>
              Choose your favourite bundle.
            </ZolvaHeading>
          </View>
        )}
        {item && bearerType !== undefined && (
          <WorldItems
            rechargeWorldItems={items}
            bearerItem={item}
            bearerType={bearerType}
            recipient={recipient}
            isHeaded={route.someoneelse || route.instantRechargeAdd || recipient !== defaultMsisdn}
            onBuy={buy}
            onFavourite={onFavourite}
            airtime={{...route, amount, onChange: setAmount}}
          />
        )}
        {!item && !isLoading && (specialFailed ? <FallOut refetch={specialFailed.refetch} /> : <NoBundles />)}
      </ZolvaSafeAreaView>
      {/* Beside the frame, so that a catalogue that fails to load does not take the summary away. */}
      {advance && (
        <AdvanceSheet
          order={bundleRequestOf(recipient, advance, advance.rechargeType)}
          serviceFee={advance.serviceFee}
          closeText="close"
          onClose={() => setAdvance(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({heading: {paddingHorizontal: 16, paddingBottom: 16}});
