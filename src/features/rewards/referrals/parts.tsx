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

export function OutcomeIcon({isReferred, icon}: {isReferred: boolean; icon?: string}) {
  const red = useIsDarkMode() ? '#FD4B5B' : '#DB0316';
  const usual = isReferred ? 'MultipleUsers' : 'Fault';
  return <ZolvaIcon icon={icon || usual} customSize={64} customColor={isReferred ? undefined : red} />;
}
