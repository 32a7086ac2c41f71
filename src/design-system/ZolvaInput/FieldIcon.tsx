import {TouchableOpacity} from 'react-native';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';

type FieldIconProps = {icon?: string; text?: string; label?: string; testID?: string; onPress?: () => void};

const spokenNames: Record<string, string> = {Phonebook: 'Choose a contact'};

// Narrower at the sides, where the field and the reset icon lie.
const HIT_SLOP = {top: 16, bottom: 16, left: 24, right: 8};

export function FieldIcon({icon, text, label, testID, onPress}: FieldIconProps) {
  const content = icon ? (
    <ZolvaIcon testID={testID} icon={icon} text={text} customSize={16} pressable={false} />
  ) : (
    <ZolvaText testID={testID} customSize={16}>
      {text}
    </ZolvaText>
  );
  if (!onPress) return content;
  return (
    <TouchableOpacity
      role="button"
      aria-label={label || text || spokenNames[icon ?? ''] || icon}
      hitSlop={HIT_SLOP}
      onPress={() => onPress()}>
      {content}
    </TouchableOpacity>
  );
}
