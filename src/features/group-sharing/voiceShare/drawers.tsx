import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsDrawer} from '@/component-package/ZdsDrawer';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {isPressMeant} from '@/core/interaction/movement';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {useInfoBlue} from '@/design-system/theme/useInfoBlue';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import {keepNumbersWhole} from './format';

type Choice = {text: string; onPress: () => void; disabled?: boolean};

export type QuestionProps = {open: boolean; isBusy: boolean; onConfirm: () => void; onCancel: () => void};

const ICON_SIZE = 52;

/**
 * What a drawer holds: content that scrolls on a low screen, over a primary and a secondary button. The primary one takes
 * no press before the user can have read it.
 */
export function DrawerBody({children, choices = []}: {children: ReactNode; choices?: Choice[]}) {
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        {choices.map(({text, onPress, disabled}, index) => (
          <ZdsButton
            key={text}
            variant={index === 0 ? 'primary' : 'secondary'}
            size="default"
            disabled={disabled}
            onPress={() => (index > 0 || isPressMeant()) && onPress()}>
            {text}
          </ZdsButton>
        ))}
      </View>
    </>
  );
}

type ErrorDrawerProps = {title?: string; message?: string; button: Choice; onClose: () => void};

export function ErrorDrawer({title, message, button, onClose}: ErrorDrawerProps) {
  const blue = useInfoBlue();
  return (
    <ZdsDrawer open aria-label={title} onClose={onClose}>
      <DrawerBody choices={[button]}>
        <ZdsIcon name="Info" size={ICON_SIZE} colour={blue} />
        <View role="alert" style={styles.texts}>
          <ZdsText size="HeadingS">{title}</ZdsText>
          <ZdsText size="Body">{message}</ZdsText>
        </View>
      </DrawerBody>
    </ZdsDrawer>
  );
}

type QuestionDrawerProps = QuestionProps & {title: string; answers: [yes: string, no: string]; warning?: string};

export function QuestionDrawer({open, title, warning, answers: [yes, no], ...props}: QuestionDrawerProps) {
  const {isBusy, onConfirm, onCancel} = props;
  const isDarkMode = useIsDarkMode();
  const red = isDarkMode ? hexCrimsonDark : hexCrimson;
  return (
    <ZdsDrawer open={open} aria-label={title} onClose={onCancel}>
      <DrawerBody
        choices={[
          {text: yes, onPress: onConfirm, disabled: isBusy},
          {text: no, onPress: onCancel},
        ]}>
        <ZdsIcon name={warning ? 'Fault' : 'Question'} size={ICON_SIZE} colour={warning ? red : inkOf(isDarkMode)} />
        <ZdsText size="HeadingS">{keepNumbersWhole(title)}</ZdsText>
        {!!warning && <ZdsText size="Body">{warning}</ZdsText>}
      </DrawerBody>
    </ZdsDrawer>
  );
}

export function VoiceShareStopSharingBeneficiaryDrawer({contactName, ...props}: QuestionProps & {contactName: string}) {
  const title = `Would you like to stop receiving voice minutes from ${contactName || 'the host'}?`;
  return <QuestionDrawer {...props} title={title} answers={['Yes', 'No']} />;
}

const styles = StyleSheet.create({
  content: {gap: 16, paddingVertical: 16},
  texts: {gap: 16},
  buttons: {alignItems: 'center', gap: 16, paddingBottom: 24},
});
