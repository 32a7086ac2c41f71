/*
 * Draws the top strip of wide windows: an icon and the title as one pressable row, with a divider
 * below. The row goes back where the page has a back control, and closes the page otherwise. A
 * separate close button is added just in the first case, so that closing is not offered twice.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {Pressable} from '@/platform/pressable';
import {useBarControls} from './barControls';
import {NavButton} from './PageHead';
import type {TopBarProps} from './types';

/**
 * `left` is the width to leave free for the side bar; `ClassicLayout` passes 0 when there is none.
 */
type WideTopBarProps = TopBarProps & {title?: string; color: string; left: number};

export function WideTopBar({title, color, left, showNavCloseButton = true, ...props}: WideTopBarProps) {
  const insets = useSafeInsets();
  const {back, close} = useBarControls(props, props.navStackCloseButton ? 'ChevronDown' : 'ChevronLeft');
  // Without a back control the row itself closes the page, and it stays even when
  // `showNavCloseButton` is false, which hides just the separate button.
  const {icon, label, onPress} = back ?? close;

  return (
    <View style={[styles.strip, {marginLeft: left, marginTop: insets.top}]}>
      <Pressable role="button" aria-label={label} hitSlop={20} style={styles.row} onPress={onPress}>
        <ZolvaIcon icon={icon} customSize={24} customColor={color} />
        <ZolvaText size="large" colorFixed={color} numberOfLines={1}>
          {title}
        </ZolvaText>
      </Pressable>
      {back && showNavCloseButton && <NavButton control={close} color={color} style={styles.close} />}
      <ZolvaDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {height: 65, paddingTop: 5},
  close: {position: 'absolute', top: 6, right: ZolvaConst.baseContainerSpacing},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: ZolvaConst.baseContainerSpacing,
    height: ZolvaConst.appBarHeighWeb,
    paddingHorizontal: 2 * ZolvaConst.baseContainerSpacing,
  },
});
