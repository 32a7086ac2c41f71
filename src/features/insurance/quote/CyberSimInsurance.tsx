import {useState} from 'react';
import {formatSouthAfricanNumberContactList, parseRecipient} from '@/core/format/phone';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {log} from '@/core/log';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaContactList} from '@/design-system/ZolvaContactList';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {permissions} from '@/platform/permissions';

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

  const submit = useGuardedAction(() => isValid && onContinue(text));

  async function openPhoneBook() {
    try {
      setIsPicking(!isAndroid || (await permissions.ask('contacts', RATIONALE)) === 'granted');
    } catch (error) {
      log.error('Error fetching contacts:', error);
    }
  }

  return (
    <FormStep
      heading="What is the device's cellphone number?"
      button={{text: 'Continue', disabled: !isValid, onPress: submit}}>
      <ZolvaInput
        name="cellphone"
        aria-label="Cellphone number"
        inputType="cellphone"
        value={text}
        placeholder={SHAPE}
        minLength={SHAPE.length}
        maxLength={SHAPE.length}
        autoFocus
        showLabel={false}
        resetText={false}
        rightIcon="Phonebook"
        customErrorMessage={text.length >= SHAPE.length && !isValid ? 'Enter a valid cellphone number.' : undefined}
        onChangeText={setText}
        onRightIconPress={openPhoneBook}
        onSubmitEditing={submit}
      />
      <ZolvaContactList
        showList={isPicking}
        customNewNumberHeader="Insure for a new number."
        onContactSelected={({phoneNumber}) =>
          phoneNumber && setText(formatSouthAfricanNumberContactList(phoneNumber) || phoneNumber)
        }
        onDismiss={() => setIsPicking(false)}
      />
    </FormStep>
  );
}
