import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {getIconByBearerType} from '@/core/bearerIcons';
import {imageAssets} from '@/design-tokens/images';
import {useNativeDriver} from '@/platform/animation';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {partId} from '../theme/testId';
import {ZolvaBadge} from '../ZolvaBadge';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {ZolvaTextImage} from '../ZolvaTextImage';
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
  const [shown] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const flip = Animated.timing(shown, {toValue: 1, delay: 500, duration: 250, easing: Easing.ease, useNativeDriver});
    flip.start();
    return flip.stop;
  }, [shown]);

  const rotateX = shown.interpolate({inputRange: [0, 1], outputRange: ['-90deg', '0deg']});
  return (
    <Animated.View style={[styles.ribbon, {opacity: shown, transform: [{perspective: 500}, {rotateX}]}]}>
      <ZolvaBadge mode="ribbon" value={bundle.bundleType} ribbonIcon={bundle.bundleIcon} />
    </Animated.View>
  );
}

function Airtime({bundle, priceId}: BodyProps) {
  const image = getIconByBearerType({bearerName: bundle.catalogueType, isDarkMode: useIsDarkMode()});
  return (
    <>
      <View style={[styles.row, styles.airtime]}>
        <ZolvaText testID={priceId} bold customSize={64}>
          {bundle.displayName1}
        </ZolvaText>
        <ZolvaTextImage
          image={image}
          alignImage="left"
          size={{width: 31, height: 44}}
          imageOffsetTop={5}
          overlap={0}
          overlapImage={12}
        />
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
            <ZolvaTextImage
              image={isDarkMode ? imageAssets.plusIconDark : imageAssets.plusIconLight}
              alignImage="left"
              size={{width: 33, height: 33}}
              overlap={30}
              overlapImage={7}>
              <ComboPart {...second} />
            </ZolvaTextImage>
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

function SingleSize({bundle: {value, type, catalogueType}}: BundleProps) {
  const image = getIconByBearerType({bearerName: catalogueType, isDarkMode: useIsDarkMode()});
  const isUnlimited = lower(value) === 'unlimited';
  const place = catalogueType === 'SMS' ? {imageOffsetTop: 15, overlap: 17} : {overlap: 25};

  return (
    <>
      <ZolvaText bold upperCase customSize={isUnlimited ? 32 : 64} numberOfLines={2}>
        {value}
      </ZolvaText>
      <ZolvaTextImage image={image} alignImage="left" size={{width: 33, height: 48}} overlapImage={13} {...place}>
        <View style={styles.unit}>
          {!isUnlimited && (
            <ZolvaText bold upperCase customSize={32} numberOfLines={2}>
              {type}
            </ZolvaText>
          )}
        </View>
      </ZolvaTextImage>
    </>
  );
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
  comboPart: {gap: 2, marginLeft: 4},
  unit: {paddingTop: 20},
  services: {minHeight: 35, marginTop: -12, gap: 8},
  divider: {width: '50%', marginBottom: 8},
  description: {minHeight: 42, paddingHorizontal: 16},
  fee: {paddingHorizontal: 8, paddingBottom: 8},
});
