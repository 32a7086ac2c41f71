/*
 * Lays out the inside of a sheet: a top block with custom content, icon, title and subtitle, then
 * the children. The same content goes into a scroll view or, without scrolling, into a plain view
 * that fills the room it gets.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {getIconByContentIcon} from '@/core/icons/contentIcons';
import {partId} from '@/core/helpers/testId';
import {dragHidesKeyboard} from '@/platform/keyboard/dragHidesKeyboard';
import {useIsDarkMode} from '../theme';
import {ZolvaHeading} from '../ZolvaHeading';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {SHEET_INSET} from './sheetLayout';
import type {ZolvaBottomSheetProps} from './types';

export function SheetBody({sheet, bottomPadding}: {sheet: ZolvaBottomSheetProps; bottomPadding: number}) {
  const {scrollEnabled = true, scrollViewBounce = true, paddingContent = true} = sheet;

  // When scrolling, the children fill a tall sheet but may also grow beyond it; otherwise they are
  // held to the height the top block leaves.
  const content = (
    <>
      <TopContent {...sheet} />
      <View style={[scrollEnabled ? styles.growing : styles.fixed, paddingContent && styles.sides]}>
        {sheet.children}
      </View>
    </>
  );

  if (!scrollEnabled) return <View style={[styles.fixed, {paddingBottom: bottomPadding}]}>{content}</View>;
  // With `handled`, a button in the sheet gets the first tap while the keyboard is open, instead
  // of that tap only closing it.
  return (
    <ScrollView
      bounces={scrollViewBounce}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dragHidesKeyboard}
      contentContainerStyle={[styles.growing, {paddingBottom: bottomPadding}]}>
      {content}
    </ScrollView>
  );
}

/**
 * Each part is optional, but the block keeps its 16 points of top padding when all are absent.
 */
function TopContent({
  testID,
  customTopContent,
  contentIcon,
  iconCustomLeftMargin = 8,
  title,
  subTitle,
}: ZolvaBottomSheetProps) {
  // Called without a `contentIcon` too, since the hook inside must run on every render; the result
  // is used only when there is one.
  const {iconName, iconColor} = getIconByContentIcon({contentIcon, isDarkMode: useIsDarkMode()});

  return (
    <View style={[styles.sides, styles.top]}>
      {!!customTopContent && <View style={styles.custom}>{customTopContent}</View>}
      {!!contentIcon && (
        <ZolvaIcon
          testID={partId(testID, 'contentIcon')}
          icon={iconName}
          customColor={iconColor}
          customSize={64}
          style={{marginLeft: iconCustomLeftMargin, marginBottom: 16}}
        />
      )}
      {!!title && (
        <ZolvaHeading testID={partId(testID, 'title')} customSize={24}>
          {title}
        </ZolvaHeading>
      )}
      {!!subTitle && (
        <View style={styles.subTitle}>
          <ZolvaText testID={partId(testID, 'subTitle')} customSize={16}>
            {subTitle}
          </ZolvaText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  growing: {flexGrow: 1},
  fixed: {flex: 1},
  sides: {marginHorizontal: SHEET_INSET},
  top: {paddingTop: 16},
  custom: {marginLeft: -8, marginBottom: 16},
  subTitle: {marginBottom: 8},
});
