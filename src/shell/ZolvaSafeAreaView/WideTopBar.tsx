import {StyleSheet, View} from 'react-native';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {Pressable} from '@/platform/pressable';

type WideTopBarProps = {icon?: string; title?: string; color: string; left: number};

export function WideTopBar({icon, title, color, left}: WideTopBarProps) {
  const insets = useSafeInsets();

  return (
    <View style={[styles.strip, {marginLeft: left, marginTop: insets.top}]}>
      <Pressable role="button" aria-label="Back" hitSlop={20} style={styles.row} onPress={goBackOrHome}>
        <ZolvaIcon icon={icon || 'ChevronLeft'} customSize={24} customColor={color} />
        <ZolvaText size="large" colorFixed={color} numberOfLines={1}>
          {title}
        </ZolvaText>
      </Pressable>
      <ZolvaDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {height: 65, paddingTop: 5},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: ZolvaConst.baseContainerSpacing,
    height: ZolvaConst.appBarHeighWeb,
    paddingHorizontal: 2 * ZolvaConst.baseContainerSpacing,
  },
});
