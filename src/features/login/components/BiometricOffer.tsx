import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {Step} from './FormFrame';
import {TextLink} from './TextLink';

type BiometricOfferProps = {text: string; action: string; onAction: () => void; onSkip: () => void};

export function BiometricOffer({text, action, onAction, onSkip}: BiometricOfferProps) {
  return (
    <Step
      footer={
        <>
          <ZolvaButton text={action} align="center" onPress={onAction} />
          <TextLink testID="biometricsSkipButton" bold underline onPress={onSkip}>
            Skip
          </TextLink>
        </>
      }>
      <ZolvaIcon icon="Scan" customSize={64} />
      <ZolvaHeading paddingBottom={false}>Log in faster with biometrics.</ZolvaHeading>
      <ZolvaText customSize={16}>{text}</ZolvaText>
    </Step>
  );
}
