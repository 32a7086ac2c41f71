import {useState} from 'react';
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {AboveKeyboard} from '@/platform/keyboard/AboveKeyboard';
import {partId} from '@/core/helpers/testId';
import {newTurn, TurnContext} from '@/core/interaction/usePressDelay';
import {Layer, TopLayer} from '@/core/layout/Layer';
import {sheetColumn} from '@/core/layout/sheetColumn';
import {useGoBack, useIsStillShown} from '@/core/navigation/useGoBack';
import {getGradients} from '@/design-tokens/gradients';
import {useBackKey} from '@/platform/backKey';
import {AppLoadingScreen} from '../AppLoadingScreen';
import {useIsDarkMode} from '../theme';
import {GradientFill} from '../theme/GradientFill';
import {softShadow} from '../theme/shadows';
import {useSafeInsets} from '../theme/useSafeInsets';
import {ZolvaBlurView} from '../ZolvaBlurView';
import {ZolvaLoadingIndicator} from '../ZolvaLoadingIndicator';
import {SheetAlert} from './SheetAlert';
import {SheetBody} from './SheetBody';
import {SheetFooter} from './SheetFooter';
import {footerBaseOf, hasFooter, SHEET_INSET, sheetHeightsOf} from './sheetLayout';
import {SheetTopRow} from './SheetTopRow';
import type {SheetName, ZolvaBottomSheetProps} from './types';
import {useSheetClosing} from './useSheetClosing';

export type {ZolvaBottomSheetProps};

/** A modal panel over the lower part of the screen. Its content exists only while it shows. */
export function ZolvaBottomSheet(props: ZolvaBottomSheetProps & SheetName) {
  const {isShown, close} = useSheetClosing(props);
  return isShown ? <OpenSheet sheet={props} close={close} /> : null;
}

const LOWEST_KEYBOARD = 120;

function OpenSheet({sheet, close}: {sheet: ZolvaBottomSheetProps; close: (delay?: number) => void}) {
  const {loadingIndicator, loadingIndicatorFullScreen, dismissible = true, bottomSpace = true} = sheet;
  const isDarkMode = useIsDarkMode();
  const insets = useSafeInsets();
  const {height: windowHeight} = useWindowDimensions();
  const [measuredRoom, setRoom] = useState<number>();
  const [turn] = useState(newTurn);

  const isStillShown = useIsStillShown();
  const goBack = useGoBack();
  // A sheet that waits for an answer may have no way out of its own, so the key leaves its screen.
  const takeBackKey = () => (loadingIndicator && !dismissible ? goBack() : close());

  // A covered screen keeps its open sheet, which must leave the key to the screen that is shown.
  useBackKey(() => {
    if (!isStillShown()) return false;
    takeBackKey();
    return true;
  });

  const isCovered = loadingIndicator && loadingIndicatorFullScreen;
  const room = measuredRoom ?? windowHeight;
  const heights = sheetHeightsOf(sheet, windowHeight, room);
  const isKeyboardUp = windowHeight - room > LOWEST_KEYBOARD;
  const underStatusBar = Math.max(0, insets.top - (room - heights.maxHeight));
  const bareBottom = (isKeyboardUp ? 0 : insets.bottom) + (bottomSpace ? 16 : 0);
  const Window = sheet.staysOnTop ? TopLayer : Layer;

  return (
    <Window label={sheet['aria-label'] || sheet.title} onRequestClose={takeBackKey}>
      <ZolvaBlurView />
      <AboveKeyboard style={styles.fill}>
        <View style={styles.room} onLayout={event => setRoom(event.nativeEvent.layout.height)}>
          <Pressable
            testID={partId(sheet.testID, 'backdrop')}
            accessible={false}
            tabIndex={-1}
            onPress={() => close()}
            style={styles.backdrop}
          />
          {/* A view of its own on Android too, or a tap between its controls would reach the backdrop. */}
          <View testID={sheet.testID} collapsable={false} style={[sheetColumn, heights, {paddingTop: underStatusBar}]}>
            <GradientFill
              colors={getGradients({gradient: isDarkMode ? 'darkmodecard100' : 'lightmodecard100'})}
              style={styles.ground}
            />
            <View style={[styles.column, isCovered && styles.hidden]}>
              <TurnContext value={turn}>
                <SheetTopRow sheet={sheet} close={close} />
              </TurnContext>
              <SheetBody sheet={sheet} bottomPadding={hasFooter(sheet) ? 0 : bareBottom} />
              {hasFooter(sheet) && (
                <TurnContext value={turn}>
                  <SheetFooter sheet={sheet} base={footerBaseOf(sheet, insets.bottom, isKeyboardUp)} close={close} />
                </TurnContext>
              )}
              {sheet.alert && <SheetAlert alert={sheet.alert} />}
              {loadingIndicator && !isCovered && (
                <View style={styles.loader}>
                  <ZolvaLoadingIndicator />
                </View>
              )}
            </View>
            {isCovered && <AppLoadingScreen bgColor="transparent" />}
          </View>
        </View>
      </AboveKeyboard>
    </Window>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  room: {flex: 1, justifyContent: 'flex-end'},
  // The browser gives the first focus to the backdrop, which is no control to draw a ring around.
  backdrop: {...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0},
  ground: {borderTopLeftRadius: 24, borderTopRightRadius: 24, boxShadow: [softShadow('rgba(0, 0, 0, 0.12)', 20)]},
  column: {flexGrow: 1, flexShrink: 1, paddingTop: SHEET_INSET},
  hidden: {opacity: 0},
  loader: {position: 'absolute', left: 16, top: 0, width: 64, pointerEvents: 'none'},
});
