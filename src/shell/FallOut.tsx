import {StyleSheet, View} from 'react-native';
import {ZdsText} from '@/component-package/ZdsText';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {useInfoBlue} from '@/design-system/theme/useInfoBlue';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';

type FallOutProps = {refetch: () => unknown; customHeading?: string};

/** The inline notice of a load that failed. */
export function FallOut({refetch, customHeading = "Page couldn't load"}: FallOutProps) {
  const blue = useInfoBlue();
  return (
    <View role="alert" style={styles.notice}>
      <ZolvaIcon icon="Info" customSize={19} customColor={blue} />
      <View style={styles.texts}>
        <ZdsText size="BodyBold">{customHeading}</ZdsText>
        <ZdsText size="MicroLight">Please refresh the page or try again later.</ZdsText>
        <DimmingPressable role="button" aria-label="Try again" onPress={() => refetch()} style={styles.retry}>
          <ZdsText size="BodyBold" style={styles.link}>
            Try again
          </ZdsText>
        </DimmingPressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 16},
  texts: {flexShrink: 1, alignItems: 'flex-start', gap: 4},
  retry: {minHeight: 48, justifyContent: 'center'},
  link: {textDecorationLine: 'underline'},
});
