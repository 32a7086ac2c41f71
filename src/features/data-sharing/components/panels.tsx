import {useLayoutEffect, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {noteMovement} from '@/core/interaction/movement';
import {useIsDarkMode} from '@/design-system/theme';
import {useInfoBlue} from '@/design-system/theme/useInfoBlue';
import {ZolvaButton, type ZolvaButtonProps} from '@/design-system/ZolvaButton';
import {InFooterContext} from '@/design-system/ZolvaButton/Sticky';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import type {SubscriberLogic} from '../logic/useDataShareHandlers';
import type {Failure} from '../refusals';
import {isUsedUp} from '../rules/allowance';
import {SPACING} from './parts';

type Button = Pick<ZolvaButtonProps, 'text' | 'testID' | 'onPress' | 'disabled'> & {isBusy?: boolean};

/** Content with its buttons at the foot of the room that it is given. Where that is too low, they follow the content. */
export function WithButtons({main, other, children}: {main?: Button; other?: Button; children: ReactNode}) {
  const buttonOf = ({isBusy, ...button}: Button, theme?: 'tertiary') => (
    <ZolvaButton {...button} theme={theme} align="center" showLoader={isBusy} disabled={button.disabled || isBusy} />
  );
  // They often take the place of what led to them, under an impatient finger.
  useLayoutEffect(noteMovement, []);

  return (
    <View style={styles.growing}>
      <View style={[styles.growing, styles.content]}>{children}</View>
      <View style={styles.buttons}>
        <InFooterContext value>
          {main && buttonOf(main)}
          {other && buttonOf(other, 'tertiary')}
        </InFooterContext>
      </View>
    </View>
  );
}

type QuestionProps = {question: string; yes: Omit<Button, 'text'>; no: Omit<Button, 'text'>};

export function QuestionPanel({question, yes, no}: QuestionProps) {
  return (
    <WithButtons main={{...yes, text: 'Yes'}} other={{...no, text: 'No'}}>
      <ZolvaIcon icon="Question" customSize={64} align="left" />
      <ZolvaHeading customSize={24}>{question}</ZolvaHeading>
    </WithButtons>
  );
}

/** `lead` is the question up to the number. */
export const removalQuestion = (lead: string, msisdn: string) => `${lead}\n${formatPhoneNumberWithSpacing(msisdn)}?`;

export function FailurePanel({failure, button, textSize = 16}: {failure: Failure; button?: Button; textSize?: number}) {
  const blue = useInfoBlue();
  return (
    <WithButtons main={button}>
      <ZolvaIcon icon="Info" customSize={64} customColor={blue} align="left" />
      <View role="alert">
        <ZolvaHeading customSize={32}>{failure.title}</ZolvaHeading>
        <ZolvaText customSize={textSize}>{failure.description}</ZolvaText>
      </View>
    </WithButtons>
  );
}

/** The panels that read the same in both sets of screens. */
export function CommonPanel({logic}: {logic: SubscriberLogic}) {
  if (logic.panel?.kind === 'info') return <BalanceInfo />;
  if (logic.panel?.kind === 'stopSharing') return <StopSharing logic={logic} />;
  return logic.panel?.kind === 'stopReceiving' ? <StopReceiving logic={logic} from={logic.panel.from} /> : null;
}

function BalanceInfo() {
  return (
    <View>
      <ZolvaHeading size="small">Your shareable data balance.</ZolvaHeading>
      <ZolvaText customSize={16}>
        {
          "Some data bundles cannot be shared and won't be included here. You can view all the data you have available on the dashboard."
        }
      </ZolvaText>
    </View>
  );
}

function StopSharing({logic}: {logic: SubscriberLogic}) {
  const {beneficiaries, renewalDate} = logic.queries;
  const allowance = beneficiaries?.dataShareDetails;
  const red = useIsDarkMode() ? hexCrimsonDark : hexCrimson;

  return (
    <WithButtons
      main={{text: 'Stop sharing', isBusy: logic.isLoading, onPress: logic.handleDataShareStatus}}
      other={{text: 'Cancel', disabled: logic.isLoading, onPress: logic.closePanel}}>
      <ZolvaIcon icon="Fault" customSize={64} customColor={red} align="left" />
      <View>
        <ZolvaHeading customSize={24}>Do you want to stop sharing data?</ZolvaHeading>
        <ZolvaText customSize={16}>
          {isUsedUp(allowance)
            ? `You've reached your ${allowance?.allowableActivityCount}-edit limit this month. If you'd like to resume sharing data with your contacts, you'll only be able to re-add them from ${renewalDate}.`
            : "To resume sharing data with your contacts, you'll need to re-add them."}
        </ZolvaText>
      </View>
    </WithButtons>
  );
}

/** `from` is whoever shared when the question was asked: a newer list may name nobody, or this number itself. */
function StopReceiving({logic, from}: {logic: SubscriberLogic; from: string}) {
  return (
    <QuestionPanel
      question="Would you like to stop receiving the shared data?"
      yes={{isBusy: logic.isLoading, onPress: () => logic.handleRemoveBeneficiary(from, logic.msisdn)}}
      no={{disabled: logic.isLoading, onPress: logic.closePanel}}
    />
  );
}

const styles = StyleSheet.create({
  growing: {flexGrow: 1},
  content: {gap: SPACING},
  buttons: {gap: SPACING, paddingVertical: SPACING},
});
