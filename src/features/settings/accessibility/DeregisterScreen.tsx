import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {DeregisterForm} from './DeregisterForm';

/** The form on a page of its own, for a link. */
export function DeregisterScreen() {
  return (
    <ZolvaSafeAreaView pageTitle="Disability" customNavCloseButton="ChevronLeft" bottomSpacer={false}>
      <DeregisterForm />
    </ZolvaSafeAreaView>
  );
}
