import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {noteMovement} from '@/core/interaction/movement';
import {IconControl} from '../foundation/IconControl';
import {cardRole, spoken, Touchable, type Labelled} from '../foundation/Touchable';
import {ink, modeOf, useMode, type Themed} from '../foundation/useMode';
import {ZdsText} from '../ZdsText';
import {BundleDetails, type BundleDetailsProps} from './BundleDetails';

export type {ZdsRechargeCardLabel, ZdsRechargeCardOption} from './BundleDetails';

type ZdsRechargeCardProps = Themed &
  Labelled &
  BundleDetailsProps & {
    title?: string;
    price?: string;
    /** Open at first show. */
    expanded?: boolean;
    /** A favourite at first show. */
    favourite?: boolean;
    displayFavourite?: boolean;
    displayShare?: boolean;
    /** Counts without a `themeOverride`; only null follows the provider. */
    isDark?: boolean | null;
    onPress?: () => void;
    onToggle?: (expanded: boolean) => void;
    onFavourite?: (favourite: boolean) => void;
    onShare?: () => void;
  };

const looks = {
  light: {
    header: {backgroundColor: '#DFE4E7', borderColor: '#E7EBED'},
    body: {backgroundColor: '#D5D7D9', borderColor: '#E7EBED'},
  },
  dark: {
    header: {backgroundColor: '#303538', borderColor: '#ffffff16'},
    body: {backgroundColor: '#363C3F', borderColor: '#4D4E4F'},
  },
};

export function ZdsRechargeCard(props: ZdsRechargeCardProps) {
  const {title, price, isDark, testId, onPress} = props;
  const mode = useMode(props.themeOverride ?? (isDark === null ? undefined : modeOf(isDark)));
  const [isExpanded, setExpanded] = useState(props.expanded ?? false);
  const [isFavourite, setFavourite] = useState(props.favourite ?? false);
  const colour = ink[mode];

  function toggleDetails() {
    setExpanded(!isExpanded);
    props.onToggle?.(!isExpanded);
    // The cards below move to another place.
    noteMovement();
  }

  function toggleFavourite() {
    setFavourite(!isFavourite);
    props.onFavourite?.(!isFavourite);
  }

  return (
    <View style={styles.row}>
      <View style={styles.card}>
        <Touchable
          {...cardRole(onPress)}
          aria-label={props.accessibilityLabel ?? spoken(title, price)}
          testId={partId(testId, 'header')}
          style={[styles.header, looks[mode].header, isExpanded && styles.openHeader]}
          onPress={() => onPress?.()}>
          <ZdsText size="BodyBold" style={[styles.title, {color: colour}]}>
            {title}
          </ZdsText>
          <ZdsText size="BodyBold" style={[styles.price, {color: colour}]}>
            {price}
          </ZdsText>
        </Touchable>
        {isExpanded && (
          // It does what the header does, so it is silent: a screen reader meets the card once.
          <Touchable
            aria-hidden
            tabIndex={-1}
            testId={partId(testId, 'body')}
            style={[styles.body, looks[mode].body]}
            onPress={() => onPress?.()}>
            <BundleDetails {...props} mode={mode} />
          </Touchable>
        )}
      </View>
      <View style={styles.controls}>
        <IconControl
          label={isExpanded ? 'Collapse details' : 'Expand details'}
          icon={{name: 'VerticalOther', colour}}
          testId={partId(testId, 'toggle')}
          onPress={toggleDetails}
        />
        {isExpanded && props.displayFavourite && (
          <IconControl
            label={isFavourite ? 'Remove from favourites' : 'Add to favourites'}
            icon={{name: isFavourite ? 'HeartActive' : 'HeartInactive', colour}}
            accessibilityState={{selected: isFavourite}}
            testId={partId(testId, 'favourite')}
            onPress={toggleFavourite}
          />
        )}
        {isExpanded && props.displayShare && (
          <IconControl
            label="Share"
            icon={{name: 'Share', colour}}
            testId={partId(testId, 'share')}
            onPress={() => props.onShare?.()}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row', gap: 8, marginVertical: 8},
  card: {flex: 1},
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 4,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
  openHeader: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0, borderBottomWidth: 0},
  title: {flexShrink: 1},
  price: {flexShrink: 0},
  body: {padding: 16, gap: 8, borderWidth: 1, borderBottomLeftRadius: 16, borderBottomRightRadius: 16},
  controls: {paddingTop: 20, alignItems: 'center', gap: 16},
});
