import {Pressable, StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {RadioCircle} from '../RadioCircle';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaAvatar} from '../ZolvaAvatar';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaText} from '../ZolvaText';
import type {PickerContact} from './phoneBook';

type ContactCardProps = {
  contact: PickerContact;
  /** Given only in multiple selection, where the row carries a mark. */
  isSelected?: boolean;
  onPress: () => void;
};

export function ContactCard({contact, isSelected, onPress}: ContactCardProps) {
  const isDarkMode = useIsDarkMode();
  const [first, second] = contact.phoneNumbers ?? [];
  const name = contact.name?.trim();
  const number = second ? 'Multiple numbers' : formatPhoneNumberWithSpacing(first?.number);
  const hasMark = isSelected !== undefined;

  return (
    <View>
      <Pressable
        role={hasMark ? 'checkbox' : 'button'}
        aria-label={name ? `${name}, ${number}` : number}
        aria-checked={isSelected}
        onPress={onPress}
        style={({pressed}) => [styles.row, pressed && {backgroundColor: inkOf(isDarkMode)}]}>
        {({pressed}) => {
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
              {hasMark && (
                <RadioCircle
                  testID={`contact-${contact.id}-phone-${first?.number}-radio`}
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
