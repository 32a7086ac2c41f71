import {parseNumber} from '@/core/format/numbers';
import {returnTo} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {EditorPage} from '../components/EditorPage';
import {SelectedBeneficiary} from './SelectedBeneficiary';

export function UpdateLimitScreen({route: {params}}: ScreenProps<'UpdateLimitScreen'>) {
  const leave = useWhileShown((wantsContact: boolean) =>
    returnTo('SettingsStack', 'DataShareSubscriberScreen', {
      msisdn: params?.msisdn,
      shareableBundle: params?.shareableBundle,
      contactReopen: wantsContact ? parseNumber(params?.contactReopen) + 1 : 0,
    }),
  );

  return (
    <EditorPage params={params} leave={() => leave(false)}>
      {(owner, beneficiary, finish) => (
        <SelectedBeneficiary owner={owner} selectedBeneficiary={beneficiary} onLeave={leave} onFinish={finish} />
      )}
    </EditorPage>
  );
}
