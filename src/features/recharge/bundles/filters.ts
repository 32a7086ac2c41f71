import {lower} from '@/core/format/values';
import {arrayOf} from '@/core/helpers/json';
import {formatRenewal, type FormattedBundle} from '@/features/buy';
import type {RechargeBearerItem} from './bearerItems';

/** Which of the chips is on: all bundles, the special offers, or those of one social platform. */
export type ChosenChip = 'all' | 'special' | {social: string};

/** What the chooser offers and what is chosen, each option by its title. */
export type Choices = {
  validities: string[];
  validity?: string;
  renewals: string[];
  renewal?: string;
  chip: ChosenChip;
};

const [VALIDITY, RENEWAL, SOCIAL] = [0, 1, 2];
const FREQUENCIES = ['onceoff', 'autorenew', 'recurring'];

const titlesOf = (item: RechargeBearerItem, group: number) => item.filtersV2[group]?.titles ?? [];

export const headingsOf = ({filtersV2}: RechargeBearerItem) => ({
  validity: filtersV2[VALIDITY]?.name,
  renewal: filtersV2[RENEWAL]?.name,
});

const frequencyOf = (title: string) => lower(title).replace(/^(once|auto)-(off|renew)$/, '$1$2');

const offers = ({reProvisionFrequencyV2}: FormattedBundle, frequency: string) =>
  arrayOf(reProvisionFrequencyV2).some(offered => lower(offered?.name) === frequency);

function ofValidity(bundles: FormattedBundle[], validity?: string) {
  const wanted = lower(validity);
  return validity === undefined ? bundles : bundles.filter(({filter}) => lower(filter) === wanted);
}

/** A validity brings the kinds of renewal that its bundles offer, with the first of them chosen. */
export function withValidity(
  {validities}: Pick<Choices, 'validities'>,
  item: RechargeBearerItem,
  validity?: string,
): Choices {
  const titles = titlesOf(item, RENEWAL);
  if (validity === undefined) return {validities, renewals: titles.map(formatRenewal), renewal: titles[0], chip: 'all'};

  const bundles = ofValidity(item.bundles, validity);
  const isOffered = (frequency: string) =>
    FREQUENCIES.includes(frequency) && bundles.some(bundle => offers(bundle, frequency));
  const renewals = titles.filter(title => isOffered(frequencyOf(title))).map(formatRenewal);
  return {validities, validity, renewals, renewal: renewals[0], chip: 'all'};
}

export function firstChoicesOf(item: RechargeBearerItem) {
  const validities = titlesOf(item, VALIDITY);
  return withValidity({validities}, item, validities[0]);
}

/** The bundles that the choices leave, and the chips that would narrow them. */
export function narrow(item: RechargeBearerItem, {validity, renewal, chip}: Choices, bearerType: string) {
  const frequency = renewal && frequencyOf(renewal);
  const base = ofValidity(item.bundles, validity).filter(bundle => !frequency || offers(bundle, frequency));
  if (bearerType === 'kreda') return {bundles: base, chips: []};

  const passes = (wanted: ChosenChip) => (bundle: FormattedBundle) =>
    wanted === 'all' ||
    (wanted === 'special'
      ? lower(bundle.bundleOrigin) === 'krix'
      : lower(bundle.socialFilter) === lower(wanted.social));

  const isMixed = base.some(passes('special')) && base.some(({bundleOrigin}) => lower(bundleOrigin) === 'static');
  const socials = (bearerType === 'lifestyle' ? titlesOf(item, SOCIAL) : [])
    .map(social => ({social}))
    .filter(social => base.some(passes(social)));
  const chips: ChosenChip[] = [...(isMixed ? (['special'] as const) : []), ...(socials.length > 1 ? socials : [])];

  // A chip that is on keeps "All" in reach, even when a renewed catalogue has nothing left for it.
  const hasAll = chips.length > 0 || chip !== 'all';
  return {bundles: base.filter(passes(chip)), chips: hasAll ? (['all', ...chips] satisfies ChosenChip[]) : []};
}
