import {Animated, Easing, Image, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {getIconByBearerType} from '@/core/icons/bearerIcons';
import {partId} from '@/core/helpers/testId';
import {useGlide} from '@/core/interaction/useGlide';
import {imageAssets} from '@/design-tokens/images';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaBadge} from '../ZolvaBadge';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {hasRibbon, lower, socialIconsOf, type SliderBundle} from './bundles';

type BundleProps = {bundle: SliderBundle};
type BodyProps = BundleProps & {priceId?: string};
type SliderValuesViewProps = BundleProps & {testID?: string; style?: StyleProp<ViewStyle>};

/** The large display of one bundle. */
export function SliderValuesView({testID, bundle, style}: SliderValuesViewProps) {
  const Body = lower(bundle.catalogueType) === 'airtime' ? Airtime : Sized;
  return (
    <View testID={partId(testID, 'topContent')} style={[styles.display, style, styles.margins]}>
      {hasRibbon(bundle) && <Ribbon bundle={bundle} />}
      <Body bundle={bundle} priceId={partId(testID, 'sliderViewValue')} />
      {!!bundle.serviceFee && (
        <View style={styles.fee}>
          <ZolvaText customSize={12} align="center" numberOfLines={2}>{`Service fee ${bundle.serviceFee}`}</ZolvaText>
        </View>
      )}
    </View>
  );
}

function Ribbon({bundle}: BundleProps) {
  const shown = useGlide(1, 250, {from: 0, delay: 500, easing: Easing.ease, isNative: true});
  const rotateX = shown.interpolate({inputRange: [0, 1], outputRange: ['-90deg', '0deg']});
  return (
    <Animated.View style={[styles.ribbon, {opacity: shown, transform: [{perspective: 500}, {rotateX}]}]}>
      <ZolvaBadge mode="ribbon" value={bundle.bundleType} ribbonIcon={bundle.bundleIcon} />
    </Animated.View>
  );
}

function Airtime({bundle, priceId}: BodyProps) {
  return (
    <>
      <View style={[styles.row, styles.airtime]}>
        <ZolvaText testID={priceId} bold customSize={64}>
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

function Sized({bundle, priceId}: BodyProps) {
  const isDarkMode = useIsDarkMode();
  const kind = lower(bundle.catalogueType);
  const [first, second] = (kind === 'combo' && bundle.comboSize) || [];

  return (
    <>
      <View style={[styles.row, styles.size]}>
        {first && second ? (
          <>
            <ComboPart {...first} />
            <Image
              source={isDarkMode ? imageAssets.plusIconDark : imageAssets.plusIconLight}
              aria-label="plus"
              style={styles.plus}
            />
            <ComboPart {...second} />
          </>
        ) : (
          <SingleSize bundle={bundle} />
        )}
      </View>
      {kind === 'lifestyle' && (
        <View style={[styles.row, styles.services]}>
          {socialIconsOf(bundle).map((icon, index) => (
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

function ComboPart({value, uom}: {value?: string | number; uom?: string}) {
  return (
    <View style={[styles.row, styles.comboPart]}>
      <ZolvaText bold upperCase customSize={42} numberOfLines={2}>
        {value}
      </ZolvaText>
      <ZolvaText bold customSize={24}>
        {lower(uom) === 'units' ? 'SMS' : uom}
      </ZolvaText>
    </View>
  );
}

function SingleSize({bundle}: BundleProps) {
  const isUnlimited = lower(bundle.value) === 'unlimited';
  return (
    <>
      <ZolvaText bold upperCase customSize={isUnlimited ? 32 : 64} numberOfLines={2}>
        {bundle.value}
      </ZolvaText>
      {!isUnlimited && (
        <View style={styles.unit}>
          <ZolvaText bold upperCase customSize={32} numberOfLines={2}>
            {bundle.type}
          </ZolvaText>
        </View>
      )}
      <BearerPicture bundle={bundle} />
    </>
  );
}

/** Beside the figures, never over them: the picture is a solid disc. */
function BearerPicture({bundle}: BundleProps) {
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

const styles = StyleSheet.create({
  display: {width: '100%', alignItems: 'center', pointerEvents: 'none'},
  margins: {marginTop: 32, marginBottom: 48},
  ribbon: {position: 'absolute', top: -14},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  airtime: {marginTop: 32},
  airtimeDivider: {width: '40%', marginTop: 8, marginBottom: 32},
  size: {minHeight: 84, marginTop: 16},
  comboPart: {gap: 2},
  unit: {paddingTop: 22, paddingLeft: 2},
  picture: {width: 36, height: 36, marginLeft: 8},
  plus: {width: 33, height: 33},
  services: {minHeight: 35, marginTop: -12, marginBottom: 4, gap: 8},
  divider: {width: '50%', marginBottom: 8},
  description: {minHeight: 42, paddingHorizontal: 16},
  fee: {paddingHorizontal: 8, paddingBottom: 8},
});
