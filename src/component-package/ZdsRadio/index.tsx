import {StyleSheet, View} from 'react-native';
import {colour} from '../foundation/tokens';
import {spoken, Touchable} from '../foundation/Touchable';
import {ink, useMode, type Mode} from '../foundation/useMode';
import {useTick, type TickControlProps} from '../foundation/useTick';
import {ZdsText} from '../ZdsText';

type ZdsRadioProps = TickControlProps & {description?: string};

const looks = {
  light: {muted: colour['raven-64'], faint: colour['raven-24'], pressed: colour.pearl},
  dark: {muted: colour['pearl-64'], faint: colour['pearl-24'], pressed: colour['pearl-32']},
};

function radioLook({disabled, error, showPressFeedback}: ZdsRadioProps, mode: Mode, pressed = false) {
  const look = looks[mode];
  if (disabled) return {ring: look.muted, title: look.muted, description: look.faint};
  if (error) return {ring: '#DB0316', title: '#DB0316', description: '#DB0316'};
  return {ring: pressed && showPressFeedback ? look.pressed : ink[mode], title: ink[mode], description: look.muted};
}

export function ZdsRadio(props: ZdsRadioProps) {
  const {title, description, pointerEvents} = props;
  const mode = useMode(props.themeOverride);
  const {checked, touch} = useTick(props);

  return (
    <Touchable
      {...touch}
      role="radio"
      aria-label={props.accessibilityLabel ?? spoken(title, description)}
      style={[styles.row, {pointerEvents}]}>
      {({pressed}) => {
        const look = radioLook(props, mode, pressed);
        return (
          <>
            <RadioMark checked={checked} color={look.ring} />
            {title || description ? (
              <View style={styles.texts}>
                {title ? (
                  <ZdsText size={checked ? 'BodyBold' : 'Body'} style={{color: look.title}}>
                    {title}
                  </ZdsText>
                ) : null}
                {description ? (
                  <ZdsText size="MicroLight" style={{color: look.description}}>
                    {description}
                  </ZdsText>
                ) : null}
              </View>
            ) : null}
          </>
        );
      }}
    </Touchable>
  );
}

function RadioMark({checked, color}: {checked: boolean; color: string}) {
  return (
    <View style={[styles.ring, {borderColor: color}]}>
      {checked && <View style={[styles.dot, {backgroundColor: color}]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  ring: {width: 24, height: 24, padding: 2, borderRadius: 12, borderWidth: 2},
  dot: {flex: 1, borderRadius: 8},
  texts: {flexShrink: 1, gap: 4, paddingTop: 2},
});
