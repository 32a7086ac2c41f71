/*
 * Sums up a favourite purchase in one of three layouts. Airtime shows its price beside the bearer
 * icon, a combo shows two amounts joined by a plus, and another bundle shows its value, icon and
 * unit. Both bundle layouts end with a divider and the display name.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import type {Money} from '@/core/api/records/money';
import {lower, textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {getIconByBearerType} from '@/core/icons/bearerIcons';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {InstantRechargeFavourite} from '@/features/buy';
import {AppletPicture} from './AppletCard';
import {isAirtime} from './useSwipeToBuy';

/** What a swipe would buy, and for how much. */
export function FavouritePanel({favourite}: {favourite: InstantRechargeFavourite}) {
  const isDarkMode = useIsDarkMode();
  const bearerName = textOf(favourite.catalogueType);
  const bearerIcon = (
    <Image source={getIconByBearerType({bearerName, isDarkMode})} accessibilityLabel={bearerName} style={styles.icon} />
  );

  if (isAirtime(favourite)) {
    return (
      <View style={styles.line}>
        <Figure size={30} text={textOf(favourite.bundlePrice?.displayName)} />
        {bearerIcon}
      </View>
    );
  }

  // The combo row shows these in reverse: sizes of 1 GB and 50 Min read as '50Min' plus '1GB'.
  const [first, second] = recordsOf<Money>(favourite.comboSize);
  // An unlimited value takes no unit, so 'Unlimited' is not followed by 'GB'. Otherwise the unit
  // comes from the first size, even where the number shown is favourite.value.
  const unit = lower(favourite.value) === 'unlimited' ? '' : textOf(first?.uom);
  return (
    <View style={styles.bundle}>
      {bearerName.toLowerCase() === 'combo' ? (
        <View style={styles.line}>
          <Figure text={`${textOf(second?.value)}${textOf(second?.uom)}`} />
          <AppletPicture
            name={isDarkMode ? 'plusIconDark' : 'plusIconLight'}
            accessibilityLabel="plus"
            style={styles.plus}
          />
          <Figure text={`${textOf(first?.value)}${unit}`} />
        </View>
      ) : (
        <View style={styles.line}>
          <Figure text={textOf(favourite.value)} />
          {bearerIcon}
          <Figure text={unit} />
        </View>
      )}
      <ZolvaDivider cardContext />
      <View style={styles.line}>
        <Figure size={18} text={textOf(favourite.displayName1)} />
      </View>
    </View>
  );
}

/**
 * flexShrink lets the box narrow inside its row, which gives adjustsFontSizeToFit a limit to fit
 * the text to.
 */
function Figure({text, size = 16}: {text: string; size?: number}) {
  return (
    <View style={styles.figure}>
      <ZolvaText bold adjustsFontSizeToFit customSize={size}>
        {text}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  bundle: {gap: 3},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3},
  figure: {flexShrink: 1},
  icon: {width: 20, height: 20},
  plus: {width: 12, height: 12},
});
