/*
 * Holds what both ways of referring share: the picker for a friend's number, and the icon and
 * button label of an outcome. The picker only reports the choice, and the ending that later comes
 * of it decides the icon's colour and the label.
 */
import type {Ending} from '@/core/changes/change';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaContactList, type ContactSelection} from '@/design-system/ZolvaContactList';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {useContactExistingMsisdn} from '@/features/buy';

type FriendPickerProps = {
  isOpen: boolean;
  flattenList?: boolean;
  onChoose: (contact: ContactSelection) => void;
  /** Also follows a choice. */
  onDismiss: () => void;
};

/**
 * The caller owns isOpen and must clear it in onDismiss, or the list stays open after a choice.
 */
export function FriendPicker({isOpen, flattenList, onChoose, onDismiss}: FriendPickerProps) {
  const {linked, recents} = useContactExistingMsisdn();
  return (
    <ZolvaContactList
      showList={isOpen}
      flattenList={flattenList}
      customNewNumberHeader="Refer this number"
      linkedContacts={linked}
      recentContacts={recents}
      onContactSelected={onChoose}
      onDismiss={onDismiss}
    />
  );
}

/** Only after a refusal is there nothing to look at first. */
export const labelAfter = ({kind}: Ending) => (kind === 'refused' ? 'Refer someone else' : 'Done');

/**
 * A done outcome is given no colour here. Other kinds are drawn in red, a lighter one in dark
 * mode.
 */
export function OutcomeIcon({ending: {kind, words}}: {ending: Ending}) {
  const red = useIsDarkMode() ? '#FD4B5B' : '#DB0316';
  return <ZolvaIcon icon={words?.icon ?? ''} customSize={64} customColor={kind === 'done' ? undefined : red} />;
}
