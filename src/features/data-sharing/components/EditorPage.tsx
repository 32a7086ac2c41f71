import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {isRecord} from '@/core/helpers/json';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {beneficiaryOf, type DataShareBeneficiary} from '../records/records';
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
  /** As the route has it: a link brings none, or a text. */
  selectedBeneficiary: unknown;
  children: (owner: string, beneficiary: DataShareBeneficiary) => ReactNode;
};

/** The page on which a picked contact is added to the group of the number that was being managed. */
export function EditorPage({selectedBeneficiary, children}: EditorPageProps) {
  const [owner] = useManagedMsisdn();
  const insets = useSafeInsets();
  const beneficiary = beneficiaryOf(isRecord(selectedBeneficiary) ? selectedBeneficiary : {});

  if (!owner || !beneficiary.beneficiaryMsisdn) return <DeadEndPage title={FRAME.pageTitle} />;

  return (
    <ZolvaSafeAreaView {...FRAME}>
      <ScrollView contentContainerStyle={[styles.body, {paddingBottom: insets.bottom + SPACING}]}>
        {children(owner, beneficiary)}
      </ScrollView>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({body: {flexGrow: 1, padding: SPACING, paddingTop: SPACING / 2}});
