import type {ServedConsentGroup} from '@/core/api/records/user';
import {isEmpty, recordsOf} from '@/core/helpers/json';

/** `ApiTitle` is the title under which the service knows the consent. */
export type ConsentItem = {title: string; ApiTitle: string; description: string; status: boolean};

export type ConsentGroup = {name: string; list: ConsentItem[]};

const CATALOGUE = [
  {
    name: 'Digital services.',
    list: [
      {
        title: '3rd-party content',
        ApiTitle: '3rd party Content',
        description: 'Get special offers from 3rd-party operates via SMS or eMail.',
      },
      {
        title: 'Orvane Play content',
        ApiTitle: 'Orvane Play Content',
        description: 'Get useful mobile content and entertainment.',
      },
      {
        title: 'Specials from brands',
        ApiTitle: 'Specials from Brands',
        description: 'Get personalised deals from other brands via SMS or eMail.',
      },
    ],
  },
  {
    name: 'Marketing.',
    list: [
      {
        title: 'Competitions',
        ApiTitle: 'Competitions',
        description: 'Get notifications via SMS or eMail about Orvane competitions for a chance to win amazing prizes.',
      },
      {
        title: 'Personalised offers',
        ApiTitle: 'Personalized Offers',
        description: 'Get personalised deals made for you via SMS or eMail.',
      },
      {title: 'Promotions', ApiTitle: 'Promotions', description: 'Get special offers via SMS or eMail.'},
    ],
  },
  {
    name: 'ICASA.',
    list: [
      {
        title: 'Data roaming',
        ApiTitle: 'Data Roaming',
        description: 'Access and use data outside your network coverage area and abroad.',
      },
      {
        title: 'Data usage notification',
        ApiTitle: 'Data Usage Notification',
        description: 'Get an SMS alert when your bundles are 50%, 80% and 100% depleted.',
      },
      {
        title: 'SMS usage notification',
        ApiTitle: 'SMS Usage Notification',
        description: 'Get an SMS alert when your bundles are 50%, 80% and 100% depleted',
      },
      {
        title: 'Voice usage notification',
        ApiTitle: 'Voice Usage Notification',
        description: 'Get an SMS alert when your bundles are 50%, 80% and 100% depleted.',
      },
    ],
  },
  {
    name: 'Government.',
    list: [
      {
        title: 'COVID-19',
        ApiTitle: 'GovChat COVID19',
        description: 'Government serves the right to enforce COVID-19 laws and regulations.',
      },
    ],
  },
  {
    name: 'Mobile financial services.',
    list: [
      {
        title: 'Insurance',
        ApiTitle: 'Insurance',
        description: 'Orvane Device Insurance, Funeral Cover and Life Cover.',
      },
      {
        title: 'Kuvo',
        ApiTitle: 'Kuvo',
        description:
          'Orvane’s groundbreaking Mobile Money (Kuvo) service lets you store, send and receive money using your phone.',
      },
      {
        title: 'Kuvo Lendo',
        ApiTitle: 'Kuvo Lendo',
        description: 'Get a quick and hassle-free short-term loan directly from your phone.',
      },
    ],
  },
];

const TITLES = CATALOGUE.flatMap(({list}) => list.map(({ApiTitle}) => ApiTitle));

/** Whether the service names a consent that the app knows, even if it does not say how that stands. */
export const namesConsent = (served: ServedConsentGroup[] = []) =>
  served.some(({list}) => recordsOf(list).some(({title = ''}) => TITLES.includes(title)));

/** The service says which consents there are and how they stand; wording, grouping and order are the app's. */
export function consentGroupsOf(served: ServedConsentGroup[] = []): ConsentGroup[] {
  const statuses = new Map(served.flatMap(group => recordsOf(group.list)).map(({title, status}) => [title, status]));
  return CATALOGUE.map(({name, list}) => ({
    name,
    list: list
      // One that does not say how it stands is not drawn as off.
      .filter(item => !isEmpty(statuses.get(item.ApiTitle)))
      .map(item => ({...item, status: Boolean(statuses.get(item.ApiTitle))})),
  })).filter(group => group.list.length > 0);
}
