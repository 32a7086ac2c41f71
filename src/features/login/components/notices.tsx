import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useInfoBlue} from '@/design-system/theme/useInfoBlue';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {isEmail} from '../credentials';
import {Step} from './FormFrame';

export type NoticeProps = {
  title: string;
  message?: string;
  /** Screen readers announce it at once. */
  isError?: boolean;
  footer?: ReactNode;
  children?: ReactNode;
};

/** A step that tells the user something. */
export function NoticeStep({title, message, isError, footer, children}: NoticeProps) {
  const blue = useInfoBlue();
  return (
    <Step footer={footer}>
      <ZolvaIcon icon="Info" customSize={64} customColor={blue} />
      <View role={isError ? 'alert' : undefined} style={styles.texts}>
        <ZolvaHeading>{title}</ZolvaHeading>
        {!!message && <ZolvaText customSize={16}>{message}</ZolvaText>}
        {children}
      </View>
    </Step>
  );
}

/** `redirectEvent` takes the username over to the other mode: from login to registration, or back. */
type LookupNoticeProps = {friendlyUsername: string; redirectEvent: () => void};

export function UserNotFound({friendlyUsername, redirectEvent}: LookupNoticeProps) {
  return (
    <NoticeStep
      title="Register for Orvane ID."
      message={`The profile linked to ${friendlyUsername} was not found, go back to check your details or register for Orvane ID using these credentials.`}
      footer={<ZolvaButton text="Register" align="center" onPress={redirectEvent} />}
    />
  );
}

export function UserFound({friendlyUsername, redirectEvent}: LookupNoticeProps) {
  const kind = isEmail(friendlyUsername) ? 'eMail' : 'number';
  return (
    <NoticeStep
      title="Try a different number or eMail."
      message={`The ${kind} already exists. Please go back and try a different ID or log in with this one.`}
      footer={<ZolvaButton text="Login" align="center" onPress={redirectEvent} />}
    />
  );
}

const styles = StyleSheet.create({
  texts: {marginTop: 8},
});
