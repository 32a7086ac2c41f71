import {useEffect, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {face} from '../foundation/tokens';

const RISE_MS = 150;

export function FloatingLabel({text, color, raised}: {text: string; color: string; raised: boolean}) {
  const [rise] = useState(() => new Animated.Value(Number(raised)));

  useEffect(() => {
    const move = Animated.timing(rise, {toValue: Number(raised), duration: RISE_MS, useNativeDriver: false});
    move.start();
    return () => move.stop();
  }, [rise, raised]);

  const top = rise.interpolate({inputRange: [0, 1], outputRange: [14, 8]});
  const fontSize = rise.interpolate({inputRange: [0, 1], outputRange: [18, 12]});
  return (
    <Animated.Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, {top, fontSize, color, fontFamily: raised ? face.light : face.medium}]}>
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({label: {position: 'absolute', left: 16, right: 16}});
