import {Image} from 'expo-image';
import {useLayoutEffect, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {DigitalSubscription, SubscriptionPromo} from '@/core/api/records/plans';
import {writtenAmount} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {isPressMeant} from '@/core/interaction/movement';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {GradientFill} from '@/design-system/theme/GradientFill';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {Size} from '@/design-tokens/enumerations';
import {getGradients} from '@/design-tokens/gradients';
import {hexRaven} from '@/design-tokens/palette';
import {openLink} from '@/platform/links';
import {showMissingPage} from '@/shell/webView/missingPage';
import {artOf, statusWordOf} from './rules';

const FIRST_LIMIT = 5;
const LIMIT_STEP = 2;
const CARD_HEIGHT = 180;

export function PromoSubCards({promoData}: {promoData: SubscriptionPromo[]}) {
  const noteMovement = useNoteMovement();
  // They may come late, and push down what stood there.
  useLayoutEffect(noteMovement, [noteMovement]);

  async function open({pwaUrl}: SubscriptionPromo) {
    if (!isPressMeant()) return;
    const url = textOf(pwaUrl);
    if (!url || !(await openLink(url))) showMissingPage();
  }

  return (
    <Section name="OFFER FOR YOU">
      {promoData.map((offer, index) => (
        <Tile key={index} name={offer.name} icon={offer.icon} onPress={() => open(offer)}>
          <ZolvaHeading size="extraSmall" numberOfLines={1} paddingBottom={false}>
            {textOf(offer.billingRate)}
          </ZolvaHeading>
          <ZolvaText bold upperCase customSize={10} numberOfLines={1}>
            {textOf(offer.description)}
          </ZolvaText>
        </Tile>
      ))}
    </Section>
  );
}

type GroupSubCardsProps = {
  name: string;
  groupedSubData: DigitalSubscription[];
  onOpen: (subscription: DigitalSubscription) => void;
};

/** The subscriptions of one status. From the limit on, "Show more" stands for the rest. */
export function GroupSubCards({name, groupedSubData, onOpen}: GroupSubCardsProps) {
  const [limit, setLimit] = useState(FIRST_LIMIT);
  const shown = groupedSubData.slice(0, limit - 1);
  const hidden = groupedSubData.length - shown.length;

  return (
    <Section name={name}>
      {shown.map((subscription, index) => {
        const word = statusWordOf(subscription);
        return (
          <Tile key={index} name={subscription.name} icon={subscription.icon} onPress={() => onOpen(subscription)}>
            <Rate subscription={subscription} size="extraSmall" />
            <ZolvaText bold upperCase customSize={10} numberOfLines={1} isError={word === 'Suspended'}>
              {`${word} ${textOf(subscription.renewDate)}`.trim()}
            </ZolvaText>
          </Tile>
        );
      })}
      {hidden > 0 && (
        <ZolvaCard
          pressable
          padding={false}
          alignItems="stretch"
          aria-label={`Show more, ${hidden}`}
          onPress={event => event === 'card' && setLimit(limit + LIMIT_STEP)}>
          <View style={styles.more}>
            <View style={styles.count}>
              <ZolvaBadge circle={hidden < 100} value={hidden} />
            </View>
            <ZolvaIcon icon="ShowMore" customSize={40} />
            <ZolvaText>Show more</ZolvaText>
          </View>
        </ZolvaCard>
      )}
    </Section>
  );
}

export function Rate({subscription, size}: {subscription: DigitalSubscription; size: Size}) {
  return (
    <View style={styles.rate}>
      <ZolvaHeading size={size} paddingBottom={false}>
        {writtenAmount({uom: 'R', ...subscription.billingRate})}
      </ZolvaHeading>
      <ZolvaText size="small">{textOf(subscription.billingCycle)}</ZolvaText>
    </View>
  );
}

function Section({name, children}: {name: string; children: ReactNode}) {
  return (
    <View style={styles.section}>
      <ZolvaText>{name}</ZolvaText>
      <ZolvaGrid columnView columnViewCols={2} align="flex-start">
        {children}
      </ZolvaGrid>
    </View>
  );
}

/** What stands for a service. An icon takes the place of a picture that does not load. */
export function useArt(icon?: string) {
  const [lost, setLost] = useState<string>();
  return {...artOf(icon === lost ? undefined : icon), onLost: () => setLost(icon)};
}

type TileProps = {name?: string; icon?: string; onPress: () => void; children: ReactNode};

function Tile({name, icon, onPress, children}: TileProps) {
  const {picture, iconName, onLost} = useArt(icon);
  return (
    <ZolvaCard pressable padding={false} alignItems="stretch" onPress={event => event === 'card' && onPress()}>
      <View style={styles.tile}>
        <View style={styles.top}>
          <GradientFill colors={getGradients({gradient: 'lightModeGradientSunrise'})} />
          {picture && <Image source={picture} accessibilityLabel="" onError={onLost} style={StyleSheet.absoluteFill} />}
          <ZolvaIcon icon={iconName} customSize={32} customColor={hexRaven} />
        </View>
        <View style={styles.body}>
          <ZolvaText numberOfLines={1}>{textOf(name)}</ZolvaText>
          {children}
        </View>
      </View>
    </ZolvaCard>
  );
}

const styles = StyleSheet.create({
  section: {gap: 12},
  tile: {minHeight: CARD_HEIGHT},
  top: {height: 72, justifyContent: 'center', paddingHorizontal: 12},
  body: {flexGrow: 1, justifyContent: 'space-between', gap: 4, padding: 12},
  rate: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4},
  more: {minHeight: CARD_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 8},
  count: {position: 'absolute', top: 12, right: 12},
});
