import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {Ends, SPACING} from '../components/layout';
import type {AccountFilterItem} from './useBillingAccount';

type AccountRowProps = {accounts: AccountFilterItem[]; sheetTitle: string};

/**
 * Names the account shown, which is the first. Its sheet lists the others to read: the service does not say which details
 * or documents are theirs.
 */
export function AccountRow({accounts, sheetTitle}: AccountRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const shown = accounts[0]?.title;
  const items = accounts.map(({title, numbers}) => ({
    title,
    subTitleContent: numbers.map((number, index) => (
      <View key={index} style={styles.number}>
        <ZolvaText bold customSize={16}>
          {number}
        </ZolvaText>
      </View>
    )),
  }));

  return (
    <>
      <Ends
        left={<ZolvaText customSize={16}>Account</ZolvaText>}
        right={
          <ZolvaButton
            testID="billing-details-acounts-dropdown"
            text={shown}
            aria-label={shown || 'Accounts'}
            icon="Refresh"
            iconAlignment="right"
            align="right"
            theme="gradientStyleBody"
            colorTheme="button"
            compact
            neumorphic
            disabled={accounts.length === 0}
            onPress={() => setIsOpen(true)}
          />
        }
      />
      <ZolvaBottomSheet
        testID="billing-details-bottom-sheet-accounts"
        aria-label={sheetTitle}
        open={isOpen}
        setOpen={setIsOpen}
        minHeightPercent={70}
        closeButtonText="Close">
        <ZolvaHeading customSize={26}>{sheetTitle}</ZolvaHeading>
        <ZolvaListView testID="billing-details-filter-list" items={items} hasItemsDivider hitState={false} />
      </ZolvaBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({number: {marginTop: SPACING / 2}});
