/*
 * Lets the user type a new limit, either the bill limit of a linked number or a personal spend
 * limit, and sends it. The route parameters bring the number with its present limit, the ceiling,
 * and which of the two limits is meant. The screen checks these parameters and handles the
 * scrolling, while the form inside holds the typed amount. Each change of the amount is judged
 * against the ceiling, and that verdict drives the warning, the field's error and the button. The
 * form closes after an update unless the update was refused.
 */
import {useRef, useState} from 'react';
import {ScrollView, View} from 'react-native';
import type {BeneficiaryCredit} from '@/core/api/records/billing';
import type {Money} from '@/core/api/records/money';
import {useChange} from '@/core/changes/useChange';
import {currencyMask} from '@/core/format/masks';
import {writtenRand} from '@/core/format/money';
import {parsePhoneNumber} from '@/core/format/phone';
import {textOf, unbroken} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown} from '@/core/navigation/useGoBack';
import type {CurrencyInputValue} from '@/design-system/inputModel';
import {RAVEN} from '@/design-system/theme/colors';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaText} from '@/design-system/ZolvaText';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {setBillLimit, setSpendLimit} from '../changes';
import {MUTED, Section, SPACING} from '../components/layout';
import {DEFAULT_CAP, judgeLimit, randOf} from './rules';

type LimitUpdateParams = {
  /** The number, with its present limit. */
  beneficiaryCredit?: BeneficiaryCredit;
  /** The spend limit instead of the bill limit. */
  isPersonalLimit?: boolean;
  /** The ceiling. */
  allocatedCredit?: Money;
};

/**
 * Adds this screen to the shared map of route parameters, which is what lets `ScreenProps` and
 * `ParamsOf` know its parameters by name.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    CreditLimitUpdateScreen: LimitUpdateParams;
  }
}

export function CreditLimitUpdateScreen({route}: ScreenProps<'CreditLimitUpdateScreen'>) {
  const {beneficiaryCredit, isPersonalLimit, allocatedCredit} = route.params ?? {};
  const insets = useSafeInsets();
  const scroller = useRef<ScrollView>(null);
  // The field and its button end the form, and stay in view when the keyboard or a warning takes up room.
  const showEnd = () => scroller.current?.scrollToEnd({animated: false});
  // Compared as text so that both the boolean true and the string "true" count. Anything else, a
  // missing value included, means the bill limit.
  const isPersonal = String(isPersonalLimit) === 'true';
  const title = isPersonal ? 'Personal limit' : 'Credit limit';

  // Without a record there is no number to change and no present limit to show. The test stands
  // after the hooks, which must run in the same order on each render.
  if (!isRecord(beneficiaryCredit)) return <DeadEndPage title={title} />;

  // The form is keyed by the content of the record because it reads the present limit only once,
  // when it mounts. If the screen gets another number or price, the new key mounts a fresh form
  // instead of leaving the old amount in the field.
  return (
    <ZolvaSafeAreaView
      routeTitle={title}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      scrollEnabled={false}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{paddingBottom: insets.bottom}}
        onLayout={showEnd}
        onContentSizeChange={showEnd}>
        <LimitForm
          key={JSON.stringify(beneficiaryCredit)}
          beneficiaryCredit={beneficiaryCredit}
          isPersonalLimit={isPersonal}
          allocatedCredit={allocatedCredit}
        />
      </ScrollView>
    </ZolvaSafeAreaView>
  );
}

/**
 * The record is required here, as the screen has already turned away a missing one.
 */
type LimitFormProps = LimitUpdateParams & {beneficiaryCredit: BeneficiaryCredit};

function LimitForm({beneficiaryCredit, isPersonalLimit, allocatedCredit}: LimitFormProps) {
  const msisdn = textOf(beneficiaryCredit.beneficiaryId);
  // Only the argument depends on the kind of limit, so the hook itself is called on each render.
  // The button below shows the progress through `isBusy`.
  const {run: update, isBusy} = useChange(isPersonalLimit ? setSpendLimit : setBillLimit, {ownLoader: true});
  const closeWhenShown = useCloseWhenShown();
  // The field starts from the present limit. An unknown one leaves `raw` undefined, which keeps
  // the button disabled until an amount is typed; a limit of zero shows the placeholder but counts
  // as a valid 0.
  const [amount, setAmount] = useState(() => fieldValueOf(randOf(beneficiaryCredit.price)));

  const ceiling = randOf(allocatedCredit);
  // With a ceiling of 500, 500 may be sent, while 501 counts as exceeded and brings up the
  // warning. Without a known ceiling nothing counts as exceeded, but 1200 is still not valid
  // because it is above `DEFAULT_CAP`, so the button is disabled without a message.
  const {isExceeded, isValid} = judgeLimit(amount.raw, ceiling);
  const excess = isPersonalLimit ? 'This exceeds your allocated credit' : 'This exceeds your credit limit';

  async function submit() {
    // Tests for undefined and not for a falsy amount, since 0 is a limit that may be set.
    if (!msisdn || amount.raw === undefined) return;
    // A refused change, or one that yields no outcome, keeps the form open with the typed amount
    // still in it.
    const how = await update({msisdn, thresholdLimit: amount.raw});
    // The present limit on show is an old one by then.
    if (how && how.kind !== 'refused') closeWhenShown();
  }

  // The length allowed counts whole rands only: a ceiling of 250.50 has three digits and allows
  // four characters, and an unknown one counts as 1000 and allows five. A ceiling of 0 also takes
  // its length from `DEFAULT_CAP`, while the hint then says R0, because `||` passes over a zero
  // and `??` does not.
  return (
    <Section>
      {isExceeded && (isPersonalLimit ? <SpendWarning /> : <BillWarning />)}
      <ZolvaHeading customSize={40} paddingBottom={false}>
        {isPersonalLimit ? 'Adjust your personal limit.' : `Allocate credit to ${parsePhoneNumber(msisdn)}.`}
      </ZolvaHeading>
      <ZolvaDivider />
      <View style={{gap: SPACING / 2}}>
        <ZolvaText customSize={18} align="center">
          {isPersonalLimit ? 'Your current personal limit is ' : 'The current allocated amount is '}
          {unbroken(writtenRand(beneficiaryCredit.price))}
        </ZolvaText>
        {!isPersonalLimit && (
          <ZolvaText customSize={16} align="center" mutedOpacity={MUTED}>
            This can be spent on additional airtime, data and SMS.
          </ZolvaText>
        )}
      </View>
      <ZolvaInput
        aria-label="New limit"
        inputType="currency"
        largeInput
        largeInputTextSize={64}
        largeInputPreText="R"
        placeholder="0"
        autoFocus
        required
        showRequired
        // One digit more than the ceiling has, so that too much is refused and never cut.
        maxLength={String(Math.trunc(ceiling || DEFAULT_CAP)).length + 1}
        hint={`From R0 to R${ceiling ?? DEFAULT_CAP}`}
        customErrorMessage={isExceeded ? excess : undefined}
        value={amount.formatted}
        onChangeText={setAmount}
      />
      <ZolvaButton text="Update" align="center" disabled={!isValid || isBusy} showLoader={isBusy} onPress={submit} />
    </Section>
  );
}

/** The placeholder stands for a limit of nothing, so that typing does not begin behind a zero. An unknown one is no number. */
const fieldValueOf = (rand?: number): CurrencyInputValue => ({
  raw: rand,
  formatted: rand ? currencyMask(String(rand), true) : '',
});

/**
 * Shared by both warnings, which spread it first so that their own properties can add to it or
 * override it.
 */
const WARNING = {icon: 'Fault', boldTitle: true, customTitleSize: 16} as const;

function SpendWarning() {
  return <ZolvaAlert {...WARNING} title="Your personal limit can't exceed your allocated amount." />;
}

function BillWarning() {
  return (
    <ZolvaAlert
      {...WARNING}
      neumorphic={false}
      theme="primary"
      variant="solid"
      composition="left"
      align="left"
      customIconSize={24}
      spacing={4}
      title="The allocated amount can't exceed your credit limit."
      body="Call an agent if you want to increase your credit limit.">
      <ZolvaText customSize={16} colorFixed={RAVEN}>
        Call Now
      </ZolvaText>
    </ZolvaAlert>
  );
}
