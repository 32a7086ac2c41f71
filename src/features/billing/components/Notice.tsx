import {View} from 'react-native';
import {ZolvaAlert, type ZolvaAlertProps} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {Panel, SPACING} from './layout';

/** A message inside a card. */
export function Alert(alert: ZolvaAlertProps) {
  return (
    <View role="alert">
      <ZolvaAlert
        theme="opaque"
        icon="Fault"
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
  );
}

type NoticeProps = ZolvaAlertProps & {action?: {text: string; onPress: () => unknown}};

/** Stands where a tab has nothing to show, and offers the way on if there is one. */
export function Notice({action, ...alert}: NoticeProps) {
  return (
    <Panel>
      <Alert {...alert} />
      {action && <ZolvaButton text={action.text} theme="tertiary" align="center" onPress={() => action.onPress()} />}
    </Panel>
  );
}

export function LoadNotice({title, onRetry}: {title: string; onRetry: () => unknown}) {
  return <Notice title={title} body="Please try again later." action={{text: 'Refresh', onPress: onRetry}} />;
}
