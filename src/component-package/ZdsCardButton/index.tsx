import {StyleSheet, View} from 'react-native';
import {colour, face, stops} from '../foundation/tokens';
import {spoken, Touchable, type Labelled} from '../foundation/Touchable';
import {useHitState, type HitStateProps} from '../foundation/useHitState';
import {ink, shownMode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

type ZdsCardButtonProps = Themed &
  Labelled &
  HitStateProps & {iconName?: string; iconColor?: string; title?: string; subtitle?: string; counter?: number};

const looks = {
  light: {
    border: colour['pearl-32'],
    badge: {backgroundColor: 'rgba(0, 0, 0, 0.08)', borderColor: '#E4E7E8'},
    rest: {ground: stops.lightTile, icon: colour.raven, subtitle: colour['raven-64']},
    pressed: {ground: stops.black, icon: colour.pearl, subtitle: colour.pearl},
  },
  dark: {
    border: colour['pearl-16'],
    badge: {backgroundColor: 'rgba(255, 255, 255, 0.08)', borderColor: 'rgba(255, 255, 255, 0.2)'},
    rest: {ground: stops.darkTile, icon: colour.bob, subtitle: colour.pearl},
    pressed: {ground: stops.lightGrey, icon: colour['raven-64'], subtitle: colour['raven-64']},
  },
};

/** A square shortcut tile. It is dark only by `themeOverride`, not by the provider. */
export function ZdsCardButton(props: ZdsCardButtonProps) {
  const {title, subtitle, counter = 0, themeOverride: mode = 'light'} = props;
  const {pressed, handlers} = useHitState(props);
  const look = looks[mode];
  const state = pressed ? look.pressed : look.rest;
  const text = {color: ink[shownMode(mode, pressed)]};

  return (
    <ZdsGradient {...downwards} colors={state.ground} style={styles.tile}>
      <Touchable
        {...handlers}
        role="button"
        aria-label={props.accessibilityLabel ?? spoken(title, subtitle, counter > 0 ? String(counter) : undefined)}
        testId={props.testId}
        style={[styles.surface, {borderColor: look.border}]}>
        <View style={styles.icon}>
          <ZdsIcon name={props.iconName} size={40} colour={props.iconColor ?? state.icon} />
          {counter > 0 && (
            <View style={[styles.badge, look.badge]}>
              <ZdsText style={[styles.counter, text]}>{counter}</ZdsText>
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <ZdsText numberOfLines={2} style={[styles.title, text]}>
            {title}
          </ZdsText>
          {subtitle ? (
            <ZdsText size="MicroSLight" numberOfLines={1} style={[styles.subtitle, {color: state.subtitle}]}>
              {subtitle}
            </ZdsText>
          ) : null}
        </View>
      </Touchable>
    </ZdsGradient>
  );
}

const styles = StyleSheet.create({
  tile: {width: 98, height: 98, borderRadius: 24, overflow: 'hidden'},
  surface: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 24,
    borderWidth: 1,
  },
  icon: {width: 40, height: 40},
  badge: {
    position: 'absolute',
    top: -6,
    right: -14,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  counter: {fontFamily: face.medium, fontSize: 10, lineHeight: 11},
  // Room for two lines, so that the icons of a row of tiles stand level; a third line takes from the tile's margin.
  texts: {minHeight: 31, alignItems: 'center', justifyContent: 'center', gap: 2},
  title: {maxWidth: 82, fontSize: 12, lineHeight: 14.4, textAlign: 'center'},
  subtitle: {maxWidth: 78, lineHeight: 12, textAlign: 'center', textTransform: 'uppercase'},
});
