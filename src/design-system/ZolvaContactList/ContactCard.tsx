/*
 * Draws one contact as a pressable row, with an avatar, the name if there is one, and a phone
 * number or a note that there are several. It keeps no selection of its own: `isSelected` comes
 * from the caller, and a press hands the contact back through `onPress`.
 */
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Pressable} from '@/platform/pressable';
import {RadioCircle} from '../RadioCircle';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaAvatar} from '../ZolvaAvatar';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaText} from '../ZolvaText';
import type {PhoneEntry, PickerContact} from './phoneBook';

type ContactCardProps = {
  contact: PickerContact;
  /** The number that the row stands for; the contact's first by default. */
  phoneNumber?: PhoneEntry;
  /** Shows that number even when the contact has several. */
  showNumber?: boolean;
  /** The row carries a mark. */
  multipleSelect?: boolean;
  isSelected?: boolean;
  onPress: (contact: PickerContact) => void;
};

/**
 * `onPress` receives the whole contact and not the number shown. A caller with a row for each
 * number has to remember which one the row stands for.
 */
export function ContactCard({contact, showNumber, multipleSelect, isSelected = false, ...props}: ContactCardProps) {
  const isDarkMode = useIsDarkMode();
  // `second` only tells whether the contact has more than one number.
  const [first, second] = contact.phoneNumbers ?? [];
  const entry = props.phoneNumber ?? first;
  // A name of nothing but spaces becomes empty, so the row and its label fall back to the number
  // alone.
  const name = contact.name?.trim();
  // With two numbers and no `showNumber` the row reads "Multiple numbers", even when `phoneNumber`
  // is given.
  const number = second && !showNumber ? 'Multiple numbers' : formatPhoneNumberWithSpacing(entry?.number);

  return (
    <View>
      <Pressable
        role={multipleSelect ? 'checkbox' : 'button'}
        aria-label={name ? `${name}, ${number}` : number}
        aria-checked={multipleSelect ? isSelected : undefined}
        onPress={() => props.onPress(contact)}
        style={({pressed}) => [styles.row, pressed && {backgroundColor: inkOf(isDarkMode)}]}>
        {({pressed}) => {
          // A press paints the row in the ink of the current mode, so text and mark must switch to
          // the opposite one. In dark mode a pressed row therefore counts as light, and in light
          // mode as dark.
          const isOnDark = isDarkMode !== pressed;
          return (
            <>
              <View style={{width: 32}}>
                <ZolvaAvatar source="defaultAvatar" size={32} />
              </View>
              <View style={styles.details}>
                {!!name && (
                  <ZolvaText
                    size="medium"
                    numberOfLines={1}
                    fontFamily={OrvaneSans.regular}
                    fontWeightLight={false}
                    colorFixed={inkOf(isOnDark)}>
                    {name}
                  </ZolvaText>
                )}
                <ZolvaText size="small" colorFixed={inkOf(isOnDark)}>
                  {number}
                </ZolvaText>
              </View>
              {multipleSelect && (
                <RadioCircle
                  testID={`contact-${contact.id}-phone-${entry?.number}-radio`}
                  isSelected={isSelected}
                  isDarkMode={isOnDark}
                />
              )}
            </>
          );
        }}
      </Pressable>
      <ZolvaDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  details: {flex: 1},
});
