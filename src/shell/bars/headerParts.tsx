import {StyleSheet} from 'react-native';
import {useGoBack} from '@/core/navigation/useGoBack';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexPearl, hexRaven} from '@/design-tokens/palette';

export function LogoTitle({testID}: {testID?: string}) {
  const color = useIsDarkMode() ? hexPearl : hexRaven;
  return (
    <ZolvaIcon
      icon="Orvane"
      aria-label="Orvane"
      customWidth={80}
      customHeight={40}
      customColor={color}
      testID={testID}
    />
  );
}

export function Title({title}: {title?: string}) {
  return <ZolvaText>{title}</ZolvaText>;
}

export function HeaderBackButton({icon}: {icon?: string}) {
  const goBack = useGoBack();
  return <ZolvaIcon aria-label="Back" icon={icon || 'ChevronLeft'} size="large" onPress={goBack} style={styles.back} />;
}

const styles = StyleSheet.create({back: {marginLeft: ZolvaConst.baseContainerSpacing / 2}});
