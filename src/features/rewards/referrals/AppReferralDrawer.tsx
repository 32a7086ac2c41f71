/*
 * Shows the user's referrals in a drawer, with a button to refer a friend and a foldable
 * explanation below. The content reports its height after layout, and the drawer's height follows
 * from that within limits taken from the window. Past the upper limit the whole content scrolls.
 * The list of referrals gets a limit of its own, derived from the room that the parent leaves
 * below its headline.
 */
import {useState} from 'react';
import {ActivityIndicator, ScrollView, StyleSheet, View} from 'react-native';
import {ZdsAccordion} from '@/component-package/ZdsAccordion';
import {ZdsDrawer} from '@/component-package/ZdsDrawer';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsStaticDrawer} from '@/component-package/ZdsStaticDrawer';
import {ZdsText} from '@/component-package/ZdsText';
import {appInsets} from '@/core/config/holders';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {ofMode} from '@/design-tokens/modes';
import {Pressable} from '@/platform/pressable';
import {QueryView} from '@/shell/QueryView';
import {ReferralStatusList, ROW_HEIGHT} from './ReferralStatusList';
import type {useFetchAppReferals} from './useFetchAppReferals';

const DRAWER_GROUNDS = {light: 'rgba(230, 234, 235, 0.72)', dark: 'rgba(0, 0, 0, 0.64)'};

/** What the drawer keeps free above and below its content, and the 12 that it takes off any height asked for. */
const DRAWER_PADDING = 80 + 12;

/** The height of the drawer without its list while "Learn more" is closed. */
const HEIGHT_AROUND_LIST = 285;

type DrawerProps = {
  open: boolean;
  /** The height below the headline. The list scrolls rather than cover that; only "Learn more" may. */
  room: number;
  /**
   * The type follows the hook that supplies the query, so a change there shows up here when
   * compiling.
   */
  referrals: ReturnType<typeof useFetchAppReferals>['appreferals'];
  isBusy: boolean;
  onRefer: () => void;
};

/** Grows with its content up to most of the window, and scrolls from there on. */
export function AppReferralDrawer({open, room, referrals, isBusy, onRefer}: DrawerProps) {
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const isDarkMode = useIsDarkMode();
  // Zero until the first layout has been measured, so the drawer opens at its minimum height and
  // grows from there.
  const [contentHeight, setContentHeight] = useState(0);

  // Without data the total is 0, which gives the lower minimum height and no list.
  const total = referrals.data?.total ?? 0;
  // In a window of 800 with a bottom inset of 34, the minimum is 240 + 34 = 274 with referrals and
  // 216 + 34 = 250 without.
  const minHeight = windowHeight * (total > 0 ? 0.3 : 0.27) + (appInsets.value?.bottom ?? 0);
  const maxHeight = 0.84 * windowHeight;
  // For a window of 800 the limit is 672. Content of 400 asks for 492 and gets it; content of 600
  // asks for 692, so the drawer stops at 672 and scrolls. The comparison below uses the height
  // asked for, as the capped one could never exceed the limit.
  const wanted = Math.max(minHeight, contentHeight + DRAWER_PADDING);
  const scrolls = wanted > maxHeight;
  // A room of 700 leaves 415 for the list. A room below 285 makes this negative, and then no list
  // with rows counts as fitting.
  const listRoom = room - HEIGHT_AROUND_LIST;

  // The handle bar appears only if there is more to show than the minimum height. Dragging is
  // allowed for at most 3 referrals, and only while neither the content nor the list needs to
  // scroll, so that a drag and a scroll do not compete for the same gesture.
  return (
    <ZdsDrawer
      open={open}
      modalMode={false}
      fullWidth
      backgroundColor={ofMode(DRAWER_GROUNDS, isDarkMode)}
      drawerBlurAmount={30}
      height={Math.min(wanted, maxHeight)}
      minHeight={minHeight}
      maxHeight={maxHeight}
      showHandleBar={wanted > minHeight}
      draggable={total < 4 && !scrolls && total * ROW_HEIGHT <= listRoom}>
      <ScrollView scrollEnabled={scrolls} onContentSizeChange={(_, height) => setContentHeight(height)}>
        <QueryView query={referrals} waiting={false}>
          {({rows}) =>
            total > 0 && (
              <View style={styles.list}>
                <ZdsText size="MicroBold" style={styles.large}>
                  Referral status.
                </ZdsText>
                <ReferralStatusList data={rows} isDarkMode={isDarkMode} room={listRoom} />
              </View>
            )
          }
        </QueryView>
        <ZdsStaticDrawer
          style={styles.inFlow}
          header={<ReferControl isBusy={isBusy} color={inkOf(isDarkMode)} onPress={onRefer} />}
          content={<ZdsAccordion items={[LEARN_MORE]} />}
        />
      </ScrollView>
    </ZdsDrawer>
  );
}

/**
 * The spinner takes the place of the icon inside a ring of fixed size, so being busy does not
 * change the measured height and the drawer does not jump. Presses are disabled meanwhile.
 */
function ReferControl({isBusy, color, onPress}: {isBusy: boolean; color: string; onPress: () => void}) {
  return (
    <Pressable
      role="button"
      aria-label="Refer a friend"
      aria-busy={isBusy}
      disabled={isBusy}
      style={styles.refer}
      onPress={onPress}>
      <View style={[styles.ring, {borderColor: color}]}>
        {isBusy ? <ActivityIndicator color={color} /> : <ZdsIcon name="add" size={24} />}
      </View>
      <ZdsText size="MicroSRegular">REFER A FRIEND</ZdsText>
    </Pressable>
  );
}

/**
 * The texts also serve as React keys below, so no two may be equal.
 */
const STEPS = [
  'Add the contacts you want to refer.',
  'They’ll need to download the\nOrvane App and register.',
  'They’ll get 1 GB when they log in.',
];

/**
 * Created once when the module loads, so the accordion gets the same item on each render.
 * HowItWorks may stand further down because function declarations are hoisted.
 */
const LEARN_MORE = {
  title: <ZdsText size="BodyBold">Learn more</ZdsText>,
  'aria-label': 'Learn more',
  content: <HowItWorks />,
};

function HowItWorks() {
  // A plain function rather than a component, called for the bullets as well as the texts so that
  // both share one style.
  const line = (text: string) => (
    <ZdsText size="MicroLight" style={styles.line}>
      {text}
    </ZdsText>
  );
  return (
    <View style={styles.lines}>
      <ZdsText size="HeadingS" style={styles.large}>
        This is how it works:
      </ZdsText>
      {STEPS.map(step => (
        <View key={step} style={styles.bullet}>
          {line('•')}
          {line(step)}
        </View>
      ))}
      {line('Go on and make someone’s day.')}
      {line('T&C apply')}
    </View>
  );
}

/**
 * The ring is a circle because its radius of 29 is half of its side of 58; change them together.
 */
const styles = StyleSheet.create({
  list: {paddingHorizontal: 32, paddingBottom: 4},
  large: {fontSize: 20},
  inFlow: {position: 'relative', paddingBottom: 0},
  refer: {alignItems: 'center', gap: 8, paddingTop: 12},
  ring: {width: 58, height: 58, alignItems: 'center', justifyContent: 'center', borderRadius: 29, borderWidth: 1},
  lines: {gap: 10, paddingBottom: 16},
  bullet: {flexDirection: 'row', gap: 8},
  line: {fontSize: 16},
});
