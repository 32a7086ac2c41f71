import {ScrollView} from 'react-native';
import {ZolvaHeading} from '../ZolvaHeading';
import {ZolvaText} from '../ZolvaText';
import {ContactCard} from './ContactCard';
import type {PickerContact} from './phoneBook';
import type {Choice} from './useChoice';

export function NumberQuestion({contact, choice}: {contact: PickerContact; choice: Choice}) {
  return (
    <ScrollView contentContainerStyle={{paddingHorizontal: 24}}>
      <ZolvaHeading size="medium">Select a number.</ZolvaHeading>
      <ZolvaText size="medium">{contact.name}</ZolvaText>
      {contact.phoneNumbers?.map((entry, index) => (
        <ContactCard
          key={index}
          contact={{...contact, name: entry.label}}
          phoneNumber={entry}
          showNumber
          multipleSelect={choice.isMultiple}
          isSelected={choice.isSelected(contact, entry)}
          onPress={() => choice.pickNumber(contact, entry)}
        />
      ))}
    </ScrollView>
  );
}
