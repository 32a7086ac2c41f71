import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

/** Stands in for a page until its data is there. */
export function LoadingPage() {
  return (
    <>
      <ZolvaSafeAreaView showNav={false} />
      <AppLoadingScreen blurBg />
    </>
  );
}
