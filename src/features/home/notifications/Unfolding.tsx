import {useLayoutEffect, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {useReducedMotion} from '@/platform/animation/useReducedMotion';

const GLIDE_TIME = 300;

/** Makes room for what arrives late, and takes it back, by a glide: what lies below must not jump from under a finger. */
export function Unfolding({children}: {children: ReactNode}) {
  const [height, setHeight] = useState(0);
  const duration = useReducedMotion() ? 0 : GLIDE_TIME;
  const room = useGlide(height, duration);
  const noteMovement = useNoteMovement();

  useLayoutEffect(() => {
    noteMovement();
    const rest = setTimeout(noteMovement, duration);
    return () => clearTimeout(rest);
  }, [noteMovement, height, duration]);

  return (
    <Animated.View style={[styles.room, {height: room}]}>
      <View style={styles.content} onLayout={({nativeEvent: {layout}}) => setHeight(layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  room: {overflow: 'hidden'},
  // Out of the flow: a phone measures what lies in it by the room that there is, which begins with none.
  content: {position: 'absolute', top: 0, left: 0, right: 0},
});
