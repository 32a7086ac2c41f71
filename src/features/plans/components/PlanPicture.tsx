import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {hexPearl, hexRaven, hexSunshine} from '@/design-tokens/palette';
import {hasDarkBanner} from '../planFacts';

/** Fills its parent with a plan's banner. Nothing else names the plan, so without the picture its name stands there. */
export function PlanPicture({plan, scale = 1}: {plan?: PricePlan; scale?: number}) {
  const [failedUrl, setFailedUrl] = useState<string>();
  const url = textOf(plan?.bannerUrl);
  const name = textOf(plan?.name);
  const isDark = hasDarkBanner(plan);

  return (
    // The ground keeps what lies on the banner readable until the picture has come.
    <View style={[StyleSheet.absoluteFill, styles.ground, {backgroundColor: isDark ? hexRaven : hexSunshine}]}>
      {url && url !== failedUrl ? (
        <Image
          source={url}
          accessibilityLabel={name}
          onError={() => setFailedUrl(url)}
          style={[StyleSheet.absoluteFill, {transform: [{scale}]}]}
        />
      ) : (
        <ZolvaHeading align="center" paddingBottom={false} colorFixed={isDark ? hexPearl : hexRaven}>
          {name}
        </ZolvaHeading>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ground: {justifyContent: 'center', padding: 16, overflow: 'hidden'}});
