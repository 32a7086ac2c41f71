import {useEffect, useState} from 'react';
import {formatSouthAfricanNumberContactList, parseRecipient} from '@/core/format/phone';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaContactList} from '@/design-system/ZolvaContactList';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {permissions} from '@/platform/permissions';

type CellphoneScreenProps = {
  cellphoneNumber: string;
  setCellphoneNumber: (text: string) => void;
  onContinue: () => void;
};

const RATIONALE = {title: 'Contacts', message: 'This app would like to view your contacts.', buttonPositive: 'Ok'};

export function CellphoneScreen({cellphoneNumber, setCellphoneNumber, onContinue}: CellphoneScreenProps) {
  const [isPicking, setIsPicking] = useState(false);
  const isValid = parseRecipient(cellphoneNumber) !== undefined;

  useEffect(() => void permissions.ask('contacts', RATIONALE), []);

  function openPhoneBook() {
    setCellphoneNumber('');
    setIsPicking(true);
  }

  return (
    <FormStep button={{text: 'Continue', disabled: !isValid, onPress: () => isValid && onContinue()}}>
      <ZolvaHeading size="large">What’s your cellphone number?</ZolvaHeading>
      <ZolvaInput
        name="numberinput"
        aria-label="Cellphone number"
        inputType="cellphone"
        value={cellphoneNumber}
        minLength={10}
        maxLength={12}
        required
        showRequired={false}
        showLabel={false}
        autoFocus
        resetText={false}
        rightIcon="Phonebook"
        rightIconLabel="Choose from contacts"
        customErrorMessage={cellphoneNumber && !isValid ? 'Please enter a valid cellphone number' : undefined}
        onChangeText={setCellphoneNumber}
        onRightIconPress={openPhoneBook}
      />
      <ZolvaContactList
        showList={isPicking}
        customNewNumberHeader="Use a new number"
        onContactSelected={({phoneNumber}) =>
          setCellphoneNumber(formatSouthAfricanNumberContactList(phoneNumber) || (phoneNumber ?? ''))
        }
        onDismiss={() => setIsPicking(false)}
      />
    </FormStep>
  );
}
