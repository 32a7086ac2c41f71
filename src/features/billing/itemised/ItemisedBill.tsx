/*
 * Shows one month's itemised bill in two views: the usage lines, and the ways to receive the
 * document. The PDF query runs here, above both views, so the fetch starts as soon as the sheet
 * opens and carries on when the user switches. Its data and error are then handed to the document
 * actions.
 */
import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {SHEET_SIDES, SPACING} from '../components/layout';
import type {BillingDocument} from '../documents/billingDocument';
import {DocumentActions} from '../documents/DocumentActions';
import {useDocumentOptions} from '../documents/queries';
import {ItemsList} from './ItemsList';
import type {BilledNumber} from './queries';

type ItemisedBillProps = {selectedBill: BillingDocument; number: BilledNumber};

/** The sheet of one month: its usage lines, and behind its row the ways to receive the document. */
export function ItemisedBill({selectedBill, number}: ItemisedBillProps) {
  // Keeping this query mounted matters because its cache time is 0: once nothing observed it, the
  // fetched PDF would be dropped.
  const {data, isError} = useQuery(useDocumentOptions(selectedBill.reference));
  // Nothing here sets the mode back to the list, so the usage lines return only with a new mount.
  const [mode, setMode] = useState<'List' | 'View'>('List');

  if (mode === 'View') {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[SHEET_SIDES, {flexGrow: 1}]}>
        <DocumentActions transaction={selectedBill} downloadContent={data} hasFailed={isError} />
      </ScrollView>
    );
  }
  // The month is repeated as a single row, with its own icon removed and the arrow replaced on a
  // copy; tapping it switches to the document view.
  return (
    <ItemsList selectedBill={selectedBill} number={number}>
      <View style={{alignItems: 'flex-start', gap: SPACING / 2}}>
        <ZolvaIcon icon="Bill" customSize={32} />
        <ZolvaHeading customSize={24} paddingBottom={false}>
          Your itemised bill.
        </ZolvaHeading>
      </View>
      <ZolvaListView
        items={[{...selectedBill, itemIcon: undefined, actionIcon: 'Enter'}]}
        parentStyleCard
        onPress={() => setMode('View')}
      />
      <ZolvaDivider cardContext />
    </ItemsList>
  );
}
