/*
 * Draws an alert on a gradient, or as a plain row under a divider for `noCard`. The colours come
 * from getNeumorphicColors; title and description are built once and then arranged by composition.
 * `horizontal` shows just these two, the description first, while the other compositions set the
 * icon beside a column of title, description and body.
 */
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {getThemeTextColor} from '@/design-tokens/themeColors';
import {useIsDarkMode} from '../theme';
import {GradientFill} from '../theme/GradientFill';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaSpacer} from '../ZolvaSpacer';
import {ZolvaText} from '../ZolvaText';
import {getNeumorphicColors} from './alertLook';
import type {ZolvaAlertProps} from './types';

export function GradientAlert(props: ZolvaAlertProps) {
  const {theme, composition, color = 'yellow', size = 'small', padding = true, description, body} = props;
  const isDarkMode = useIsDarkMode();

  // The composition goes in as well, because `noCard` has no gradient behind its text and needs
  // other inks.
  const colors = getNeumorphicColors(isDarkMode, color, composition);
  // `small` gives an icon of 24 and a title of 14, anything else 40 and 20. A custom title size of
  // 0 counts as unset.
  const [iconSize, titleSize] = size === 'small' ? [24, 14] : [40, 20];

  const titleLine = (
    <ZolvaText customSize={props.customTitleSize || titleSize} bold={props.boldTitle} colorFixed={colors.title}>
      {props.title}
    </ZolvaText>
  );
  const descriptionLine = (
    <ZolvaText customSize={props.customBodySize} colorFixed={colors.description}>
      {description}
    </ZolvaText>
  );

  // In `horizontal` the description's view is drawn even without a text, since its flex is what
  // keeps the title at the right edge.
  const content =
    composition === 'horizontal' ? (
      <>
        <View style={styles.texts}>{descriptionLine}</View>
        {titleLine}
      </>
    ) : (
      <>
        <View style={{width: iconSize}}>
          <ZolvaIcon
            testID={partId(props.testID, 'icon')}
            icon={props.icon}
            customSize={iconSize}
            customColor={colors.icon ?? getThemeTextColor({theme, offsetColor: true, isDarkMode})}
          />
        </View>
        <View style={styles.texts}>
          {titleLine}
          {!!description && descriptionLine}
          {!!body && (
            <ZolvaText customSize={12} bold colorFixed={colors.subTitle}>
              {body}
            </ZolvaText>
          )}
        </View>
      </>
    );

  if (composition === 'noCard') {
    return (
      <>
        <ZolvaDivider />
        <ZolvaSpacer />
        <View style={styles.row}>{content}</View>
      </>
    );
  }
  // The fill comes before the content, which is therefore painted over it. It rounds its own
  // corners, as the row has no radius.
  return (
    <View style={[styles.row, padding && styles.padded]}>
      <GradientFill colors={colors.gradient} angle={155} style={styles.corners} />
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row', gap: 8},
  padded: {padding: 16},
  corners: {borderRadius: 8},
  texts: {flex: 1, justifyContent: 'center', gap: 2},
});
