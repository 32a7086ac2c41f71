/*
 * Shows a picture with optional initials and children, and makes it a button when there is an
 * `onPress`. pictureOf turns the source string into something to draw: an address is loaded, any
 * other string is looked up among the built-in images. A source that fails to load is remembered
 * in state, and the default avatar takes its place until the source changes.
 */
import {Image} from 'expo-image';
import {useState, type ReactNode} from 'react';
import {View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {OrvaneSans, type Align, type Color} from '@/design-tokens/enumerations';
import {findImage, imageAssets} from '@/design-tokens/images';
import {getThemeTextColor} from '@/design-tokens/themeColors';
import {Pressable} from '@/platform/pressable';
import {Text} from '@/platform/text';
import {useIsDarkMode} from '../theme';
import {ControlRow} from '../theme/ControlRow';
import {softShadow} from '../theme/shadows';
import {slopFor} from '../theme/touchTarget';

export type ZolvaAvatarProps = {
  testID?: string;
  /** An address, the key of a built-in picture, or "defaultAvatar", which also stands in for a picture that fails. */
  source?: string;
  /**
   * Width and height of the picture. It also sets the initials: 16 above a size of 32, otherwise
   * 13.
   */
  size?: number;
  circle?: boolean;
  /** The default picture in its variant for cards. */
  cardContext?: boolean;
  /** Initials, drawn after the picture. */
  text?: string;
  theme?: Color;
  align?: Align;
  /**
   * When false, the avatar takes no taps even with an `onPress`, and it loses its shadow.
   */
  pressable?: boolean;
  activeOpacity?: number;
  shadow?: boolean;
  /** Without it the avatar takes no taps. */
  onPress?: () => void;
  'aria-label'?: string;
  children?: ReactNode;
};

const DEFAULT_AVATAR = 'defaultAvatar';
/**
 * Tells an address from the key of a built-in picture. Only `blob:` has to stand at the start; the
 * other marks count anywhere in the string, so a key must not contain `http` or `.png`.
 */
const ADDRESS = /http|\.jpe?g|\.png|data:image|^blob:|(file|content):\/\//;

/**
 * `cardContext` matters for the default avatar alone. If findImage has nothing for a key, no
 * picture is drawn and only text and children remain.
 */
function pictureOf(source: string | undefined, isDarkMode: boolean, cardContext?: boolean) {
  if (source !== DEFAULT_AVATAR)
    return typeof source === 'string' && ADDRESS.test(source) ? {uri: source} : findImage(source);
  if (cardContext) return isDarkMode ? imageAssets.defaultAvatarCardDark : imageAssets.defaultAvatarCardLight;
  return isDarkMode ? imageAssets.defaultAvatarDark : imageAssets.defaultAvatar;
}

export function ZolvaAvatar(props: ZolvaAvatarProps) {
  const {
    testID,
    size = 24,
    circle = true,
    text,
    theme,
    pressable = true,
    shadow = true,
    activeOpacity = 0.2,
    onPress,
  } = props;
  const isDarkMode = useIsDarkMode();
  const [failedSource, setFailedSource] = useState<string>();
  // Setting state while rendering makes React render again at once, before the old failure reaches
  // the screen. If `a.png` failed and the source is now `b.png`, the mark is cleared and `b.png`
  // gets its own try. The comparison ends the loop: after clearing, the condition is false.
  if (failedSource !== undefined && failedSource !== props.source) setFailedSource(undefined);

  // If the default picture fails too, onError stores the same source again, which changes nothing
  // and so cannot loop.
  const source = failedSource ? DEFAULT_AVATAR : props.source;
  const picture = pictureOf(source, isDarkMode, props.cardContext);
  // Shared by the image and the view around it, so that the shadow follows the picture's outline.
  // A size of 24 gives a radius of 12, a full circle.
  const shape = {width: size, height: size, borderRadius: circle ? size / 2 : 8};
  // Tests the source after the swap, so a default avatar that stands in for a failed picture has
  // no shadow either.
  const hasShadow = pressable && shadow && source !== DEFAULT_AVATAR;

  const content = (
    <>
      {!!picture && (
        <View style={[shape, hasShadow && {boxShadow: [softShadow(`rgba(0, 0, 0, ${isDarkMode ? 0.16 : 0.08})`, 7)]}]}>
          <Image
            testID={partId(testID, 'image')}
            source={picture}
            // A file on the phone can change under the same address.
            cachePolicy={/^(file|content):/.test(String(source)) ? 'none' : 'disk'}
            accessibilityLabel=""
            onError={() => setFailedSource(props.source)}
            style={shape}
          />
        </View>
      )}
      {!!text && (
        <Text
          testID={partId(testID, 'text')}
          style={{
            fontFamily: OrvaneSans.bold,
            fontSize: size > 32 ? 16 : 13,
            color: getThemeTextColor({theme, offsetColor: true, isDarkMode}),
          }}>
          {text}
        </Text>
      )}
      {props.children}
    </>
  );

  if (!pressable) return <ControlRow align={props.align}>{content}</ControlRow>;
  return (
    <ControlRow align={props.align}>
      {onPress ? (
        <Pressable
          testID={partId(testID, 'pressable')}
          role="button"
          aria-label={props['aria-label'] ?? (text || 'Profile picture')}
          hitSlop={slopFor(size)}
          onPress={() => onPress()}
          style={({pressed}) => pressed && {opacity: activeOpacity}}>
          {content}
        </Pressable>
      ) : (
        <View>{content}</View>
      )}
    </ControlRow>
  );
}
