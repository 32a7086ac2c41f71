import {StyleSheet, View} from 'react-native';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import type {ContactChoice} from './contactMethod';

const ROWS = (['SMS', 'eMail', 'Both'] as const).map(title => ({title, boldTitle: true}));

export function ContactMethodScreen({onSelectContactMethod}: {onSelectContactMethod: (choice: ContactChoice) => void}) {
  return (
    <View style={styles.page}>
      <ZolvaHeading paddingBottom={false}>What’s your preferred method of contact?</ZolvaHeading>
      <ZolvaListView
        items={ROWS}
        parentStyleCard
        onPress={({selectedItem}) => onSelectContactMethod(selectedItem.title)}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {gap: 40, padding: 16}});
