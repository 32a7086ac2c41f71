import {useLayoutEffect, useMemo, useState, type ReactElement, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ZdsAccordionList} from '@/component-package/ZdsAccordion/ZdsAccordionList';
import {ZdsRibbonScroller} from '@/component-package/ZdsRibbonScroller';
import type {CatalogueBearerGroup, CatalogueBundle} from '@/core/api/records/catalogue';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {bundleIdOf} from './cardContents';
import {ToggledCards} from './cards';
import {tabsOf, type Tab} from './tabs';

type Rows = {testID: string; renderComponent: (bundle: CatalogueBundle) => ReactElement};

type CatalogueViewProps = Rows & {
  group?: CatalogueBearerGroup;
  /** Stands above the ribbon while the chosen tab has nothing to show. */
  notice: ReactNode;
};

/** One bearer's bundles: a ribbon of sub-bearers over their validity groups. It scrolls by itself. */
export function CatalogueView({group, notice, ...rows}: CatalogueViewProps) {
  const tabs = useMemo(() => tabsOf(group), [group]);
  // A choice holds only for the tabs that it was made among: new content starts at the first.
  const [choice, setChoice] = useState({tabs, index: 0});
  const selectedIndex = choice.tabs === tabs ? choice.index : 0;
  const currentBundles = tabs[selectedIndex]?.sections ?? [];
  const [toggled] = useState(() => new WeakMap<CatalogueBundle, boolean>());
  const noteMovement = useNoteMovement();
  // Another tab or a renewed catalogue may put another bundle under the finger.
  useLayoutEffect(noteMovement, [noteMovement, tabs, selectedIndex]);

  return (
    <>
      {currentBundles.length === 0 && notice}
      {tabs.length > 0 && (
        <>
          <BuyTopNav tabs={tabs} selectedIndex={selectedIndex} onChange={index => setChoice({tabs, index})} />
          <ToggledCards value={toggled}>
            <BuyAccordion {...rows} sections={currentBundles} />
          </ToggledCards>
        </>
      )}
    </>
  );
}

type BuyTopNavProps = {tabs: Tab[]; selectedIndex: number; onChange: (index: number) => void};

function BuyTopNav({tabs, selectedIndex, onChange}: BuyTopNavProps) {
  const menuItems = tabs.map(({label}) => ({key: label, label}));
  return <ZdsRibbonScroller menuItems={menuItems} activeIndex={selectedIndex} onValueChange={onChange} />;
}

function BuyAccordion({sections, testID, renderComponent}: Rows & Pick<Tab, 'sections'>) {
  const {bottom} = useSafeInsets();
  return (
    <ZdsAccordionList
      testId={testID}
      sections={sections}
      allowMultiple
      initiallyOpenIds={['0']}
      rowKey={(bundle, index) => `${index}-${bundleIdOf(bundle)}`}
      renderRow={renderComponent}
      contentStyle={[styles.list, {paddingBottom: bottom + 32}]}
    />
  );
}

const styles = StyleSheet.create({list: {paddingHorizontal: 16}});
