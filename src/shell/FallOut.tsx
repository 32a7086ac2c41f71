/*
 * Draws an icon beside a heading, a text and an underlined retry button, and marks the whole as an
 * alert. A press calls `refetch`, and its result is not looked at. The caller reports progress
 * through `isFetching`, which dims and disables the button, so a second press cannot start another
 * load meanwhile.
 */
import {StyleSheet, View} from 'react-native';
import {ZdsText} from '@/component-package/ZdsText';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {useInfoBlue} from '@/design-system/theme/useInfoBlue';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';

type FallOutProps = {
  /**
   * Called without arguments, so the press event does not reach it.
   */
  refetch: () => unknown;
  /**
   * Left undefined it becomes the default text, which lets `QueryView` pass on `failed?.title`
   * unchecked. An empty string is kept as it is.
   */
  customHeading?: string;
  body?: string;
  button?: string;
  icon?: 'Info' | 'Fault';
  /** A retry is under way, while the notice stays up over older data. */
  isFetching?: boolean;
};

/** Stands in for a part of a page that could not be loaded, and loads it again. */
export function FallOut({
  refetch,
  customHeading = "Page couldn't load",
  body = 'Please refresh the page or try again later.',
  button = 'Try again',
  icon = 'Info',
  isFetching = false,
}: FallOutProps) {
  const blue = useInfoBlue();
  return (
    <View role="alert" style={styles.notice}>
      <ZolvaIcon icon={icon} customSize={19} customColor={blue} />
      <View style={styles.texts}>
        <ZdsText size="BodyBold">{customHeading}</ZdsText>
        <ZdsText size="MicroLight">{body}</ZdsText>
        <DimmingPressable
          role="button"
          aria-label={button}
          aria-busy={isFetching}
          disabled={isFetching}
          onPress={() => refetch()}
          style={[styles.retry, isFetching && styles.busy]}>
          <ZdsText size="BodyBold" style={styles.link}>
            {button}
          </ZdsText>
        </DimmingPressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 16},
  texts: {flex: 1, gap: 4},
  retry: {alignSelf: 'flex-start', minHeight: 48, justifyContent: 'center'},
  busy: {opacity: 0.45},
  link: {textDecorationLine: 'underline'},
});
