import {useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {reloadDashboard, saveCatalogueItem, useRecharge, type FormattedBundle} from '@/features/buy';
import {InfoAlert} from '../components/InfoAlert';
import {AdvanceSheet} from './AdvanceSheet';
import {lower, type RechargeBearerItem} from './bearerItems';
import {BundleSlider, FAVOURITE_BUTTON} from './BundleSlider';
import {chipButtonOf, ChipRow} from './ChipRow';
import {FilterSheet} from './FilterSheet';
import {firstChoicesOf, formatRenewal, headingsOf, narrow, withValidity, type Chip} from './filters';

/** Runs a save, which tells whether it worked, and goes on from there. */
export type OnFavourite = (save: () => Promise<boolean>) => void;

export type BundlesRechargeProps = {
  rechargeWorldItems: RechargeBearerItem[];
  bundle: RechargeBearerItem;
  /** In lower case; "kreda" for advances. */
  bearerType: string;
  recipient: string;
  onCheckout: (selectedBundle: FormattedBundle, rechargeType?: string) => void;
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
  const {rechargeWorldItems: items, bundle: bearer, bearerType, recipient, onCheckout, onFavourite} = props;
  const isAdvance = bearerType === 'kreda';
  const advances = isAdvance && bearer.filtersV2.length > 0 ? items : [];
  const recharge = useRecharge(recipient);
  const [advanceType, setAdvanceType] = useState(advances[0]?.bundleType);
  const item = advances.find(({bundleType}) => bundleType === advanceType) ?? bearer;
  const [choices, setChoices] = useState(() => firstChoicesOf(item));
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const [advance, setAdvance] = useState<FormattedBundle>();
  // A tap on "Buy" arrives late, maybe after the answer to an earlier one: each confirmation orders once.
  const ordered = useRef<FormattedBundle>(undefined);
  const {bundles, chips} = useMemo(() => narrow(item, choices, bearerType), [item, choices, bearerType]);

  const {validity, renewal} = choices;
  const hasFilterButton = isAdvance ? choices.validities.length > 0 : item.hasFilters && item.filtersV2.length > 0;
  const filterText = [lower(validity), !isAdvance && renewal && formatRenewal(renewal)].filter(Boolean).join(' | ');

  const chooseChip = (chip: Chip) => setChoices(last => ({...last, chip}));
  const handleDurationFilter = (title: string) => setChoices(last => withValidity(last, item, title));
  const handleRenewalFilter = (title: string) => setChoices(last => ({...last, renewal: title, chip: 'all'}));

  const advanceChips = advances
    .filter((each, index) => advances.findIndex(({bundleType}) => bundleType === each.bundleType) === index)
    .map(each => ({
      text: each.bundleType,
      testID: `recharge-item-filter-${lower(each.bundleType)}`,
      isOn: each === item,
      onPress() {
        setAdvanceType(each.bundleType);
        setChoices(firstChoicesOf(each));
      },
    }));

  const onInstantRechargeAddClicked = (shown: FormattedBundle) =>
    onFavourite?.(() => saveCatalogueItem({...shown, rechargeType: renewal}));

  function onBuyNowButtonClicked(shown: FormattedBundle) {
    if (!isAdvance) return onCheckout(shown, renewal);
    setAdvance({...shown, rechargeType: renewal});
    recharge.setRechargeSuccessStatus(true);
  }

  async function buyAdvance(confirmed: FormattedBundle) {
    if (ordered.current === confirmed) return;
    if (await recharge.onSubmitBtnPress(confirmed, confirmed.rechargeType)) ordered.current = confirmed;
  }

  function closeAdvance() {
    // Not before now: new balances can bring the policy page back, in the place of the summary.
    if (Object.keys(recharge.successResponse).length > 0) reloadDashboard();
    recharge.setRechargeSuccessStatus(false);
    recharge.setSuccessResponse({});
  }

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
          isBusy={recharge.ispayment}
          onPress={onFavourite ? onInstantRechargeAddClicked : onBuyNowButtonClicked}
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
      {advance && recharge.rechargeSuccessStatus && (
        <AdvanceSheet
          bundle={advance}
          recipient={recipient}
          reply={recharge.successResponse}
          isPaying={recharge.ispayment}
          onBuy={() => buyAdvance(advance)}
          onClose={closeAdvance}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  filter: {alignItems: 'flex-start', paddingHorizontal: 16},
  empty: {paddingHorizontal: 16, paddingVertical: 24},
});
