import {StyleSheet, View} from 'react-native';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useDataShareLandingLogic, type DataShareNumberItem} from '../logic/landing';
import {balanceRenderer, InfoLink, PageWithTerms, SPACING, WHICH_NUMBER} from './parts';

const GLOW_RADIUS = 120;

type LandingProps = {
  linkedNumbers: readonly DataShareNumberItem[];
  /** What the information sheet says. */
  paragraphs: readonly string[];
  onPick: (item: DataShareNumberItem) => void;
};

/** The body of a landing: the user's numbers, each with what it can share. */
export function DataShareLandingScreenContent({linkedNumbers, paragraphs, onPick}: LandingProps) {
  const logic = useDataShareLandingLogic(onPick);
  const items = linkedNumbers.map(item => ({...item, ...balanceRenderer(item.shareableBundle)}));

  return (
    <>
      {/* Outside the scrolling body, whose edge would cut it. */}
      <View style={styles.glow}>
        <ZolvaGlow distance={GLOW_RADIUS} />
      </View>
      <PageWithTerms>
        <View style={styles.top}>
          <ZolvaIcon icon="Data" customSize={48} align="center" />
          <ZolvaHeading customSize={24} align="center" paddingBottom={false}>
            {WHICH_NUMBER}
          </ZolvaHeading>
          <InfoLink text="Learn more about DataShare" onPress={logic.handleShowInfo} />
        </View>
        <ZolvaListView
          items={items}
          hasItemsDivider
          actionIcons={false}
          selectedIndex={logic.selectedIndex}
          onPress={logic.handleListItemPress}
        />
      </PageWithTerms>
      <ZolvaBottomSheet
        open={logic.showInfo}
        onDismiss={logic.handleDismissInfo}
        scrollEnabled={false}
        title="Share your data with up to 5 numbers.">
        <View style={styles.paragraphs}>
          {paragraphs.map(paragraph => (
            <ZolvaText key={paragraph} customSize={16}>
              {paragraph}
            </ZolvaText>
          ))}
        </View>
      </ZolvaBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  glow: {position: 'absolute', left: 0, right: 0, top: -SPACING, height: 2 * GLOW_RADIUS, pointerEvents: 'none'},
  top: {gap: 8, paddingTop: SPACING},
  paragraphs: {gap: SPACING},
});
