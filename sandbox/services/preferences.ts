/*
 * Holds the on and off choices of a number and its disability registration. Usage options, alerts
 * and consents share one set of names per line, where being in the set means on. Each route checks
 * a name against the known options or titles before setSwitch puts it in the set, which keeps the
 * three kinds from disturbing one another.
 */
import {body, complain, ownLine, refuse, segmentOf, service} from '../http';
import {bearers, type Line} from '../state/lines';
import {slice} from '../state/slice';

/**
 * The titles are both what is shown and the key in the set of switches, so renaming one loses the
 * choice stored under the old title. The groups and their order go out unchanged.
 */
const consentGroups = [
  ['3rd party Content', 'Orvane Play Content', 'Specials from Brands', 'Competitions'],
  ['Personalized Offers', 'Promotions', 'Data Roaming'],
  ['Data Usage Notification', 'SMS Usage Notification', 'Voice Usage Notification'],
  ['GovChat COVID19', 'Insurance', 'Kuvo', 'Kuvo Lendo'],
];

/** The switches that are on: consents by their title, out-of-bundle options by their id. */
const switchesOf = slice<Line, Set<string>>(
  () => new Set(['Personalized Offers', 'Data Usage Notification', 'usage-Voice', 'usage-SMS', 'alert-Data']),
);

/** Registered while there are ways to be contacted. */
const disabilityOf = slice<Line, {contactMethod: string[]}>(() => ({contactMethod: []}));

/**
 * Builds the same string for the id and for the key in the set, such as alert-Data. A new bearer
 * gets its options from this without further code, and they start switched off.
 */
const optionsOf = (line: Line, kind: 'usage' | 'alert') =>
  bearers.map(bearer => ({
    bundleType: bearer,
    icon: bearer === 'SMS' ? 'Sms' : bearer,
    flag: switchesOf(line).has(`${kind}-${bearer}`),
    serviceOptionId: `${kind}-${bearer}`,
  }));

/**
 * Searches one kind only, so an alert id sent to the usage route is refused as unknown.
 */
const optionOf = (line: Line, kind: 'usage' | 'alert', id: string) =>
  optionsOf(line, kind).find(option => option.serviceOptionId === id) ?? refuse(404, 'Unknown service option');

function setSwitch(line: Line, name: string, isOn: boolean) {
  // The type is just what the request is expected to hold. Without this test, a string such as
  // "false" would count as true and switch the option on.
  if (typeof isOn !== 'boolean') complain('The new state must be true or false');
  // Adding a name that is there or deleting one that is not changes nothing, so repeating a
  // request does no harm.
  switchesOf(line)[isOn ? 'add' : 'delete'](name);
  return {statusMessage: 'Success'};
}

/** What a subscriber switches on and off for a number: out-of-bundle use and alerts, consent, disability services. */
export const preferences = service()
  .get('/accounts/v1/oob/usageStatus', c => c.json(optionsOf(ownLine(c), 'usage')))
  .get('/accounts/v1/oob/alertStatus', c => c.json(optionsOf(ownLine(c), 'alert')))
  .post('/accounts/v1/oob/manageUsageStatus', async c => {
    const line = ownLine(c);
    segmentOf(c);
    type Change = {serviceOptionId: string; bundleType: string; action: boolean};
    const {serviceOptionId, action} = await body<Change>(c, 'serviceOptionId', 'bundleType', 'action');
    return c.json(setSwitch(line, optionOf(line, 'usage', serviceOptionId).serviceOptionId, action));
  })
  .post('/accounts/v1/oob/manageStatus', async c => {
    const line = ownLine(c);
    const {serviceOptionId} = await body<{serviceOptionId: string}>(c, 'serviceOptionId');
    // The request carries no new state, so this turns the current one round. The first call for
    // alert-Data, which starts on, switches it off.
    return c.json(setSwitch(line, serviceOptionId, !optionOf(line, 'alert', serviceOptionId).flag));
  })
  .get('/accounts/v1/userConsentSettings', c => {
    const switches = switchesOf(ownLine(c));
    return c.json(consentGroups.map(titles => ({list: titles.map(title => ({title, status: switches.has(title)}))})));
  })
  .post('/accounts/v1/manageConsent', async c => {
    const line = ownLine(c);
    type Change = {title: string; ApiTitle: string; description: string; status: boolean};
    const {title, status} = await body<Change>(c, 'title', 'ApiTitle', 'description', 'status');
    // Without this check, a title such as usage-Voice would reach the shared set and switch an
    // out-of-bundle option.
    if (!consentGroups.flat().includes(title)) complain(`There is no consent named ${title}`);
    return c.json(setSwitch(line, title, status));
  })
  .get('/profile/v1/disabilityStatus', c => {
    const {contactMethod} = disabilityOf(ownLine(c));
    return c.json({status: contactMethod.length > 0, contactMethod});
  })
  .post('/profile/v1/registerDisability', async c => {
    const disability = disabilityOf(ownLine(c));
    const {contactMethod} = await body<{contactMethod: string}>(c, 'contactMethod');
    // Splitting an empty string gives a list with one empty entry, which would count as
    // registered.
    if (!contactMethod) complain('The contactMethod is empty');
    // Methods come in one string, so Email|SMS is stored as two. A new registration replaces the
    // earlier list.
    disability.contactMethod = contactMethod.split('|');
    return c.json({statusMessage: 'Success'});
  })
  .post('/profile/v1/deregisterDisability', async c => {
    const disability = disabilityOf(ownLine(c));
    const {reason} = await body<{reason: string}>(c, 'reason');
    // Both ends are allowed. The reason is checked but not kept.
    if (reason.length < 3 || reason.length > 160) complain('The reason must have 3 to 160 characters');
    if (disability.contactMethod.length === 0) refuse(409, 'This number is not registered');
    // An empty list is what marks a number as not registered, so there is no separate flag to
    // reset.
    disability.contactMethod = [];
    return c.json({statusMessage: 'Success'});
  });
