import {StyleSheet, View} from 'react-native';
import {ZolvaIcon} from '../ZolvaIcon';
import type {Steps} from './SnapSlots';

type PickerArrowsProps = Steps & {kind: keyof typeof looks; subject?: string};

const styles = StyleSheet.create({
  arrow: {position: 'absolute', zIndex: 999},
  above: {top: -7, alignSelf: 'center'},
  below: {bottom: -7, alignSelf: 'center'},
  left: {left: '1%', top: '50%', marginTop: -12},
  right: {right: '1%', top: '50%', marginTop: -12},
});

const vertical = {
  back: {icon: 'ChevronUp', place: styles.above},
  forward: {icon: 'ChevronDown', place: styles.below},
} as const;
const sideways = {
  back: {icon: 'ChevronLeft', place: styles.left},
  forward: {icon: 'ChevronRight', place: styles.right},
} as const;

const looks = {
  wheel: {...vertical, size: 20, opacity: 0.4},
  horizontalWheel: {...sideways, size: 20, opacity: 0.4},
  strip: {...sideways, size: 24, opacity: 0.6},
};

const words = {back: 'Previous', forward: 'Next'};

export function PickerArrows({kind, subject = 'value', ...steps}: PickerArrowsProps) {
  const look = looks[kind];
  return (['back', 'forward'] as const).map(
    way =>
      steps[way] && (
        <View key={way} style={[styles.arrow, look[way].place]}>
          <ZolvaIcon
            icon={look[way].icon}
            aria-label={`${words[way]} ${subject}`}
            customSize={look.size}
            mutedOpacity={look.opacity}
            onPress={steps[way]}
          />
        </View>
      ),
  );
}
