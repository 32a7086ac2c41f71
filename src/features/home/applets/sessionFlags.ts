import type {DashboardRecord} from '@/core/api/records/balance';
import {useSessionRemovedApplets, type AppletFlags} from '@/core/applets/useSessionRemovedApplets';
import {cacheSessionAppletData} from '@/core/defaults/applets';
import type {Arrangement} from './arrangement';
import {eligibilityOf} from './eligibility';

const readFlags = () => useSessionRemovedApplets.getState().sessionRemovedApplets;

const publish = (entries: (readonly [id: string, flags: AppletFlags])[]) =>
  useSessionRemovedApplets.getState().addSessionRemovedApplets({...readFlags(), ...Object.fromEntries(entries)});

/** Gives every built-in applet the flags that it starts with. */
export function resetFlags({appletsRemoved}: Arrangement) {
  publish(
    cacheSessionAppletData.map(({id, show, showOnInit = true}) => [
      id,
      {show: show && showOnInit, selected: !(id in appletsRemoved), showOnInit},
    ]),
  );
}

/** Does nothing for an applet that has no flags. */
export function changeFlags(id: string, change: AppletFlags) {
  const flags = readFlags()[id];
  if (flags) publish([[id, {...flags, ...change}]]);
}

/** Hides what the subscriber may not see. */
export function applyEligibility(dashboard?: DashboardRecord) {
  const isEligible = eligibilityOf(dashboard);
  if (!isEligible) return;
  publish(
    Object.entries(readFlags()).map(([id, flags]) => [
      id,
      {...flags, show: flags.showOnInit !== false && isEligible(id)},
    ]),
  );
}

/** What the grid answers a widget with. One that has withdrawn waits as at the start, so no later pass brings it back. */
export function addRemoveApplet(id: string, action: string) {
  if (action === 'addApplet') changeFlags(id, {show: true, showOnInit: true});
  if (action === 'removeApplet') changeFlags(id, {show: false, showOnInit: false});
}
