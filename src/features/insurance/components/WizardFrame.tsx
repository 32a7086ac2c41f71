import {Fragment, useState, type ReactNode} from 'react';
import {ZolvaSafeAreaView, type ZolvaSafeAreaViewProps} from '@/shell/ZolvaSafeAreaView';
import type {StepProps} from '../steps';

type WizardFrameProps = Omit<ZolvaSafeAreaViewProps, 'children'> & {
  /** Absent on the first step. */
  onBack?: () => void;
  children: (onError: StepProps['onError']) => ReactNode;
};

/** The bar and the page error around a wizard's step. Going back and "Refresh" start the step afresh. */
export function WizardFrame({onBack, children, ...frame}: WizardFrameProps) {
  const [error, setError] = useState<string>();
  const [remounts, setRemounts] = useState(0);

  function refreshPage() {
    setError(undefined);
    setRemounts(count => count + 1);
  }

  function closeSection() {
    onBack?.();
    refreshPage();
  }

  return (
    <ZolvaSafeAreaView
      {...frame}
      routeTitle="Insurance"
      bottomSpacer={false}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      navStackCloseButton={Boolean(onBack)}
      navStackCloseButtonPressed={closeSection}
      pageError={Boolean(error)}
      pageErrorSubTitle={error}
      pageErrorBtnPressed={refreshPage}>
      <Fragment key={remounts}>{children(setError)}</Fragment>
    </ZolvaSafeAreaView>
  );
}
