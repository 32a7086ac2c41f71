import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import type {ButtonColors} from './buttonColors';
import type {ZolvaButtonProps} from './types';

type ButtonContentProps = {button: ZolvaButtonProps; colors: ButtonColors; pressed: boolean};

const DISABLED_OPACITY = 0.32;

export function ButtonContent({button, colors, pressed}: ButtonContentProps) {
  const {testID, type, text, subText, icon, iconPressed, align, disabled, bold = true} = button;
  if (button.showLoader) {
    return type === 'hyperLink' ? null : (
      <ActivityIndicator size="small" color={colors.spinner} style={styles.spinner} />
    );
  }

  const opacity = disabled ? DISABLED_OPACITY : button.mutedOpacity;
  const line = {numberOfLines: 1, colorFixed: colors.label, align};

  return (
    <View style={layoutOf(button)}>
      <ZolvaIcon
        testID={partId(testID, 'button-icon')}
        icon={icon && pressed ? (iconPressed ?? icon) : icon}
        customSize={type === 'showMore' ? 16 : button.iconSize || 16}
        customColor={colors.icon}
        mutedOpacity={opacity}
      />
      {type !== 'circle' && !!(text || subText) && (
        <View style={styles.labels}>
          <ZolvaText
            {...line}
            testID={partId(testID, 'button-text')}
            customSize={button.customFontSize || 14}
            fontWeightLight={false}
            fontFamily={button.fontFamily ?? (bold || pressed ? OrvaneSans.extraBold : OrvaneSans.regular)}
            upperCase={button.upperCase}
            underline={button.underLine}
            mutedOpacity={opacity}>
            {text}
          </ZolvaText>
          {!!subText && (
            <ZolvaText
              {...line}
              testID={partId(testID, 'button-sub-text')}
              customSize={10}
              mutedOpacity={disabled ? DISABLED_OPACITY : 0.7}>
              {subText}
            </ZolvaText>
          )}
        </View>
      )}
    </View>
  );
}

function layoutOf({type, iconAlignment}: ZolvaButtonProps) {
  if (type === 'icon' || type === 'showMore') return [styles.content, styles[type]];
  return [styles.content, iconAlignment === 'right' ? styles.iconLast : styles.iconFirst];
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', maxWidth: '100%'},
  iconFirst: {flexDirection: 'row', gap: 8},
  iconLast: {flexDirection: 'row-reverse', gap: 8},
  icon: {gap: 4},
  showMore: {gap: 8},
  labels: {flexShrink: 1, maxWidth: '100%'},
  // As high as the label, so that the button keeps its size while it waits.
  spinner: {height: 17},
});
