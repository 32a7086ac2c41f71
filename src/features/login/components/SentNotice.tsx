import {StyleSheet, View} from 'react-native';
import {ZolvaLoadingIndicator} from '@/design-system/ZolvaLoadingIndicator';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {Resend} from '../useResend';
import {NoticeStep, type NoticeProps} from './notices';
import {TextLink} from './TextLink';

/** Says that a message was sent only once it was, and offers to send it again. */
export function SentNotice({sending, footer, ...notice}: NoticeProps & {sending: Resend}) {
  const {answer} = sending;
  if (!answer) {
    return (
      <View style={styles.waiting}>
        <ZolvaLoadingIndicator align="center" />
      </View>
    );
  }

  const shown = answer.failure ? {title: 'Error', message: answer.failure, isError: true} : notice;
  return (
    <NoticeStep
      {...shown}
      footer={
        <>
          {footer}
          <View style={styles.resend}>
            <ResendLine {...sending} />
          </View>
        </>
      }
    />
  );
}

function ResendLine({isSending, secondsLeft, resend}: Resend) {
  if (isSending) return <ZolvaLoadingIndicator />;
  if (secondsLeft > 0) return <ZolvaText mutedOpacity={0.64}>{`Resend available in: ${secondsLeft}s`}</ZolvaText>;
  return (
    <TextLink bold underline onPress={resend}>
      Resend
    </TextLink>
  );
}

const styles = StyleSheet.create({
  waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  resend: {height: 48, justifyContent: 'center'},
});
