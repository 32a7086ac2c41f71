import {StyleSheet, View} from 'react-native';
import {Touchable} from '../foundation/Touchable';
import {ink, useMode, type Mode} from '../foundation/useMode';
import {useTick, type TickControlProps} from '../foundation/useTick';
import {ZdsText} from '../ZdsText';

export type ZdsCheckboxProps = TickControlProps & {size?: keyof typeof sizes};

const sizes = {
  small: {box: {width: 16, height: 16, borderRadius: 4}, inner: {width: 8, height: 8, borderRadius: 1}},
  medium: {box: {width: 20, height: 20, borderRadius: 5}, inner: {width: 12, height: 12, borderRadius: 2}},
  large: {box: {width: 28, height: 28, borderRadius: 6}, inner: {width: 16, height: 16, borderRadius: 3}},
};

const looks = {
  light: {error: '#DB0316', rest: 'rgba(0,0,0,0.48)'},
  dark: {error: '#FD7682', rest: 'rgba(255,255,255,0.48)'},
};

function checkboxLook(props: ZdsCheckboxProps, mode: Mode, checked: boolean, pressed: boolean) {
  if (props.disabled) return {box: '#B5B0AF', title: '#B5B0AF'};
  if (props.error) return {box: looks[mode].error, title: looks[mode].error};
  if (checked) return {box: '#FFCB05', title: ink[mode]};
  return {box: pressed && props.showPressFeedback ? ink[mode] : looks[mode].rest, title: ink[mode]};
}

export function ZdsCheckbox(props: ZdsCheckboxProps) {
  const {title, size = 'medium', pointerEvents} = props;
  const mode = useMode(props.themeOverride);
  const {checked, touch} = useTick(props);

  return (
    <Touchable
      {...touch}
      role="checkbox"
      aria-label={props.accessibilityLabel ?? title}
      style={[styles.row, {pointerEvents}]}>
      {({pressed}) => {
        const look = checkboxLook(props, mode, checked, pressed);
        return (
          <>
            <View style={[styles.box, sizes[size].box, {borderColor: look.box}]}>
              {checked && <View style={[sizes[size].inner, {backgroundColor: look.box}]} />}
            </View>
            {title ? (
              <ZdsText size={checked ? 'BodyBold' : 'Body'} style={[styles.title, {color: look.title}]}>
                {title}
              </ZdsText>
            ) : null}
          </>
        );
      }}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  box: {alignItems: 'center', justifyContent: 'center', borderWidth: 2},
  title: {flexShrink: 1},
});
