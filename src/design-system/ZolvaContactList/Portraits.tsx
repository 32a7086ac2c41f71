import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {gradientBodyDark, gradientBodyLightDarker} from '@/design-tokens/palette';
import {useIsDarkMode} from '../theme';
import {ZolvaAvatar} from '../ZolvaAvatar';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import type {PickerContact} from './phoneBook';
import type {Choice} from './useChoice';

const LONGEST_NAME = 12;

const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
} as const;

export function RecentRow({contacts, choice}: {contacts: readonly PickerContact[]; choice: Choice}) {
  return (
    <ScrollView {...sideways} contentContainerStyle={styles.recents}>
      {contacts.map((contact, index) => {
        const number = formatPhoneNumberWithSpacing(contact.phoneNumbers?.[0]?.number);
        return (
          <Pressable
            key={index}
            role="button"
            aria-label={contact.name ? `${contact.name}, ${number}` : number}
            onPress={() => choice.pickContact(contact)}
            style={({pressed}) => [styles.portrait, pressed && styles.pressed]}>
            <View style={{width: 40}}>
              <ZolvaAvatar source={contact.thumbnail || 'defaultAvatar'} size={40} />
            </View>
            <ZolvaText customSize={12}>{number}</ZolvaText>
            {!!contact.name && <ZolvaText customSize={14}>{contact.name}</ZolvaText>}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

export function SelectionStrip({choice}: {choice: Choice}) {
  const backgroundColor = useIsDarkMode() ? gradientBodyDark : gradientBodyLightDarker;
  return (
    <ScrollView {...sideways} style={styles.strip} contentContainerStyle={styles.selection}>
      {choice.selected.map(({contact, entry, key}) => {
        const name = contact.name || (formatPhoneNumberWithSpacing(entry.number) ?? '');
        return (
          <Pressable
            key={key}
            role="button"
            aria-label={`Remove ${name}`}
            onPress={() => choice.pickNumber(contact, entry)}
            style={styles.portrait}>
            <View style={{width: 56}}>
              <ZolvaAvatar source={contact.thumbnail || 'defaultAvatar'} size={56} />
              <View style={[styles.badge, {backgroundColor}]}>
                <ZolvaIcon icon="Minus" size="small" />
              </View>
            </View>
            <ZolvaText customSize={12} numberOfLines={1}>
              {name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name}
            </ZolvaText>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  recents: {paddingTop: 8, paddingBottom: 16},
  strip: {flexGrow: 0, flexShrink: 0},
  selection: {paddingVertical: 8, paddingHorizontal: 16},
  portrait: {alignItems: 'center', gap: 4, paddingHorizontal: 8},
  pressed: {opacity: 0.5},
  badge: {
    position: 'absolute',
    top: 2,
    right: -5,
    padding: 4,
    borderRadius: 1000,
    boxShadow: '2px 2px 3px rgba(0, 0, 0, 0.04)',
  },
});
