import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {hexPearl, hexRaven} from '@/design-tokens/palette';

export function Logo({testID}: {testID?: string}) {
  const color = useIsDarkMode() ? hexPearl : hexRaven;
  return <ZolvaIcon icon="Orvane" customWidth={80} customHeight={40} customColor={color} testID={testID} />;
}
