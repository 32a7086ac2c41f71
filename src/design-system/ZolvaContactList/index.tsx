import {useState, type ComponentType, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {ZolvaBottomSheet} from '../ZolvaBottomSheet';
import {ContactSearch, type ContactSearchOptions} from './ContactSearch';
import {NumberQuestion} from './NumberQuestion';
import type {ContactSelection} from './phoneBook';
import {PagePlaceholder} from './Placeholder';
import {useChoice, type Choice} from './useChoice';
import {usePhoneBook, type PhoneBook, type PhoneBookOptions} from './usePhoneBook';

export type {ContactSelection, PickerContact} from './phoneBook';

/** What the page presentation asks of its screen frame. */
export type ContactPageFrame = ComponentType<{
  pageTitle: string;
  customNavCloseButton: 'Close';
  navCloseButtonAlign: 'right';
  isEnableCustomNavCloseButtonPressed: boolean;
  customNavCloseButtonPressed: () => void;
  scrollEnabled: boolean;
  children: ReactNode;
}>;

type Answer =
  | {multipleSelect?: false; onContactSelected?: (selection: ContactSelection) => void}
  | {multipleSelect: true; onContactSelected?: (selections: ContactSelection[]) => void};

type Page = {
  /** A whole page, "Buy for someone else", instead of a sheet. */
  someoneelse: true;
  frame: ContactPageFrame;
};

type ZolvaContactListProps = ContactSearchOptions &
  PhoneBookOptions &
  Answer &
  (Page | {someoneelse?: false}) & {
    /** A sheet that has closed itself opens again once this has been off. */
    showList?: boolean;
    onDismiss?: () => void;
  };

/** Lets the user choose a number: from the phone book, from recent and linked numbers, or by typing one. */
export function ZolvaContactList(props: ZolvaContactListProps) {
  // All state lives in the opening, so that the next one starts clean.
  return props.showList ? <Opening {...props} /> : null;
}

function Opening(props: ZolvaContactListProps) {
  const book = usePhoneBook(props);
  const [isClosed, setIsClosed] = useState(false);

  const handleDismiss = () => {
    setIsClosed(true);
    props.onDismiss?.();
  };

  const choice = useChoice(
    props.multipleSelect
      ? undefined
      : selection => {
          props.onContactSelected?.(selection);
          handleDismiss();
        },
  );

  const close = () => {
    if (props.multipleSelect) {
      props.onContactSelected?.(
        choice.selected.map(({contact, entry}) => ({name: contact.name, phoneNumber: entry.number})),
      );
    }
    handleDismiss();
  };

  const views = <Views options={props} book={book} choice={choice} />;

  if (props.someoneelse) {
    const isLoading = book.status === 'asking' || book.status === 'reading';
    return (
      <props.frame
        pageTitle="Buy for someone else"
        customNavCloseButton="Close"
        navCloseButtonAlign="right"
        isEnableCustomNavCloseButtonPressed={book.status === 'asking' || book.status === 'refused'}
        customNavCloseButtonPressed={() => {
          close();
          goBackOrHome();
        }}
        scrollEnabled={false}>
        <View style={styles.page}>
          {!isLoading && views}
          <PagePlaceholder isShown={isLoading} />
        </View>
      </props.frame>
    );
  }

  return (
    <ZolvaBottomSheet
      aria-label={choice.opened ? 'Select a number.' : 'Contacts'}
      open={book.status !== 'asking' && !isClosed}
      minHeightPercent={90}
      dismissible={false}
      scrollEnabled={false}
      paddingContent={false}
      bottomSpace={false}
      closeButtonText={choice.opened ? 'Back' : 'Close'}
      closeButtonTextPress={choice.opened ? choice.goBack : close}
      actionText={choice.selected.length > 0 ? 'Apply' : undefined}
      actionTextPress={close}>
      {views}
    </ZolvaBottomSheet>
  );
}

function Views({options, book, choice}: {options: ContactSearchOptions; book: PhoneBook; choice: Choice}) {
  if (choice.opened) return <NumberQuestion contact={choice.opened} choice={choice} />;
  return <ContactSearch {...options} book={book} choice={choice} />;
}

const styles = StyleSheet.create({page: {flex: 1}});
