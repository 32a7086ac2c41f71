import {DimmingPressable} from '../theme/DimmingPressable';
import {ZolvaIcon} from '../ZolvaIcon';
import {spokenName} from '../ZolvaIcon/iconLook';
import {ZolvaText} from '../ZolvaText';
import {fieldStyles} from './styles';

type FieldIconProps = {icon?: string; text?: string; label?: string; testID?: string; onPress?: () => void};

const spokenNames: Record<string, string> = {Phonebook: 'Choose a contact'};

// Narrower at the sides, where the field and the reset icon lie.
const HIT_SLOP = {top: 8, bottom: 8, left: 20, right: 4};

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
    <DimmingPressable
      role="button"
      aria-label={label || text || spokenNames[icon ?? ''] || spokenName(icon ?? '')}
      style={fieldStyles.iconTarget}
      hitSlop={HIT_SLOP}
      onPress={() => onPress()}>
      {content}
    </DimmingPressable>
  );
}
