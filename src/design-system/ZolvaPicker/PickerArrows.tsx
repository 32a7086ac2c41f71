import {StyleSheet, View} from 'react-native';
import {ZolvaIcon} from '../ZolvaIcon';
import type {ArrowsProps} from './SnapSlots';

type Look = (typeof vertical | typeof sideways) & {size: number; opacity: number};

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

export const WheelArrows = (props: ArrowsProps) => <Arrows {...props} look={{...vertical, size: 20, opacity: 0.4}} />;
export const SidewaysWheelArrows = (props: ArrowsProps) => (
  <Arrows {...props} look={{...sideways, size: 20, opacity: 0.4}} />
);
export const StripArrows = (props: ArrowsProps) => <Arrows {...props} look={{...sideways, size: 24, opacity: 0.6}} />;

const words = {back: 'Previous', forward: 'Next'};

function Arrows({look, subject = 'value', onHit, ...steps}: ArrowsProps & {look: Look}) {
  return (['back', 'forward'] as const).map(
    way =>
      steps[way] && (
        <View key={way} style={[styles.arrow, look[way].place]}>
          <ZolvaIcon
            icon={look[way].icon}
            aria-label={`${words[way]} ${subject}`}
            customSize={look.size}
            mutedOpacity={look.opacity}
            onHit={onHit}
            onPress={steps[way]}
          />
        </View>
      ),
  );
}
