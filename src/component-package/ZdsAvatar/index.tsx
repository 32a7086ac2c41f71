/*
 * Draws a circle with a gradient ground and a simple figure, and lays the photo over it when there
 * is one. The figure is drawn in every case, so it shows through while the photo loads and remains
 * if loading fails. A failure is remembered per address, which gives a new photo its own attempt.
 */
import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';
import {useMode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';

type ZdsAvatarProps = Themed & {src?: string; size?: keyof typeof diameters | number};

const diameters = {small: 32, medium: 40, large: 104, xlarge: 224};

const looks = {
  light: {border: 'rgba(255, 255, 255, 0.65)', ground: ['#F2F2F2', '#E5E5E5'], figure: '#B0B0B0'},
  dark: {border: 'rgba(0, 0, 0, 0.65)', ground: ['#4D4D4D', '#333333'], figure: '#8A8A8A'},
};

/** A round photo over a placeholder figure, which stays when the photo cannot be loaded. */
export function ZdsAvatar({src, size = 'medium', themeOverride}: ZdsAvatarProps) {
  const look = looks[useMode(themeOverride)];
  // Holds the address that failed, not a flag, so that it can be compared with the current one.
  const [failure, setFailure] = useState<string>();
  // Setting state while rendering makes React render again at once, before the children. The
  // condition is false on that second pass, which prevents a loop.
  if (failure && failure !== src) setFailure(undefined);
  // A number is taken as the diameter itself. 'large' gives 104, hence a corner radius of 52 and a
  // figure 83.2 wide.
  const width = typeof size === 'number' ? size : diameters[size];

  return (
    <View style={[styles.circle, {width, height: width, borderRadius: width / 2, borderColor: look.border}]}>
      <ZdsGradient {...downwards} colors={look.ground} style={styles.ground}>
        <Svg width={width * 0.8} height={width * 0.8} viewBox="0 0 100 100">
          <Circle cx={50} cy={30} r={23} fill={look.figure} />
          <Path d="M4 100a46 40 0 0 1 92 0z" fill={look.figure} />
        </Svg>
      </ZdsGradient>
      {src && !failure ? (
        <Image
          source={{uri: src}}
          contentFit="cover"
          cachePolicy="memory-disk"
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
          onError={() => setFailure(src)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {borderWidth: 1, overflow: 'hidden', boxShadow: '0px 2px 24px rgba(0, 0, 0, 0.1)'},
  ground: {flex: 1, alignItems: 'center', justifyContent: 'flex-end'},
});
