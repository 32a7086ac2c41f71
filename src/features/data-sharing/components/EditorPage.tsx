import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {isRecord} from '@/core/helpers/json';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown} from '@/core/navigation/useGoBack';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {beneficiaryOf, type DataShareBeneficiary} from '../records';
import {FRAME, SPACING} from './parts';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    UpdateLimitScreen: {
      /** The number that shares. */
      msisdn?: string;
      selectedBeneficiary?: DataShareBeneficiary;
      shareableBundle?: string;
      contactReopen?: number;
    };
  }
}

type EditorPageProps = {
  /** A link brings no beneficiary, or a text. */
  params: ScreenProps<'UpdateLimitScreen'>['route']['params'];
  leave: () => void;
  /** `finish` leaves as soon as the page is the one shown, so that no answered form is met again. */
  children: (owner: string, beneficiary: DataShareBeneficiary, finish: () => void) => ReactNode;
};

/** The page on which a picked contact is added to the group of the number that was being managed. */
export function EditorPage({params, leave, children}: EditorPageProps) {
  const [owner] = useManagedMsisdn();
  const insets = useSafeInsets();
  const finish = useCloseWhenShown(leave);
  const chosen: unknown = params?.selectedBeneficiary;
  const beneficiary = beneficiaryOf(isRecord(chosen) ? chosen : {});

  // Without the number that was managed, the contact would join the group of another one.
  if (!owner || owner !== params?.msisdn || !beneficiary.beneficiaryMsisdn)
    return <DeadEndPage title={FRAME.pageTitle} />;

  return (
    <ZolvaSafeAreaView {...FRAME}>
      <ScrollView contentContainerStyle={[styles.body, {paddingBottom: insets.bottom + SPACING}]}>
        {children(owner, beneficiary, finish)}
      </ScrollView>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({body: {flexGrow: 1, padding: SPACING, paddingTop: SPACING / 2}});
