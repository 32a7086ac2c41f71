import {getOutOfBundleUsage, getUsageAlerts} from '@/core/api/billing';
import type {OutOfBundleOption} from '@/core/api/records/billing';

export type SwitchSection = {
  name: 'outofBundle' | 'usageLimit';
  heading: string;
  text: string;
  failed: string;
  /** Follows the bundle's name in what a screen reader calls a switch. */
  spokenAs: string;
  fetch: (msisdn: string) => Promise<OutOfBundleOption[]>;
  switchedOn: (bundle: string) => string;
};

export const SECTIONS: SwitchSection[] = [
  {
    name: 'outofBundle',
    heading: 'Enable out-of-bundle usage.',
    text: 'Switch on the services you would like to keep using after your bundle runs out. Just be aware, using these services will incur out-of-bundle charges.',
    failed: 'Your out-of-bundle settings couldn’t load.',
    spokenAs: 'out of bundle',
    fetch: getOutOfBundleUsage,
    switchedOn: bundle =>
      `Airtime and spend limits will now be used at out-of-bundle rates when your ${bundle} runs out.`,
  },
  {
    name: 'usageLimit',
    heading: 'Usage alerts.',
    text: 'Get an SMS alert when your bundles are 50%, 80% and 100% depleted.',
    failed: 'Your usage alerts couldn’t load.',
    spokenAs: 'usage alerts',
    fetch: getUsageAlerts,
    switchedOn: bundle => `You will now receive SMS alerts to notify you about your ${bundle} usage.`,
  },
];

export const optionsKey = ({name}: SwitchSection, msisdn: string) => ['outOfBundleOptions', name, msisdn];
