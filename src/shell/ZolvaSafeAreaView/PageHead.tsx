/*
 * Stacks what belongs above a page's content: in narrow windows a title with its back and close
 * buttons, then a sub-title and a `ZolvaHeaderBar` where asked for. Wide windows get their buttons
 * from `WideTopBar`, which borrows `NavButton` from here. The head normally takes up room above
 * the body, but floats over it when `safeAreaInset` is off.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {OrvaneSans, ZolvaConst} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {BarButton, BAR_BUTTON_SIZE} from '../bars/BarButton';
import {ZolvaHeaderBar} from '../ZolvaHeaderBar';
import {useBarControls, type BarControl} from './barControls';
import type {BodyProps, TopBarProps} from './types';

type PageHeadProps = TopBarProps & BodyProps & {navColor: string; gutter: ViewStyle};

const SPACING = ZolvaConst.baseContainerSpacing;
/**
 * Height of one title line. The buttons are centred on it, so they stay level with the first line
 * when the title wraps to a second. For a button of 48 the top would be (26 - 48) / 2 = -11.
 */
const TITLE_LINE = 26;

/** What stands above the body: the top bar of narrow windows, the sub-title and the header bar. */
export function PageHead(props: PageHeadProps) {
  const {showNav = true, safeAreaInset = true, scrollEnabled = true, pageSubTitle, navColor, gutter} = props;
  const isWide = useAppDimensions(state => state.appDimensions.showDrawer);
  const insets = useSafeInsets();

  // The head is drawn over the body, yet lets touches through where it has no content of its own.
  // The sub-title gets 12 above it on a still page, or when both `showNav` and `safeAreaInset`
  // hold; on other scrolling pages it gets 0.
  return (
    <View style={[styles.head, !safeAreaInset && [styles.floating, {top: isWide ? 0 : insets.top}]]}>
      {showNav && !isWide && <TopBar {...props} style={placeOf(props)} />}
      {!!pageSubTitle && (
        <View style={[gutter, {marginTop: scrollEnabled && !(showNav && safeAreaInset) ? 0 : 12}]}>
          <ZolvaHeading size="large" colorFixed={navColor} paddingBottom={false} style={styles.subTitle}>
            {pageSubTitle}
          </ZolvaHeading>
          {props.pageSubTitleDivider && (
            <View style={styles.divider}>
              <ZolvaDivider />
            </View>
          )}
        </View>
      )}
      {props.headerBar && (
        <View style={gutter}>
          <ZolvaHeaderBar {...props.headerBarContent} />
        </View>
      )}
    </View>
  );
}

function placeOf({safeAreaInset = true, compactHeader}: PageHeadProps): ViewStyle {
  // A floating bar needs no bottom margin, as it does not push the body down.
  if (!safeAreaInset) return {marginTop: compactHeader ? 32 : 24};
  return compactHeader ? {marginTop: 8} : {marginTop: 16, marginBottom: 24};
}

function TopBar({style, navColor, pageTitle, showNavCloseButton = true, ...props}: PageHeadProps & {style: ViewStyle}) {
  // A back button takes the left side and sends the close button to the right. Alone, the close
  // button stands on the left unless `navCloseButtonAlign` is 'right'. Hiding it with
  // `showNavCloseButton` leaves the back button in place.
  const {back, close} = useBarControls(props, 'ChevronDown');
  return (
    <View style={[styles.bar, style]}>
      {!!pageTitle && (
        <Text role="heading" numberOfLines={2} style={[styles.title, {color: navColor}]}>
          {pageTitle}
        </Text>
      )}
      {back && <NavButton control={back} color={navColor} style={[styles.button, styles.left]} />}
      {showNavCloseButton && (
        <NavButton
          control={close}
          color={navColor}
          style={[styles.button, back || props.navCloseButtonAlign === 'right' ? styles.right : styles.left]}
        />
      )}
    </View>
  );
}

type NavButtonProps = {control: BarControl; color: string; style?: StyleProp<ViewStyle>};

/**
 * The label goes to `BarButton` because the icon has no text. The `Close` icon is drawn slightly
 * smaller than the others, at 22 instead of 24.
 */
export function NavButton({control: {icon, label, onPress}, color, style}: NavButtonProps) {
  return (
    <BarButton label={label} onPress={onPress} style={style}>
      <ZolvaIcon icon={icon} customSize={icon === 'Close' ? 22 : 24} customColor={color} />
    </BarButton>
  );
}

const styles = StyleSheet.create({
  head: {zIndex: 1, pointerEvents: 'box-none'},
  floating: {position: 'absolute', left: 0, right: 0},
  bar: {minHeight: TITLE_LINE, pointerEvents: 'box-none'},
  title: {
    marginHorizontal: SPACING + 32,
    fontFamily: OrvaneSans.light,
    fontSize: 20,
    lineHeight: TITLE_LINE,
    textAlign: 'center',
  },
  button: {position: 'absolute', top: (TITLE_LINE - BAR_BUTTON_SIZE) / 2},
  left: {left: 4},
  right: {right: 4},
  subTitle: {paddingHorizontal: SPACING, paddingBottom: SPACING + 4},
  divider: {marginBottom: 12},
});
