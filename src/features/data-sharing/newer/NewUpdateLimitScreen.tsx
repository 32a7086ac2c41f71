import {textOf} from '@/core/format/values';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack} from '@/core/navigation/useGoBack';
import {EditorPage} from '../components/EditorPage';
import {gigabytesIn} from '../rules/limit';
import {LimitEditor} from './LimitEditor';

export function NewUpdateLimitScreenWrapper({route: {params}}: ScreenProps<'UpdateLimitScreen'>) {
  const goBack = useGoBack();

  return (
    <EditorPage params={params} leave={goBack}>
      {(owner, beneficiary, finish) => (
        <LimitEditor
          owner={owner}
          selectedBeneficiary={beneficiary}
          shareableBalance={gigabytesIn(textOf(params?.shareableBundle))}
          onClose={goBack}
          onFinish={finish}
        />
      )}
    </EditorPage>
  );
}
