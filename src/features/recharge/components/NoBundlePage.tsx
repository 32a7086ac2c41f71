import {useGoBack} from '@/core/navigation/useGoBack';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

/** What a step of a purchase shows when a link has opened it without a bundle. */
export function NoBundlePage({title}: {title?: string}) {
  return (
    <ZolvaSafeAreaView
      pageTitle={title}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      pageError
      pageErrorIcon="Info"
      pageErrorIconInfo
      pageErrorTitle="You haven't chosen a bundle yet."
      pageErrorSubTitle="Choose one under Recharge."
      pageErrorBtnText="Go back"
      pageErrorBtnPressed={useGoBack()}
    />
  );
}
