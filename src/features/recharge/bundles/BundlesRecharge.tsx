/*
 * Lets the user narrow a bearer's bundles by validity, renewal and chip, and passes the bundle on
 * display to a purchase or to a favourite. The choices are held here, `narrow` derives the bundles
 * and chips from them, and the slider, chips and filter sheet draw the result. For advances the
 * chips switch between bundle types instead, which replaces both the item and its choices.
 */
import {useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {lower} from '@/core/format/values';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {formatRenewal, saveCatalogueItem, type FormattedBundle} from '@/features/buy';
import {InfoAlert} from '../components/InfoAlert';
import type {RechargeBearerItem} from './bearerItems';
import {BundleSlider, FAVOURITE_BUTTON} from './BundleSlider';
import {chipButtonOf, ChipRow} from './ChipRow';
import {FilterSheet} from './FilterSheet';
import {firstChoicesOf, headingsOf, narrow, withValidity, type ChosenChip} from './filters';

/** Runs a save, which tells whether it worked, and goes on from there. */
export type OnFavourite = (save: () => Promise<boolean>) => void;

export type BundlesRechargeProps = {
  rechargeWorldItems: RechargeBearerItem[];
  bundle: RechargeBearerItem;
  /** In lower case; "kreda" for advances. */
  bearerType: string;
  /**
   * `rechargeType` carries the chosen renewal and is undefined when there is none.
   */
  onBuy: (selectedBundle: FormattedBundle, rechargeType?: string) => void;
  /** Given when a favourite is being chosen: then nothing is bought. */
  onFavourite?: OnFavourite;
};

const BUY_BUTTON = {text: 'Buy now', testID: 'recharge-item-buy-now'};

const NO_BUNDLES = {
  title: 'It looks like no bundles available for the validity.',
  body: 'Try again later or recharge with other types of bundles.',
};
const NO_ADVANCES = {
  title: 'There are no Kreda bundles at this time. ',
  body: 'Select a different validity to view available bundles.',
};
const NO_OFFERS = {title: 'No special offers at the moment.', body: 'Check back again later.'};

/** Narrows one bearer's bundles, and buys or saves the one that the slider shows. */
export function BundlesRecharge(props: BundlesRechargeProps) {
  const {rechargeWorldItems: items, bundle: bearer, bearerType, onBuy, onFavourite} = props;
  const isAdvance = bearerType === 'kreda';
  // Only an advance bearer with filter groups opens the way to the other items; otherwise the list
  // is empty and `bearer` itself is used.
  const advances = isAdvance && bearer.filtersV2.length > 0 ? items : [];
  const [advanceType, setAdvanceType] = useState(advances[0]?.bundleType);
  // Falls back to `bearer` when no advance has the chosen type, for instance after the items were
  // replaced.
  const item = advances.find(({bundleType}) => bundleType === advanceType) ?? bearer;
  // The initialiser runs only on mount, so code that switches `item` must set the choices too, as
  // the advance chips do.
  const [choices, setChoices] = useState(() => firstChoicesOf(item));
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  // Memoised for more than speed: the slider forgets its position when it gets a new array, so the
  // same choices must yield the same one.
  const {bundles, chips} = useMemo(() => narrow(item, choices, bearerType), [item, choices, bearerType]);

  const {validity, renewal} = choices;
  const hasFilterButton = isAdvance ? choices.validities.length > 0 : item.hasFilters && item.filtersV2.length > 0;
  // Parts that are missing are dropped before joining, so a validity without a renewal leaves no
  // stray separator.
  const filterText = [lower(validity), !isAdvance && renewal && formatRenewal(renewal)].filter(Boolean).join(' | ');

  const chooseChip = (chip: ChosenChip) => setChoices(last => ({...last, chip}));
  // The sheet sends the title in lower case, which `withValidity` matches regardless of case. It
  // also picks the first renewal of the new validity and turns the chip back to "all".
  const handleDurationFilter = (title: string) => setChoices(last => withValidity(last, item, title));
  // The chips on offer depend on the renewal, so the chip goes back to "all" rather than staying
  // on one that may have nothing left.
  const handleRenewalFilter = (title: string) => setChoices(last => ({...last, renewal: title, chip: 'all'}));

  // Several items may share a bundle type. Only the first gets a chip, which is also the one that
  // `find` returns above, so `isOn` matches. `narrow` gives advances no chips of its own, so the
  // two kinds do not mix in the row.
  const advanceChips = advances
    .filter((each, index) => advances.findIndex(({bundleType}) => bundleType === each.bundleType) === index)
    .map(each => ({
      text: each.bundleType,
      testID: `recharge-item-filter-${lower(each.bundleType)}`,
      isOn: each === item,
      // Both are set together, because the new type has its own validities and the old choices
      // could leave it without bundles.
      onPress() {
        setAdvanceType(each.bundleType);
        setChoices(firstChoicesOf(each));
      },
    }));

  // The save is wrapped in a function for the receiver to run, and the chosen renewal replaces any
  // `rechargeType` of the bundle.
  const onInstantRechargeAddClicked = (shown: FormattedBundle) =>
    onFavourite?.(() => saveCatalogueItem({...shown, rechargeType: renewal}));

  return (
    <>
      {hasFilterButton && (
        <View style={styles.filter}>
          <ZolvaButton
            testID="recharge-item-duration-filter"
            text={filterText}
            aria-label={`Filter: ${filterText}`}
            icon="Filter"
            iconAlignment="right"
            theme="tertiary"
            compact
            maxWidth={false}
            onPress={() => setIsFilterOpen(true)}
          />
        </View>
      )}
      <ChipRow chips={[...chips.map(chip => chipButtonOf(chip, choices.chip, chooseChip)), ...advanceChips]} />
      {bundles.length > 0 ? (
        <BundleSlider
          bundles={bundles}
          button={onFavourite ? FAVOURITE_BUTTON : BUY_BUTTON}
          onPress={onFavourite ? onInstantRechargeAddClicked : shown => onBuy(shown, renewal)}
        />
      ) : (
        <View style={styles.empty}>
          <InfoAlert {...(isAdvance ? NO_ADVANCES : choices.chip === 'special' ? NO_OFFERS : NO_BUNDLES)} />
        </View>
      )}
      {isFilterOpen && (
        <FilterSheet
          headings={headingsOf(item)}
          choices={choices}
          onValidity={handleDurationFilter}
          onRenewal={handleRenewalFilter}
          onClose={() => setIsFilterOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  filter: {alignItems: 'flex-start', paddingHorizontal: 16},
  empty: {paddingHorizontal: 16, paddingVertical: 24},
});
