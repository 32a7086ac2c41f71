import {View, type StyleProp, type ViewStyle} from 'react-native';
import {OrvaneSans, ZolvaConst} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {useIsDarkMode} from '../theme';
import {useIsSmallDevice} from '../theme/useIsSmallDevice';
import {AccentBar} from '../ZolvaText/AccentBar';
import {baseStyleOf, faceStyleOf, textPropsOf, transformOf, type TypographyProps} from '../ZolvaText/typography';

type ZolvaHeadingProps = TypographyProps & {
  paddingBottom?: boolean;
  /** Goes to the box around the text. */
  style?: StyleProp<ViewStyle>;
};

const SPACING = ZolvaConst.baseContainerSpacing;

export function ZolvaHeading(props: ZolvaHeadingProps) {
  const {fontFamily, paddingBottom = true, listItemStyle, style} = props;
  const isDarkMode = useIsDarkMode();
  const isSmallDevice = useIsSmallDevice();

  return (
    <View style={[{maxWidth: '100%'}, style]}>
      {listItemStyle && <AccentBar top={1} height={2 * SPACING} />}
      <Text
        role="heading"
        {...textPropsOf(props)}
        style={{
          ...baseStyleOf('heading', props, isDarkMode, isSmallDevice),
          ...faceStyleOf(fontFamily || OrvaneSans.extraBold, props.italic),
          textTransform: transformOf(props),
          paddingBottom: paddingBottom ? SPACING : 0,
          marginLeft: listItemStyle ? SPACING : 0,
        }}
      />
    </View>
  );
}
