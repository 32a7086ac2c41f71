import {View} from 'react-native';
import {ZolvaAlert, type ZolvaAlertProps} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {SPACING} from './layout';

type NoticeProps = ZolvaAlertProps & {action?: {text: string; onPress: () => unknown}};

/** Stands where a tab has nothing to show, and offers the way on if there is one. */
export function Notice({action, ...alert}: NoticeProps) {
  return (
    <View role="alert" style={{gap: SPACING}}>
      <ZolvaAlert
        neumorphic={false}
        theme="opaque"
        variant="none"
        icon="Fault"
        customIconSize={64}
        boldTitle
        customTitleSize={24}
        align="left"
        spacing={SPACING / 2}
        closeIcon={false}
        shadow={false}
        {...alert}
      />
      {action && <ZolvaButton text={action.text} theme="tertiary" align="center" onPress={() => action.onPress()} />}
    </View>
  );
}

export function LoadNotice({title, onRetry}: {title: string; onRetry: () => unknown}) {
  return <Notice title={title} body="Please try again later." action={{text: 'Refresh', onPress: onRetry}} />;
}
