import type {GroupBalanceEntry, GroupMember, GroupShareBalances} from '@/core/api/records/sharing';
import {writtenAmount} from '@/core/format/money';
import {convertValueToUnits} from '@/core/format/numbers';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {capitalizeFirstLetter} from '@/core/format/text';
import {lower, textOf, type LooseValue} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {lookUp} from '@/design-tokens/lookUp';
import type {GroupMemberLimit} from './api';

export type LimitType = GroupMemberLimit['type'];

/** A switch and the wheels under it. Data uses the first two wheels and voice the third. */
export type LimitChoice = {isOn: boolean; gigabytes: number; megabytes: number; minutes: number};

export type GroupUsageTile = {
  type: string;
  icon: string;
  allocated: string;
  used: string;
  /** In megabytes, minutes or messages; absent without a limit, NaN when it is unknown. */
  limit?: number;
  usagePercentage: number;
};

export const NO_LIMIT: LimitChoice = {isOn: false, gigabytes: 0, megabytes: 0, minutes: 0};
export const WHEELS = {gigabytes: 99, megabytes: 900, minutes: 1000, step: 100};

const TILE_ORDER = ['DATA', 'VOICE', 'GROUP CALLS', 'SMS'];
const TILE_ICONS = {DATA: 'Wifi', VOICE: 'Voice', SMS: 'Sms'};

export const amountOf = (amounts: GroupBalanceEntry[] | undefined, type: string) =>
  recordsOf(amounts).find(amount => amount.bundleType === type);

export function formatAmount(amount?: {value?: LooseValue; uom?: string; displayName?: string}) {
  const [value, unit] = [textOf(amount?.value), textOf(amount?.uom)];
  return value && unit ? `${value} ${unit === 'Minutes' ? 'MIN' : unit}` : writtenAmount(amount);
}

export const formatNumber = (msisdn: LooseValue) => formatPhoneNumberWithSpacing(textOf(msisdn)) ?? '';

/** Whether the number that an answer is about owns the group, also when the answer only names the owner. */
export const isOwner = ({isPrimary, msisdn, secondaryInfo}: GroupShareBalances) =>
  isPrimary ?? formatNumber(secondaryInfo?.primaryMsisdn ?? msisdn) === formatNumber(msisdn);

/** Whether the invitation has been accepted. */
export const isLinked = (status: LooseValue) => lower(status) === 'linked';

export const formatStatus = (status: LooseValue) =>
  lookUp({linked: 'Active', pending: 'Pending Invite'}, lower(status)) ?? textOf(status);

/** The plan word with what follows it; for a name without that word, its second and third words. */
export function planHeadingOf(name: LooseValue) {
  const words = textOf(name).split(' ');
  const place = words.findIndex(word => word.toLowerCase() === 'sharwell');
  if (place < 0) return {pricePlanSecondPart: words[1] ?? '', pricePlanLastPart: words[2] ?? ''};

  const pieces = (words[place] ?? '').replace(/([a-z])([A-Z])/g, '$1 $2').split(' ');
  const cased = pieces.map((piece, index) =>
    index === 0 || index === pieces.length - 1 ? capitalizeFirstLetter(piece) : piece.toLowerCase(),
  );
  return {pricePlanSecondPart: cased.join(' '), pricePlanLastPart: words.slice(place + 1).join(' ')};
}

/** In megabytes, minutes or messages: the value with its unit, else what the text says, else NaN. */
function unitsOf({value, uom, displayName}: GroupBalanceEntry = {}) {
  const written = textOf(value) && textOf(uom) ? `${value} ${uom}` : textOf(displayName);
  const [, number, unit] = /^\s*(-?\d[\d\s.,]*)([a-z]*)/i.exec(written) ?? [];
  return number === undefined ? NaN : convertValueToUnits(number, unit);
}

export function usageTilesOf(balances?: GroupShareBalances): GroupUsageTile[] {
  const tiles = recordsOf(balances?.total).map(total => {
    const type = textOf(total.bundleType);
    const usage = amountOf(balances?.usage, type);
    const allocated = writtenAmount(total);
    const limit = /-|unlimited/i.test(allocated) || unitsOf(total) < 0 ? undefined : unitsOf(total);
    return {
      type,
      icon: lookUp(TILE_ICONS, type) ?? 'MultipleUsers',
      allocated: limit === undefined ? 'Unlimited' : allocated,
      used: usage ? writtenAmount(usage) : '',
      limit,
      usagePercentage: (limit && (unitsOf(usage) / limit) * 100) || 0,
    };
  });
  return tiles.sort((one, other) => TILE_ORDER.indexOf(one.type) - TILE_ORDER.indexOf(other.type));
}

/** Which limit a tile's sheet sets. An unknown one is not touched: the wheels would begin at 0. */
export const limitTypeOf = ({type, limit}: GroupUsageTile) =>
  Number.isNaN(limit) ? undefined : (['DATA', 'VOICE'] as const).find(known => known === type.toUpperCase());

const limitOf = (type: LimitType, value = -1): GroupMemberLimit => ({
  type,
  uom: type === 'DATA' ? 'MB' : 'Minutes',
  value: Math.round(value),
});

export function chosenLimit(type: LimitType, {isOn, gigabytes, megabytes, minutes}: LimitChoice) {
  if (!isOn) return limitOf(type);
  return limitOf(type, type === 'DATA' ? gigabytes * 1024 + megabytes : minutes);
}

/** The limits in force, which a rename sends along. */
export const currentLimits = (tiles: GroupUsageTile[]) =>
  tiles.flatMap(tile => {
    const type = limitTypeOf(tile);
    return type ? [limitOf(type, tile.limit)] : [];
  });

const nearestEntry = (value: number, last: number) => Math.min(Math.round(value / WHEELS.step) * WHEELS.step, last);

/** The wheels at the entries nearest to a tile's limit. */
export function choiceOf(tile: GroupUsageTile): LimitChoice {
  if (tile.limit === undefined) return NO_LIMIT;
  // A small limit is no 0, which shares nothing.
  const limit = tile.limit && Math.max(tile.limit, WHEELS.step);
  if (limitTypeOf(tile) === 'VOICE') return {...NO_LIMIT, isOn: true, minutes: nearestEntry(limit, WHEELS.minutes)};
  const gigabytes = Math.min(Math.floor((limit + WHEELS.step / 2) / 1024), WHEELS.gigabytes);
  const megabytes = nearestEntry(Math.max(limit - gigabytes * 1024, 0), WHEELS.megabytes);
  return {...NO_LIMIT, isOn: true, gigabytes, megabytes};
}

/** The rows by which a member calls the others. */
export const memberRowsOf = (members: GroupMember[] = []) =>
  members.map(({name, msisdn}) => ({
    title: textOf(name),
    subTitle: formatNumber(msisdn),
    itemImage: 'defaultAvatar',
    actionIcon: 'Airtime',
  }));
