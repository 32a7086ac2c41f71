/*
 * Lists one number's gifts with their history and lets the user claim one. A press on a card, or
 * the notification that the screen was opened with, goes through ask, which stores the claim and
 * so opens the sheet. Confirming runs the change, whose ending becomes the sheet's result, and
 * finish then clears both. The sheet is on show for as long as a claim is stored.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import type {InAppNotification} from '@/core/api/records/notification';
import type {Words} from '@/core/changes/change';
import {useChange} from '@/core/changes/useChange';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {isRecord} from '@/core/helpers/json';
import {useDefaultMsisdn, useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {showResult} from '@/core/stores/overlay';
import {InfoNotice} from '@/design-system/InfoNotice';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {QueryView} from '@/shell/QueryView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {claimGift, isDeclined, type Claim} from '../changes';
import {Picture} from '../components/Picture';
import {ClaimSheet} from './ClaimSheet';
import {readGift, type ShownGift} from './gift';
import {GiftCard} from './GiftCard';
import {GiftHistoryFoot, GiftHistoryHead, GiftHistoryRow, useGiftHistory} from './GiftHistory';
import {useGiftList} from './queries';

/**
 * Adds this route to the shared interface, which gives route.params its type. The details are
 * optional, since the screen is also opened without a notification.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    GiftScreen: {giftDetails?: InAppNotification};
  }
}

/**
 * Milliseconds from the moment that both the notification and a number are there.
 */
const NOTIFICATION_DELAY = 500;

const NOT_LINKED: Words = {
  title: "You can't claim this gift at this time.",
  description: 'It is for a number that is not linked to your profile.',
  icon: 'Fault',
  errorTriggerEvent: 'Done',
};

export function GiftScreen({route}: ScreenProps<'GiftScreen'>) {
  const notification = route.params?.giftDetails;
  const owner = formatSouthAfricanPhoneNumber(notification?.msisdn);
  // The number in use can still differ from the owner, so askForNotified compares the two before
  // it offers the gift.
  const [msisdn, select] = useManagedMsisdn(owner);
  // Without a default number the head shows the empty notice at once and doesn't wait for the
  // query.
  const hasNumber = useDefaultMsisdn() !== '';
  const gifts = useGiftList(msisdn);
  const history = useGiftHistory(gifts.data);
  const [claim, setClaim] = useState<Claim>();
  // The sheet shows the progress and the outcome itself, from isBusy and ending.
  const {run, isBusy, ending, close} = useChange(claimGift, {ownLoader: true, ownEnding: true});

  // The number is stored beside the gift, so switching numbers later can't change whom an open
  // claim is for.
  const ask = useGuardedAction((gift: ShownGift) => {
    trackScreenView('Claim-A-Gift-Confirmation-Screen');
    setClaim({gift, msisdn});
  });

  async function confirm(asked: Claim) {
    const how = await run(asked);
    // A refusal that isDeclined recognises is counted neither as a success nor as a failure.
    if (how?.kind === 'done') trackScreenView('Claim-A-Gift-Success-Screen');
    else if (how && !(how.kind === 'refused' && isDeclined(how.error))) {
      trackScreenView('Claim-A-Gift-Failure-Screen');
    }
    // In other cases the claim stays, because the sheet needs it to show the ending until finish
    // is called.
    if (how?.isTold) setClaim(undefined);
  }

  // Serves both the closing of the question and "Done" on the result. The claim and the ending are
  // separate state, and an ending left behind would open the next sheet on its result.
  function finish() {
    setClaim(undefined);
    close();
  }

  // As an effect event it reads the latest owner, number and ask when the timer fires, without the
  // effect having to depend on them.
  const askForNotified = useEffectEvent(
    useWhileShown(() => {
      if (!isRecord(notification?.content)) return;
      if (owner === msisdn) void ask(readGift(notification.content));
      else showResult(NOT_LINKED);
    }),
  );
  // An empty number is one that isn't known yet. Comparing it with the owner too early would end
  // in the "not linked" message for a number that may well be linked.
  const isOwnerKnown = msisdn !== '';
  // Depends on whether a number is known and not on which one, so a later switch doesn't bring the
  // notified gift up again. The cleanup stops a timer that is still waiting when the screen goes.
  useEffect(() => {
    if (!notification || !isOwnerKnown) return;
    const timer = setTimeout(askForNotified, NOTIFICATION_DELAY);
    return () => clearTimeout(timer);
  }, [notification, isOwnerKnown]);

  // With gifts to claim the query's child gives false and draws nothing, as the cards themselves
  // come from the list below.
  const head = (
    <>
      <Headline />
      <View style={styles.notices}>
        {hasNumber ? (
          <QueryView query={gifts}>{({unclaimed}) => unclaimed.length === 0 && <NoGifts />}</QueryView>
        ) : (
          <NoGifts />
        )}
      </View>
    </>
  );

  // The section list does the scrolling, so the outer view's own is off. Once there is data the
  // history section is present even without rows, which keeps its head and foot on show. The index
  // in each key tells gifts apart whose redeemId is empty or repeated.
  return (
    <ZolvaSafeAreaView
      pageTitle="My Gifts"
      scrollEnabled={false}
      headerBar
      headerBarContent={{
        numberSwitch: true,
        dropdownTitle: 'View gifts for',
        shownNumber: msisdn,
        onNumberChosen: select,
        style: styles.bar,
      }}>
      <SectionList
        sections={
          gifts.data
            ? [
                {key: 'unclaimed', data: gifts.data.unclaimed},
                {key: 'history', data: history.rows},
              ]
            : []
        }
        keyExtractor={(gift, index) => `${index}-${gift.redeemId}`}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        initialNumToRender={16}
        contentContainerStyle={styles.list}
        ListHeaderComponent={head}
        renderSectionHeader={({section}) => (section.key === 'history' ? <GiftHistoryHead {...history} /> : null)}
        renderSectionFooter={({section}) => (section.key === 'history' ? <GiftHistoryFoot {...history} /> : null)}
        renderItem={({item, index, section}) =>
          section.key === 'history' ? (
            <GiftHistoryRow gift={item} index={index} history={history} />
          ) : (
            <GiftCard isList cardItem={item} handleCardPress={ask} />
          )
        }
      />
      {claim && (
        <ClaimSheet
          claim={claim}
          isBusy={isBusy}
          result={ending?.words}
          onClaim={() => void confirm(claim)}
          onClose={finish}
        />
      )}
    </ZolvaSafeAreaView>
  );
}

/**
 * Being accessible as a whole, it is read out as one heading, "Unclaimed gifts.", and not as two
 * texts.
 */
function Headline() {
  return (
    <View accessible role="heading" style={styles.headline}>
      <Picture source={imageAssets.BlackYellowPresent} style={styles.present} />
      <ZolvaText customSize={28}>Unclaimed</ZolvaText>
      <ZolvaText bold italic customSize={56}>
        gifts.
      </ZolvaText>
    </View>
  );
}

const NoGifts = () => (
  <View style={styles.none}>
    <InfoNotice title={'You have no gifts or \nprizes to claim at the \nmoment.'} body="Come back later." />
  </View>
);

const styles = StyleSheet.create({
  bar: {paddingBottom: 12},
  list: {paddingHorizontal: 16, paddingBottom: 64},
  headline: {height: 180, justifyContent: 'center', marginBottom: 8},
  // Each brings a margin of its own.
  notices: {marginHorizontal: -16},
  present: {position: 'absolute', right: -8, top: 4, width: 172, height: 172},
  none: {minHeight: 200},
});
