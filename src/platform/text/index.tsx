import {isValidElement, type ReactNode, type Ref} from 'react';
import {
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type TextProps as NativeTextProps,
} from 'react-native';

export type TextInputHandle = NativeTextInput;
export type TextProps = NativeTextProps & {ref?: Ref<NativeText>};
export type TextInputProps = NativeTextInputProps & {ref?: Ref<TextInputHandle>};

const brandFace = {fontFamily: 'OrvaneSans-Regular'};

/** A service can send a record where a text belongs. React would throw, and take the whole screen down. */
function drawable(node: ReactNode): ReactNode {
  if (Array.isArray(node)) return node.some(child => drawable(child) !== child) ? node.map(drawable) : node;
  return typeof node === 'object' && !isValidElement(node) ? null : node;
}

/** Text that ignores the system font size, in the brand face unless it is given a style of its own. */
export function Text({allowFontScaling = false, style = brandFace, children, ...props}: TextProps) {
  return (
    <NativeText allowFontScaling={allowFontScaling} style={style} {...props}>
      {drawable(children)}
    </NativeText>
  );
}

/** A text field with the same defaults as `Text`. */
export function TextInput({allowFontScaling = false, style = brandFace, ...props}: TextInputProps) {
  return <NativeTextInput allowFontScaling={allowFontScaling} style={style} {...props} />;
}
