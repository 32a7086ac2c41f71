import {demo, sandbox} from '@test/sandbox';
import {signInAs, type DemoName} from '@test/session';
import {QueryClientProvider, type UseQueryResult} from '@tanstack/react-query';
import {renderHook, waitFor} from '@testing-library/react-native';
import {endOfMonth} from 'date-fns/endOfMonth';
import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import type {PropsWithChildren} from 'react';
import {queryClient} from '@/core/query/queryClient';
import {readHeldTokens} from '@/core/session/tokens';
import {roamingDelayOf} from '../../../sandbox/services/roaming';
import * as account from './account';
import * as applets from './applets';
import * as balance from './balance';
import * as billing from './billing';
import * as notification from './notification';
import * as products from './products';
import * as profile from './profile';
import type {HomeInternetLead} from './records/plans';
import * as subscription from './subscription';
import * as user from './user';

const PREPAID = '27830000001';
const POSTPAID = '27830000002';
const CONVERGED = '27830000003';
const OWNER = '27830000031';
const MEMBER = '27830000032';
const FLEXIBLE = '27830000033';
const PPID = 'PPID0000033';
const SYSTEM = 'NOVABILL';
const ACCOUNT = [POSTPAID, 'BA0000002', 'CA0000002', 'CBU'] as const;

const lastMonth = subMonths(Date.now(), 1);
const INVOICE = `invoice-BA0000002-${format(lastMonth, 'yyyyMM')}`;
const PERIOD = [format(lastMonth, 'yyyy-MM-01'), format(endOfMonth(lastMonth), 'yyyy-MM-dd')] as const;

const numbers = [{msisdn: PREPAID, isDefault: true}];
const fullRoaming = {id: 1, value: 'FULL'};
const person = {firstName: 'Thandi', lastName: 'Demo'};
const schedule = {
  beneficiaryMsisdn: FLEXIBLE,
  existingPricePlanId: 'PX110',
  scheduledDate: '',
  isScheduledMigration: true,
};

const purchaseOf = (bundleId: string | null, value: number, bundleOrigin = 'Static', beneficiaryId = PREPAID) => ({
  beneficiaryId,
  bundleId,
  bundleOrigin,
  bundleType: 'Data',
  bundlePrice: {value},
  bundleSize: {value},
  validity: {filter: 'Weekly', displayName: '7 Days'},
  quantity: 1,
});

const idToken = () => readHeldTokens().id_token ?? '';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

async function dataOf(useData: () => UseQueryResult<unknown>) {
  const {result, unmount} = await renderHook(() => ({...useData()}), {wrapper});
  await waitFor(() => expect(result.current.isSuccess).toBe(true), {interval: 5});
  await unmount();
  return result.current.data;
}

function atOnce(changeRoaming: typeof profile.activateRoaming) {
  roamingDelayOf(sandbox.state).milliseconds = 0;
  return changeRoaming(PREPAID, fullRoaming);
}

function pictureForm() {
  const form = new FormData();
  form.append('file', new Blob(['picture'], {type: 'image/jpeg'}), 'PickedApp-1');
  return form;
}

/** A call, and a member that its answer must have. Rows run in order, so a later one sees what earlier ones did. */
type Row = [call: () => Promise<unknown>, member: string, value?: unknown];

const DONE = ['statusMessage', 'Success'] as const;

const areas: [area: string, subscriber: DemoName, rows: Row[]][] = [
  [
    'the profile',
    'prepaid',
    [
      [user.createUser, 'userId'],
      [() => user.updateUser({displayName: 'Tee'}), 'displayName', 'Tee'],
      [() => user.uploadProfileImage(pictureForm()), 'avatar'],
      [user.getUser, 'profileCompletion', 100],
      [() => user.updateUserAppNotificationPreference(7), ...DONE],
      [() => user.changeUsername(idToken()), 'redirect_link'],
      [() => user.LinkingMsisdn(idToken(), 'true'), 'redirectUrl'],
      [
        () => profile.updateDefaultNumber({msisdn: '27830000011', status: 'Enabled', isAccountHolder: false}, 'CBU'),
        ...DONE,
      ],
      [() => user.userLinkedNumbers('CBU', 'true'), '1.isDefault', true],
      [() => user.getRegistrationStatus(PREPAID), 'metaData.registered', true],
      [() => user.getResendEmail(demo.unverified.username), 'message'],
      [() => user.deleteUserProfile(PREPAID), 'title'],
    ],
  ],
  [
    'home',
    'prepaid',
    [
      [async () => applets.getUserApplets(PREPAID, await balance.getDashboard(PREPAID)), 'applets.0.id'],
      [async () => applets.getAppletPromos(PREPAID, await balance.getDashboard(PREPAID)), 'applets.0.id'],
      [() => applets.getBanners(PREPAID), '0.image_url'],
      [() => products.getSummerCampaignStatus(PREPAID), 'campaignUrl'],
      [() => notification.readInboxMessage({content: {SHORTMESSAGE: 'Welcome to the Orvane app'}}), ...DONE],
      [() => notification.getInboxNotifications(numbers), '0.status.name', 'READ'],
      [() => notification.getInAppNotifications(numbers), '0.appletId'],
      [() => notification.removeNotification({appletId: 'REWARD_APPLET'}), ...DONE],
      [
        () =>
          notification.sendFCMToken({
            userId: 'prepaid',
            deviceToken: 'a',
            deviceId: 'b',
            isPushEnabled: true,
            msisdn: PREPAID,
            platform: 'android',
            tags: [],
          }),
        'data',
      ],
    ],
  ],
  [
    'balances and usage',
    'prepaid',
    [
      [() => dataOf(() => balance.useBalances(PREPAID)), 'mainBalances.0.totalRemaining.displayName', 'R124,50'],
      [() => dataOf(() => balance.useKuvoBalance(PREPAID)), 'displayName', 'R350,00'],
      [() => balance.getPurchaseHistory('data', PREPAID), '0.expiryDate.hour'],
      [() => balance.getPurchaseHistory('airtime', PREPAID), '0.size.uom', 'R'],
      [() => balance.getTopUpUsage('voice', PREPAID), '2.actualUsage.0.percentage'],
    ],
  ],
  [
    'buying',
    'prepaid',
    [
      [() => products.getCatalogue('0830000001'), 'offersForYou.0.bundles.0.productId'],
      [() => products.getCatalogueV4(PREPAID, 'weekend'), 'bundles.0.subbearers.0.bundlesData.0.bundles.0.productId'],
      [() => dataOf(() => products.useRechargeCatalogue(PREPAID)), '0.bundles.0.productId'],
      [() => subscription.getpaymentMethod(PREPAID, purchaseOf('D2', 49)), '1.title', 'Bank Card'],
      [() => subscription.makePaymentQuery(purchaseOf(null, 20), PREPAID, 'auth0|prepaid'), 'orderRedirectUrl'],
      [
        () =>
          subscription.Payment(
            {...purchaseOf('S1', 25), paymentMethod: '', rechargeType: 'Recurring'},
            PREPAID,
            'prepaid',
          ),
        ...DONE,
      ],
      [() => account.getRecentTransactions(PREPAID), '0.product.beneficiaryId', PREPAID],
      [
        async () => {
          const [first] = await account.getRecurringBundles(PREPAID, numbers, 'CBU');
          const {serviceOrderId = '', description = '', provisionSequenceId = ''} = first?.bundles?.[0] ?? {};
          return account.deleteRecurringBundles(PREPAID, serviceOrderId, description, provisionSequenceId);
        },
        'message',
      ],
      [() => account.getRecurringBundles(PREPAID, numbers, 'CBU'), '0.bundles.0.serviceOrderId', 'S1'],
      [() => products.getKredaCatalogue(PREPAID, 1), '0.bundles.0.bundleOrigin', 'ADVANCE'],
      [() => products.getKredaCatalogue(PREPAID, 2), 'kredaBundles.0.bearerType', 'Kreda'],
      [() => subscription.rechargeUsingKreda(purchaseOf('advance-D1', 15, 'ADVANCE'), PREPAID), 'message'],
      [
        () => subscription.makeVoucherPinRechargeQuery(PREPAID, {voucherPin: '1111222233334444'}),
        'status',
        'voucherPinSuccess',
      ],
    ],
  ],
  [
    'bills',
    'postpaid',
    [
      [() => balance.upcomingBill(POSTPAID, SYSTEM), 'amount.displayName'],
      [() => billing.getBillingDetails('CA0000002', 'CBU'), 'filters.0.BAN_ID', 'BA0000002'],
      [() => billing.getInvoices(...ACCOUNT), 'invoices.0.documentId', INVOICE],
      [() => billing.getStatements(...ACCOUNT), 'statements.5.billingCycle.monthYear'],
      [() => billing.getItemisedBills(POSTPAID, 'BA0000002'), 'itemizedBills.0.documentId'],
      [() => billing.getItemisedBillDetails(POSTPAID, 'BA0000002', SYSTEM, ...PERIOD), 'voice.length', 2],
      [() => billing.getPdfBase64(POSTPAID, INVOICE), 'content', expect.stringMatching(`^${btoa('%PDF-1')}`)],
      [
        () =>
          billing.sendEmailToUser(POSTPAID, {
            name: 'Pieter',
            email: 'pieter@example.com',
            customerBillId: INVOICE,
            billMonth: 'May',
            documentType: 'invoice',
          }),
        'message',
      ],
    ],
  ],
  [
    'arrears',
    'converged',
    [
      [() => balance.overdueBills(CONVERGED, SYSTEM), 'overdueAmount.value', 299],
      [
        () => subscription.makePaymentQuery(purchaseOf(null, 299, 'BILLING', CONVERGED), CONVERGED, 'converged'),
        'orderRedirectUrl',
      ],
    ],
  ],
  [
    'switches',
    'postpaid',
    [
      [
        () =>
          billing.manageOOBStatus(POSTPAID, {serviceOptionId: 'usage-Data', bundleType: 'Data', action: true}, 'CBU'),
        ...DONE,
      ],
      [() => billing.getOutOfBundleUsage(POSTPAID), '0.flag', true],
      [() => billing.manageAlertStatus(POSTPAID, {serviceOptionId: 'alert-Data'}), ...DONE],
      [() => billing.getUsageAlerts(POSTPAID), '0.flag', false],
      [
        () => account.UpdateConsent(POSTPAID, {title: 'Kuvo', ApiTitle: 'Kuvo', description: 'Kuvo', status: true}),
        ...DONE,
      ],
      [() => account.getConsent(POSTPAID), '3.list.2', {title: 'Kuvo', status: true}],
      [() => profile.registerDisability(POSTPAID, {contactMethod: `a@example.com|${POSTPAID}`}), ...DONE],
      [() => profile.getDisability(POSTPAID), 'contactMethod', ['a@example.com', POSTPAID]],
      [() => profile.deRegisterDisability(POSTPAID, {reason: 'Not needed'}), ...DONE],
      [() => profile.getDisability(POSTPAID), 'status', false],
    ],
  ],
  [
    'roaming',
    'prepaid',
    [
      [products.getRoamingCountryList, '0.countryCode'],
      [() => products.getCatalogsRoaming(PREPAID, 'FR'), '0.bundles.0.productId', 'R1'],
      [() => products.getRoamingCatalogueV2('FR'), 'roamingBundles.0.0.bearerType', 'Roaming'],
      [() => subscription.Payment({...purchaseOf('R1', 99), paymentMethod: 'kuvo'}, PREPAID, 'prepaid'), ...DONE],
      [() => account.getRoamingBundle(PREPAID), '0.status.name', 'Active'],
      [() => user.userLinkedNumbers('CBU', 'false'), '0.roamingBalance.totalRemaining.value', 500],
      [() => atOnce(profile.activateRoaming), 'statusCode', '0'],
      [() => profile.subscriberRoamingStatus(PREPAID), 'roamingTypes.0.active', true],
      [() => atOnce(profile.deactivateRoaming), 'statusCode', '0'],
      [() => profile.subscriberRoamingStatus(PREPAID), 'status.name', 'OFF'],
    ],
  ],
  [
    'rewards',
    'prepaid',
    [
      [() => products.getLoyaltyOffers('0830000001'), '0.bundles.0.cost.value', 400],
      [() => subscription.purchaseLoyaltyOffers(PREPAID, {productId: 'L1', bundleType: 'Data'}), 'title', 'Success'],
      [() => account.helvobucksBalances(PREPAID), 'value', 880],
      [() => profile.deRegisterHelvoBucks(PREPAID), 'status', 'Success'],
      [() => account.helvobucksBalances(PREPAID), 'registered', false],
      [
        () =>
          profile.registerHelvoBucks(PREPAID, {
            ...person,
            email: 'a@example.com',
            tsAndCsAccepted: true,
            idType: 'Passport',
            idValue: 'A1',
          }),
        'status',
        'Success',
      ],
      [() => balance.getDashboard(PREPAID), 'helvoBucksBalance.registrationStatus', 'Registered'],
      [() => products.redeemGift(PREPAID, {msisdn: PREPAID, redeemId: 'gift-2'}), 'status', 'Success'],
      [() => products.getGiftDetails(PREPAID), 'claimedGifts.0.redeemId', 'gift-2'],
    ],
  ],
  [
    'plans and subscriptions',
    'prepaid',
    [
      [() => products.getSinglePlanDetails(PREPAID, '2025-01-01', 'PP100'), 'migration.inclusionPlanList.0', 'PP110'],
      [() => products.pricePlans(PREPAID, 'PP110'), 'migration.isChargeIn', true],
      [() => products.pricePlanList(PREPAID, ['PP110', 'PX105']), '1.packages.0.size.value', 5],
      [
        () =>
          subscription.tribeoMigrationRegistration(PREPAID, {
            ...person,
            emailId: 'a@example.com',
            idNumber: `${format(subMonths(Date.now(), 240), 'yyMMdd')}5009087`,
            msisdn: PREPAID,
            consentType: 'Yes',
            propositionName: 'YOUTH_P2',
          }),
        'icon',
        'success',
      ],
      [() => profile.getPlanDetails(PREPAID, 'CBU'), 'subscriber.pricePlan.name', 'Orvane Tribeo'],
      [
        () =>
          subscription.deleteSubscriptionQuery(PREPAID, {subscriptionId: 'music', name: 'Orvane Music', renewDate: ''}),
        'message',
      ],
      [() => subscription.getSubscriptionQuery(PREPAID, numbers), '0.subscriptions.0.status', 'CANCELLED'],
      [() => subscription.getSubscriptionPromoQuery(PREPAID), '0.pwaUrl'],
      [
        async () => {
          const answer = await subscription.getTokenforLeadCreation(PREPAID, '1');
          const lead = {customerContactNumber: PREPAID, leadType: 'Home internet'} as HomeInternetLead;
          return subscription.createLead(lead, answer?.token ?? '');
        },
        'statusCode',
        0,
      ],
    ],
  ],
  [
    'a flexible plan and its cards',
    'flexible',
    [
      [() => balance.getDashboard(FLEXIBLE), 'subscriber.ppid', PPID],
      [
        () => subscription.changePricePlan(FLEXIBLE, {...schedule, planId: 'PX120', pricePlanType: 'flexible'}),
        ...DONE,
      ],
      [
        () => profile.getPlanDetails(FLEXIBLE, 'CBU'),
        'subscriber.migrationPlanDetails.migrationDetails.planId',
        'PX120',
      ],
      [
        () => subscription.cancelPlanSchedule(FLEXIBLE, {scheduleId: 'schedule-PX120', beneficiaryMsisdn: FLEXIBLE}),
        ...DONE,
      ],
      [() => subscription.cancelPricePlan(FLEXIBLE, schedule), ...DONE],
      [() => profile.getPlanDetails(FLEXIBLE, 'CBU'), 'subscriber.migrationPlanDetails.showCancel', false],
      [() => subscription.getPlexanoPaymentURL(FLEXIBLE, 'PX110'), 'orderRedirectUrl'],
      [() => billing.addCard(FLEXIBLE, 'auth0|flexible'), 'orderRedirectUrl'],
      [() => billing.addPlexanoCard(FLEXIBLE, PPID, 'flexible'), 'orderRedirectUrl'],
      [
        async () => {
          const [card] = await billing.getCardDetails(FLEXIBLE, PPID, 'flexible');
          return billing.deleteCardDetails(FLEXIBLE, {cardTokenisedValue: card?.cardTokenisedValue, ppid: PPID});
        },
        ...DONE,
      ],
      [() => billing.getCardDetails(FLEXIBLE, PPID, 'flexible'), 'length', 0],
    ],
  ],
  [
    'sharing',
    'member',
    [
      [() => account.sharwellBalances(MEMBER), 'secondaryInfo', {primaryMsisdn: OWNER, status: 'pending'}],
      [
        () =>
          profile.sharwellMemberStatus(MEMBER, {
            msisdnPrimary: OWNER,
            secondaryMsisdn: MEMBER,
            status: 'linked',
            IsPrimary: false,
          }),
        ...DONE,
      ],
      [() => account.sharwellBalances(OWNER), 'memberDetails.0.status', 'LINKED'],
      [() => dataOf(() => account.useOwnBeneficiaryDetails('0830000032')), 'beneficiaryUsage', '12:30'],
      [() => account.removeVoiceShareBeneficiary({msisdn: OWNER, beneficiaryMsisdn: MEMBER}), ...DONE],
      [() => account.getVoiceShareStatus('0830000032'), 'isBeneficiary', false],
    ],
  ],
];

test.each(areas)('the endpoint functions for %s keep the contract', async (_area, subscriber, rows) => {
  await signInAs(subscriber);
  for (const [call, member, value = expect.anything()] of rows) {
    // A failure is compared too, so that the report names the request and the service's reason.
    const answer = await call().catch((error: unknown) => ({error, request: sandbox.journal.at(-1)}));
    expect(answer).toHaveProperty(member, value);
  }
  expect(sandbox.journal.filter(entry => entry.complaint)).toEqual([]);
});
