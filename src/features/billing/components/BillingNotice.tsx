import {View} from 'react-native';
import {ZolvaAlert, type ZolvaAlertProps} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {Panel, SPACING} from './layout';

type NoticeProps = ZolvaAlertProps & {action?: {text: string; onPress: () => unknown}};

/** Stands where a good answer leaves nothing to show, and offers the way on if there is one. */
export function BillingNotice({action, ...alert}: NoticeProps) {
  return (
    <Panel>
      <View role="alert">
        <ZolvaAlert
          theme="opaque"
          icon="Info"
          customIconSize={64}
          boldTitle
          customTitleSize={24}
          align="left"
          spacing={SPACING / 2}
          padding={false}
          shadow={false}
          {...alert}
        />
      </View>
      {action && <ZolvaButton text={action.text} theme="tertiary" align="center" onPress={() => action.onPress()} />}
    </Panel>
  );
}
