import {useGoBack} from '@/core/navigation/useGoBack';
import {ZolvaSafeAreaView, type ZolvaSafeAreaViewProps} from './ZolvaSafeAreaView';

type DeadEndPageProps = {title: string} & Pick<
  ZolvaSafeAreaViewProps,
  'pageErrorTitle' | 'pageErrorSubTitle' | 'pageErrorIcon' | 'pageErrorIconInfo'
>;

/** Stands in for a screen that was opened without its subject, as by a link without parameters. */
export function DeadEndPage({title, ...notice}: DeadEndPageProps) {
  return (
    <ZolvaSafeAreaView
      {...notice}
      pageTitle={title}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      pageError
      pageErrorBtnText="Go back"
      pageErrorBtnPressed={useGoBack()}
    />
  );
}
