import {useMemo, useState, type ComponentType, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ZdsAccordionList} from '@/component-package/ZdsAccordion/ZdsAccordionList';
import {ZdsRibbonScroller} from '@/component-package/ZdsRibbonScroller';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {bundleIdOf} from './cardContents';
import type {BundleCardProps} from './cards';
import {tabsOf} from './tabs';

type BundleBrowserProps = {
  group?: CatalogueBearerGroup;
  testID: string;
  Card: ComponentType<BundleCardProps>;
  onPress: BundleCardProps['onPress'];
  /** Stands above the ribbon while the chosen tab has nothing to show. */
  notice: ReactNode;
};

export const BUNDLES_NOT_LOADED = "Bundles couldn't load";

/** One bearer's bundles: a ribbon of sub-bearers over their validity groups. It scrolls by itself. */
export function BundleBrowser({group, testID, Card, onPress, notice}: BundleBrowserProps) {
  const {bottom} = useSafeInsets();
  const tabs = useMemo(() => tabsOf(group), [group]);
  // A choice holds only for the tabs that it was made among: new content starts at the first.
  const [choice, setChoice] = useState({tabs, index: 0});
  const activeIndex = choice.tabs === tabs ? choice.index : 0;
  const sections = tabs[activeIndex]?.sections ?? [];

  return (
    <>
      {sections.length === 0 && notice}
      {tabs.length > 0 && (
        <>
          <ZdsRibbonScroller
            menuItems={tabs.map(({label}) => ({key: label, label}))}
            activeIndex={activeIndex}
            onValueChange={index => setChoice({tabs, index})}
          />
          <ZdsAccordionList
            testId={testID}
            sections={sections}
            allowMultiple
            initiallyOpenIds={['0']}
            rowKey={(bundle, index) => `${index}-${bundleIdOf(bundle)}`}
            renderRow={bundle => <Card bundle={bundle} onPress={onPress} />}
            contentStyle={[styles.list, {paddingBottom: bottom + 32}]}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({list: {paddingHorizontal: 16}});
