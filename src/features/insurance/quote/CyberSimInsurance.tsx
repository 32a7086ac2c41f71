/*
 * Asks for the cellphone number of a SIM, either typed or picked from the phone book, and hands it
 * on as text. Both ways write to the same state, and validity is worked out from that state on
 * each render, so the button and the error message cannot disagree.
 */
import {useState} from 'react';
import {formatSouthAfricanNumberContactList, parseRecipient} from '@/core/format/phone';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {log} from '@/core/log';
import {QuestionStep} from '@/design-system/QuestionStep';
import {ZolvaContactList} from '@/design-system/ZolvaContactList';
import {permissions} from '@/platform/permissions';

/**
 * Its length of 12, ten digits and two spaces, is also the field's minimum and maximum and the
 * point from which an invalid number is reported.
 */
const SHAPE = '000 000 0000';
const RATIONALE = {
  title: 'Contacts',
  message: 'This app would like to view your contacts.',
  buttonPositive: 'Ok',
  buttonNegative: 'Cancel',
};

export function CyberSimInsurance({onContinue}: {onContinue: (number: string) => void}) {
  const isAndroid = useAppDimensions(state => state.appDimensions.platformOs === 'android');
  const [text, setText] = useState('');
  const [isPicking, setIsPicking] = useState(false);
  const isValid = parseRecipient(text) !== undefined;

  // Off Android the list opens without asking here; on Android it opens only on 'granted'. If the
  // request throws, the error is logged and the list stays as it was.
  async function openPhoneBook() {
    try {
      setIsPicking(!isAndroid || (await permissions.ask('contacts', RATIONALE)) === 'granted');
    } catch (error) {
      log.error('Error fetching contacts:', error);
    }
  }

  // A picked number that the formatter turns into nothing is entered as it stands and then judged
  // like a typed one. A contact without a number leaves the text alone.
  return (
    <QuestionStep
      heading="What is the device's cellphone number?"
      headingSize="large"
      field={{
        name: 'cellphone',
        'aria-label': 'Cellphone number',
        inputType: 'cellphone',
        placeholder: SHAPE,
        minLength: SHAPE.length,
        maxLength: SHAPE.length,
        resetText: false,
        rightIcon: 'Phonebook',
        onRightIconPress: openPhoneBook,
      }}
      answer={text}
      canContinue={isValid}
      error={text.length >= SHAPE.length && !isValid ? 'Enter a valid cellphone number.' : undefined}
      onChange={setText}
      onContinue={() => onContinue(text)}>
      <ZolvaContactList
        showList={isPicking}
        customNewNumberHeader="Insure for a new number."
        onContactSelected={({phoneNumber}) =>
          phoneNumber && setText(formatSouthAfricanNumberContactList(phoneNumber) || phoneNumber)
        }
        onDismiss={() => setIsPicking(false)}
      />
    </QuestionStep>
  );
}
