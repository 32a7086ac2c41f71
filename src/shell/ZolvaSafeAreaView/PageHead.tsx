import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {OrvaneSans, ZolvaConst, type Align} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {BarButton, BAR_BUTTON_SIZE} from '../bars/BarButton';
import {ZolvaHeaderBar} from '../ZolvaHeaderBar';
import type {BodyProps, TopBarProps} from './types';

type PageHeadProps = TopBarProps & BodyProps & {navColor: string; gutter: ViewStyle};

const SPACING = ZolvaConst.baseContainerSpacing;
const TITLE_LINE = 26;

/** What stands above the body: the top bar of narrow windows, the sub-title and the header bar. */
export function PageHead(props: PageHeadProps) {
  const {showNav = true, safeAreaInset = true, scrollEnabled = true, pageSubTitle, navColor, gutter} = props;
  const isWide = useAppDimensions(state => state.appDimensions.showDrawer);
  const insets = useSafeInsets();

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
  if (!safeAreaInset) return {marginTop: compactHeader ? 32 : 24};
  return compactHeader ? {marginTop: 8} : {marginTop: 16, marginBottom: 24};
}

function TopBar({style, navColor, pageTitle, showNavCloseButton = true, ...props}: PageHeadProps & {style: ViewStyle}) {
  return (
    <View style={[styles.bar, style]}>
      {!!pageTitle && (
        <Text role="heading" numberOfLines={2} style={[styles.title, {color: navColor}]}>
          {pageTitle}
        </Text>
      )}
      {props.navStackCloseButton && (
        <NavButton
          icon={props.navStackCloseButtonIcon || 'ChevronLeft'}
          align="left"
          color={navColor}
          onPress={props.navStackCloseButtonPressed}
        />
      )}
      {showNavCloseButton && (
        <NavButton
          icon={props.customNavCloseButton || 'ChevronDown'}
          align={props.navStackCloseButton ? 'right' : (props.navCloseButtonAlign ?? 'left')}
          color={navColor}
          onPress={props.isEnableCustomNavCloseButtonPressed ? props.customNavCloseButtonPressed : goBackOrHome}
        />
      )}
    </View>
  );
}

type NavButtonProps = {icon: string; align: Align; color: string; onPress?: () => void};

function NavButton({icon, align, color, onPress}: NavButtonProps) {
  return (
    <BarButton
      label={icon === 'ChevronLeft' ? 'Back' : 'Close'}
      onPress={onPress}
      style={[styles.button, align === 'right' ? styles.right : styles.left]}>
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
