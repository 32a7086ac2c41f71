/*
 * Shows the validities and renewals of the current choices as two lists in a sheet. A tap goes
 * straight to the owner, which sends back new choices, so a new validity can change the renewals
 * while the sheet is open.
 */
import {StyleSheet, View} from 'react-native';
import {parseIsPrepaid} from '@/core/format/balances';
import {lower} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {formatRenewal} from '@/features/buy';
import type {Choices} from './filters';

type FilterSheetProps = {
  /**
   * A group is drawn only when it has both a heading and at least one title, so a missing heading
   * hides its options.
   */
  headings: {validity?: string; renewal?: string};
  choices: Choices;
  /**
   * Gets the title in lower case, as it is drawn, so the receiver must compare without regard to
   * case.
   */
  onValidity: (validity: string) => void;
  onRenewal: (renewal: string) => void;
  onClose: () => void;
};

/** Choices take effect as they are tapped, so both links only close the sheet. */
export function FilterSheet({headings, choices, onValidity, onRenewal, onClose}: FilterSheetProps) {
  const {validities, validity = '', renewals, renewal = ''} = choices;
  // Customers who are not prepaid also see the note on when daily bundles expire.
  const isPrepaid = parseIsPrepaid(useDataContext().dashboardData.data?.kyc);

  return (
    <ZolvaBottomSheet
      open
      aria-label="Filter"
      dismissible={false}
      minHeightPercent={95}
      closeButtonTextPress={onClose}
      actionText="Apply"
      actionTextPress={onClose}>
      <View style={styles.groups}>
        {!!headings.validity && validities.length > 0 && (
          <>
            <Options
              heading={headings.validity}
              titles={validities.map(lower)}
              chosen={lower(validity)}
              onChoose={onValidity}
            />
            <ZolvaDivider cardContext />
          </>
        )}
        {!!headings.renewal && renewals.length > 0 && (
          <Options
            key={validity}
            heading={headings.renewal}
            titles={renewals}
            chosen={formatRenewal(renewal)}
            onChoose={onRenewal}
          />
        )}
        {!isPrepaid && <ZolvaText>Daily bundles expire at 23:59 (midnight) on the last day of validity</ZolvaText>}
      </View>
    </ZolvaBottomSheet>
  );
}

type OptionsProps = {heading: string; titles: string[]; chosen: string; onChoose: (title: string) => void};

/**
 * The chosen title is found by exact text, so both sides must be in the same form: lower case for
 * validities, `formatRenewal` for renewals. With "daily" and "monthly" listed, "monthly" gives 1;
 * a title that is not listed gives -1. The renewal list is keyed by validity, so another validity
 * mounts it afresh instead of reusing its state.
 */
function Options({heading, titles, chosen, onChoose}: OptionsProps) {
  return (
    <View role="radiogroup" aria-label={heading}>
      <ZolvaHeading customSize={24}>{heading}</ZolvaHeading>
      <ZolvaListView
        parentStyleCard
        parentStyleSwitch
        items={titles.map(title => ({title}))}
        selectedIndex={titles.indexOf(chosen)}
        onPress={({selectedItem}) => onChoose(selectedItem.title)}
      />
    </View>
  );
}

const styles = StyleSheet.create({groups: {gap: 24, paddingBottom: 16}});
