/*
 * Draws the large display of one bundle, without any state of its own. `SliderValuesView` measures
 * the window, picks one of two bodies by catalogue type and hands it the width left for figures,
 * from which the bodies derive their font sizes. The `rows` flags describe the whole list and not
 * this bundle, so a row may be reserved here and stay empty. That keeps the height steady while
 * the user moves from bundle to bundle.
 */
import {
  Animated,
  Easing,
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {lower} from '@/core/format/values';
import {getIconByBearerType} from '@/core/icons/bearerIcons';
import {partId} from '@/core/helpers/testId';
import {useGlide} from '@/core/interaction/useGlide';
import {imageAssets} from '@/design-tokens/images';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {scaleToFit} from '../theme/scaleToFit';
import {ZolvaBadge} from '../ZolvaBadge';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {hasRibbon, isLifestyle, socialIconsOf, type neededRowsOf, type SliderBundle} from './bundles';

type BundleProps = {bundle: SliderBundle};
type Rows = ReturnType<typeof neededRowsOf>;
/** `room` is the width that the figures have beside their picture. */
type FigureProps = BundleProps & {room: number};
type BodyProps = FigureProps & {rows: Rows; priceId?: string};
type SliderValuesViewProps = BundleProps & {testID?: string; rows: Rows; style?: StyleProp<ViewStyle>};

/**
 * Taken off the window width to get `room`: a window 390 wide leaves 298 for the figures.
 */
const BESIDE_FIGURES = 92;
/** In a lower window the display gives up some of its margins, so that the button under the strip stays in sight. */
const TALL_WINDOW = 850;

/** The large display of one bundle. */
export function SliderValuesView({testID, bundle, rows, style}: SliderValuesViewProps) {
  const {width, height} = useWindowDimensions();
  const room = width - BESIDE_FIGURES;
  // Stands last in the style array, so its top and bottom margins win over `marginTop` and
  // `marginBottom` in the caller's `style`.
  const margins = height < TALL_WINDOW ? styles.tightMargins : styles.margins;
  // Compared in lower case, so 'Airtime' matches as well. Both candidates are declared at module
  // level, so the body remounts only when the kind changes, not at every render.
  const Body = lower(bundle.catalogueType) === 'airtime' ? Airtime : Sized;
  return (
    <View testID={partId(testID, 'topContent')} style={[styles.display, style, margins]}>
      {hasRibbon(bundle) && <Ribbon bundle={bundle} />}
      <Body bundle={bundle} rows={rows} room={room} priceId={partId(testID, 'sliderViewValue')} />
      {rows.fee && (
        <View style={styles.fee}>
          {!!bundle.serviceFee && (
            <ZolvaText customSize={12} align="center" numberOfLines={2}>{`Service fee ${bundle.serviceFee}`}</ZolvaText>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Stays mounted while neighbouring bundles both have a ribbon, so the entrance plays when a ribbon
 * first appears and not at each change of bundle.
 */
function Ribbon({bundle}: BundleProps) {
  const shown = useGlide(1, 250, {from: 0, delay: 500, easing: Easing.ease, isNative: true});
  // At -90 degrees the ribbon is seen edge-on; halfway it stands at -45 and at the end it lies
  // flat. `perspective` comes before the rotation in the transform, which gives the turn its
  // depth.
  const rotateX = shown.interpolate({inputRange: [0, 1], outputRange: ['-90deg', '0deg']});
  return (
    <Animated.View style={[styles.ribbon, {opacity: shown, transform: [{perspective: 500}, {rotateX}]}]}>
      <ZolvaBadge mode="ribbon" value={bundle.bundleType} ribbonIcon={bundle.bundleIcon} />
    </Animated.View>
  );
}

/**
 * Here the price itself is the large figure, so there is no separate price line as in `Sized`, and
 * the price's test id sits on it. The description belongs to this body; drawing it in the parent
 * too would show it twice.
 */
function Airtime({bundle, room, priceId}: BodyProps) {
  return (
    <>
      <View style={[styles.row, styles.airtime]}>
        <ZolvaText testID={priceId} bold customSize={64 * scaleToFit(room, [bundle.displayName1, 64])}>
          {bundle.displayName1}
        </ZolvaText>
        <BearerPicture bundle={bundle} />
      </View>
      <Description bundle={bundle} />
      <View style={styles.airtimeDivider}>
        <ZolvaDivider />
      </View>
    </>
  );
}

/**
 * For everything but airtime: a size on top, then the services row, the price and the description.
 */
function Sized({bundle, rows, room, priceId}: BodyProps) {
  const isDarkMode = useIsDarkMode();
  // `|| []` covers both another catalogue type and a combo without sizes. The combo layout needs
  // two parts: with one, `second` is undefined and `SingleSize` is drawn instead. A third part is
  // ignored.
  const [first, second] = (lower(bundle.catalogueType) === 'combo' && bundle.comboSize) || [];
  // One factor for all four texts keeps the two parts in proportion. The parts may be undefined
  // here; the result is then not used, because `SingleSize` works out its own.
  const scale = scaleToFit(room, [first?.value, 42], [first?.uom, 24], [second?.value, 42], [second?.uom, 24]);

  // `rows.services` reserves the row as soon as any bundle of the list is a lifestyle one; the
  // icons come only if this bundle is.
  return (
    <>
      <View style={[styles.row, styles.size]}>
        {first && second ? (
          <>
            <ComboPart {...first} scale={scale} />
            <Image
              source={isDarkMode ? imageAssets.plusIconDark : imageAssets.plusIconLight}
              aria-label="plus"
              style={styles.plus}
            />
            <ComboPart {...second} scale={scale} />
          </>
        ) : (
          <SingleSize bundle={bundle} room={room} />
        )}
      </View>
      {rows.services && (
        <View style={[styles.row, styles.services]}>
          {isLifestyle(bundle) &&
            socialIconsOf(bundle).map((icon, index) => (
              <ZolvaIcon key={index} icon={icon} customSize={24} customColor={inkOf(isDarkMode)} />
            ))}
        </View>
      )}
      <View style={styles.divider}>
        <ZolvaDivider />
      </View>
      <ZolvaText testID={priceId} bold customSize={40}>
        {bundle.displayName1}
      </ZolvaText>
      <Description bundle={bundle} />
    </>
  );
}

/**
 * `scale` comes from the parent because it must be the same on both sides of the plus. The unit
 * 'units', in any case, is shown as SMS, so {value: 50, uom: 'Units'} reads "50 SMS".
 */
function ComboPart({value, uom, scale}: {value?: string | number; uom?: string; scale: number}) {
  return (
    <View style={[styles.row, styles.comboPart]}>
      <ZolvaText bold upperCase customSize={42 * scale} numberOfLines={1}>
        {value}
      </ZolvaText>
      <ZolvaText bold customSize={24 * scale}>
        {lower(uom) === 'units' ? 'SMS' : uom}
      </ZolvaText>
    </View>
  );
}

function SingleSize({bundle, room}: FigureProps) {
  // Value and unit shrink together and keep their ratio of 64 to 32: a factor of 0.5 gives 32 and
  // 16.
  const scale = scaleToFit(room, [bundle.value, 64], [bundle.type, 32]);
  // The word stands without a unit and at a fixed 32, outside the scaling, since it is much longer
  // than a number.
  const isUnlimited = lower(bundle.value) === 'unlimited';
  return (
    <>
      <View style={styles.figure}>
        <ZolvaText bold upperCase customSize={isUnlimited ? 32 : 64 * scale} numberOfLines={1}>
          {bundle.value}
        </ZolvaText>
        {!isUnlimited && (
          <ZolvaText bold upperCase customSize={32 * scale} numberOfLines={1}>
            {bundle.type}
          </ZolvaText>
        )}
      </View>
      <BearerPicture bundle={bundle} />
    </>
  );
}

/** Beside the figures, never over them: the picture is a solid disc. */
function BearerPicture({bundle}: BundleProps) {
  // The dark-mode hook is called inside the argument, which is allowed as long as this line runs
  // at every render: put no early return before it.
  const picture = getIconByBearerType({bearerName: bundle.catalogueType, isDarkMode: useIsDarkMode()});
  return <Image source={picture} resizeMode="contain" style={styles.picture} />;
}

/** Keeps its room for two lines, so that the strip below does not jump under the finger. */
function Description({bundle}: BundleProps) {
  return (
    <View style={styles.description}>
      <ZolvaText customSize={16} align="center" numberOfLines={2}>
        {bundle.text}
      </ZolvaText>
    </View>
  );
}

/**
 * `pointerEvents: 'none'` lets touches pass through the whole display, so nothing inside it can be
 * made pressable. The ribbon is absolute and takes no room, which means that its coming and going
 * moves nothing below. `airtime` and `size` share a minimum height of 84, and the negative top
 * margin of `services` draws the icons up towards the figures.
 */
const styles = StyleSheet.create({
  display: {width: '100%', alignItems: 'center', pointerEvents: 'none'},
  margins: {marginTop: 32, marginBottom: 48},
  tightMargins: {marginTop: 16, marginBottom: 16},
  ribbon: {position: 'absolute', top: -14},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  airtime: {minHeight: 84, marginTop: 32},
  airtimeDivider: {width: '40%', marginTop: 8, marginBottom: 32},
  size: {minHeight: 84, marginTop: 16},
  comboPart: {gap: 2},
  figure: {flexDirection: 'row', alignItems: 'baseline', gap: 2},
  picture: {width: 36, height: 36, marginLeft: 8},
  plus: {width: 33, height: 33},
  services: {minHeight: 35, marginTop: -12, marginBottom: 4, gap: 8},
  divider: {width: '50%', marginBottom: 8},
  description: {minHeight: 42, paddingHorizontal: 16},
  fee: {minHeight: 26, paddingHorizontal: 8, paddingBottom: 8},
});
