import {useEffect, useState} from 'react';
import {formatSouthAfricanNumberContactList, parseRecipient} from '@/core/format/phone';
import {QuestionStep} from '@/design-system/QuestionStep';
import {ZolvaContactList} from '@/design-system/ZolvaContactList';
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
    <QuestionStep
      heading="What’s your cellphone number?"
      headingSize="large"
      field={{
        name: 'numberinput',
        'aria-label': 'Cellphone number',
        inputType: 'cellphone',
        minLength: 10,
        maxLength: 12,
        required: true,
        resetText: false,
        rightIcon: 'Phonebook',
        rightIconLabel: 'Choose from contacts',
        onRightIconPress: openPhoneBook,
      }}
      answer={cellphoneNumber}
      canContinue={isValid}
      error={cellphoneNumber && !isValid ? 'Please enter a valid cellphone number' : undefined}
      onChange={setCellphoneNumber}
      onContinue={onContinue}>
      <ZolvaContactList
        showList={isPicking}
        customNewNumberHeader="Use a new number"
        onContactSelected={({phoneNumber}) =>
          setCellphoneNumber(formatSouthAfricanNumberContactList(phoneNumber) || (phoneNumber ?? ''))
        }
        onDismiss={() => setIsPicking(false)}
      />
    </QuestionStep>
  );
}
