/*
 * Lists documents by month under a short introduction, with a toggle once there are more rows than
 * the collapsed list shows. The caller supplies the load, the texts and the test ids, so
 * statements, invoices and itemised bills share this one list. The query view receives the failed
 * and empty texts along with the function that draws the rows, and the loading overlay follows the
 * same load.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaShowMore} from '@/design-system/ZolvaShowMore';
import {ZolvaText} from '@/design-system/ZolvaText';
import {QueryView} from '@/shell/QueryView';
import {BillingNotice} from '../components/BillingNotice';
import {MUTED, Panel, SPACING} from '../components/layout';
import type {Load} from '../load';
import type {BillingDocument} from './billingDocument';

export type ListWords = {failed: string; empty: string; listId: string; toggleId: string; isIntroMuted?: boolean};

type DocumentListProps = ListWords & {load: Load<BillingDocument[]>; onOpen: (row: BillingDocument) => void};

const COLLAPSED_ROWS = 4;

/** The months for which there is a document. */
export function DocumentList({load, onOpen, failed, empty, listId, toggleId, isIntroMuted}: DocumentListProps) {
  // Kept per mounted list, so a parent that remounts it under a new key gets it collapsed again.
  const [isExpanded, setIsExpanded] = useState(false);
  useLoadingOverlay(load.isLoading);

  function draw(all: BillingDocument[]) {
    // Ten documents start as "Showing 4 of 10" and expand to "Showing 10 of 10". The toggle
    // depends on the full count, not on the visible rows, so it remains when expanded; with
    // exactly four documents there is none.
    const rows = isExpanded ? all : all.slice(0, COLLAPSED_ROWS);
    return (
      <Panel padding={false} gap={0}>
        <ZolvaListView
          testID={listId}
          items={rows}
          hasItemsDivider
          clearHitState
          onPress={({selectedItem}) => onOpen(selectedItem)}
        />
        {all.length > COLLAPSED_ROWS && (
          <>
            <ZolvaDivider thickness={2} cardContext />
            <View style={{padding: SPACING / 2}}>
              <ZolvaShowMore
                testID={toggleId}
                buttonType="showMore"
                upperCase
                customIcon={isExpanded ? 'Subtract' : ''}
                subText={`Showing ${rows.length} of ${all.length}`}
                onPress={setIsExpanded}
              />
            </View>
          </>
        )}
      </Panel>
    );
  }

  return (
    <>
      <ZolvaText customSize={isIntroMuted ? 14 : 16} mutedOpacity={isIntroMuted ? MUTED : 1}>
        View your general account transactions and outstanding totals for the month.
      </ZolvaText>
      <QueryView query={load} failed={{title: failed}} empty={<BillingNotice customIconSize={60} title={empty} />}>
        {draw}
      </QueryView>
    </>
  );
}
