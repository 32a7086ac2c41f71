import {startTransition, useState, type ReactNode} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {withLeadingZero, withoutSeparators} from '@/core/format/phone';
import {dragHidesKeyboard} from '@/platform/keyboard/dragHidesKeyboard';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaHeading} from '../ZolvaHeading';
import {ZolvaInput} from '../ZolvaInput';
import {ContactCard} from './ContactCard';
import {ContactNotice} from './ContactNotice';
import {matching, typedNumberOf, type PickerContact} from './phoneBook';
import {RowsPlaceholder} from './Placeholder';
import {RecentRow, SelectionStrip} from './Portraits';
import type {Choice} from './useChoice';
import type {PhoneBook} from './usePhoneBook';

export type ContactSearchOptions = {
  recentContacts?: readonly PickerContact[];
  linkedContacts?: readonly PickerContact[];
  searchPlaceholder?: string;
  /** The heading above a typed number. */
  customNewNumberHeader?: string;
  /** The caller's own block above the list. */
  defaultcontactComponent?: () => ReactNode;
};

type ContactSearchProps = ContactSearchOptions & {book: PhoneBook; choice: Choice};

const PAGE = 20;
/** As many as a phone shows at once. The rest of the page follows them. */
const FIRST_ROWS = 10;
/** Separators and the country code do not count, so that a number fits however it is written. */
const LONGEST_SEARCH = 12;

const withNumbers = (contacts: readonly PickerContact[] = []) =>
  contacts.filter(contact => contact.phoneNumbers?.[0]?.number);

export function ContactSearch(props: ContactSearchProps) {
  const {searchPlaceholder = 'Search or type in number', choice} = props;
  const [search, setSearch] = useState('');

  return (
    <View style={styles.fill}>
      <SearchField placeholder={searchPlaceholder} onSearch={setSearch} />
      {choice.selected.length > 0 && <SelectionStrip choice={choice} />}
      <ZolvaDivider cardContext />
      {props.defaultcontactComponent?.()}
      <Contacts key={search} {...props} search={search} />
    </View>
  );
}

/** Holds its own text, so that typing never waits for the list. */
function SearchField({placeholder, onSearch}: {placeholder: string; onSearch: (search: string) => void}) {
  const [text, setText] = useState('');

  const type = (typed: unknown) => {
    if (typeof typed !== 'string' || withLeadingZero(withoutSeparators(typed)).length > LONGEST_SEARCH) return;
    setText(typed);
    startTransition(() => onSearch(typed.trim()));
  };

  return (
    <View style={styles.field}>
      <ZolvaInput neumorphic name="SearchInput" placeholder={placeholder} value={text} onChangeText={type} />
    </View>
  );
}

function Contacts({
  book,
  choice,
  search,
  customNewNumberHeader = 'Recharge a new number.',
  ...props
}: ContactSearchProps & {search: string}) {
  const [pages, setPages] = useState(1);

  const recents = withNumbers(props.recentContacts);
  const linked = withNumbers(props.linkedContacts);
  const rows = search ? matching([...book.rows, ...linked, ...(/\d/.test(search) ? recents : [])], search) : book.rows;
  const typed = rows.length === 0 ? typedNumberOf(search) : undefined;

  const cardOf = (contact: PickerContact, key?: number) => (
    <ContactCard
      key={key}
      contact={contact}
      multipleSelect={choice.isMultiple}
      isSelected={contact.phoneNumbers?.some(entry => choice.isSelected(contact, entry))}
      onPress={choice.pickContact}
    />
  );

  const sections = (
    <View style={styles.sections}>
      {recents.length > 0 && (
        <Section title="Recent.">
          <RecentRow contacts={recents} choice={choice} />
        </Section>
      )}
      {linked.length > 0 && (
        <Section title="Linked.">
          <View style={styles.linked}>{linked.map(cardOf)}</View>
        </Section>
      )}
      {rows.length > 0 && <Section title="All contacts." />}
    </View>
  );

  const inPlaceOfRows = () => {
    if (typed?.isValid) {
      return (
        <View style={styles.sections}>
          <Section title={customNewNumberHeader}>
            {cardOf({id: '-1', name: '', phoneNumbers: [{number: typed.number}]})}
          </Section>
        </View>
      );
    }
    if (typed) return <ContactNotice kind="invalidNumber" />;
    return book.status === 'asking' || book.status === 'reading' ? (
      <RowsPlaceholder />
    ) : (
      <ContactNotice kind={book.status} />
    );
  };

  return (
    <FlatList
      testID="contact-list"
      data={rows.slice(0, pages * PAGE)}
      renderItem={({item}) => cardOf(item)}
      keyExtractor={(_contact, index) => String(index)}
      ListHeaderComponent={search ? null : sections}
      ListEmptyComponent={inPlaceOfRows()}
      onEndReached={() => pages * PAGE < rows.length && setPages(pages + 1)}
      onEndReachedThreshold={2}
      initialNumToRender={FIRST_ROWS}
      maxToRenderPerBatch={PAGE}
      updateCellsBatchingPeriod={20}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dragHidesKeyboard}
      style={styles.fill}
      contentContainerStyle={styles.list}
    />
  );
}

function Section({title, children}: {title: string; children?: ReactNode}) {
  return (
    <>
      <ZolvaHeading customSize={20} paddingBottom={false}>
        {title}
      </ZolvaHeading>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  field: {marginHorizontal: 24, marginBottom: 24},
  list: {paddingHorizontal: 24, paddingBottom: 300},
  sections: {paddingTop: 16},
  linked: {marginBottom: 24},
});
