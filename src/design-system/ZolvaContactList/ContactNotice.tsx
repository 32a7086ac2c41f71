/*
 * Explains why the contact list is empty and what to do instead, with wording chosen by `kind`.
 * Only a refused permission adds a button that opens the settings.
 */
import {StyleSheet, View} from 'react-native';
import {permissions} from '@/platform/permissions';
import {Pressable} from '@/platform/pressable';
import {useInfoBlue} from '../theme/useInfoBlue';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';

const TYPE_IT = 'Type in the phone number.';

/**
 * The keys are also the accepted values of `kind`, so an entry added here widens the prop by
 * itself. An empty `text` leaves out the second line, as for `absent`, whose title already says
 * what to do.
 */
const notices = {
  absent: {title: TYPE_IT, text: ''},
  refused: {title: 'No contacts found.', text: `Please grant permissions to access your contacts. ${TYPE_IT}`},
  read: {title: 'No contacts found.', text: `We have not found any contacts in your phone book. ${TYPE_IT}`},
  unreadable: {title: 'Your contacts couldn’t load.', text: `We could not read your phone book. ${TYPE_IT}`},
  invalidNumber: {
    title: 'This is not a valid cellphone number.',
    text: 'Type in a South African cellphone number, starting with 0, 27 or +27.',
  },
};

/** Why there are no rows. */
export function ContactNotice({kind}: {kind: keyof typeof notices}) {
  // `kind` has to be one of the keys above, as there is no fallback text.
  const {title, text} = notices[kind];
  const blue = useInfoBlue();
  return (
    <View aria-live="polite" style={styles.notice}>
      <ZolvaIcon icon="Info" customSize={24} customColor={blue} />
      <ZolvaText bold customSize={14}>
        {title}
      </ZolvaText>
      {!!text && <ZolvaText customSize={12}>{text}</ZolvaText>}
      {kind === 'refused' && (
        <Pressable role="button" aria-label="Open Settings" hitSlop={16} onPress={() => permissions.openSettings()}>
          <ZolvaText bold customSize={12}>
            Open Settings
          </ZolvaText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({notice: {alignItems: 'flex-start', gap: 8, paddingVertical: 16}});
