import {useState} from 'react';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {pause} from '@/core/helpers/pause';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {showResult} from '@/core/stores/overlay';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';

export type ResultMessage = {
  title: string;
  subTitle?: string;
  icon: 'success' | 'error';
  /** Follows however the sheet is closed. */
  onDone?: () => void;
};

/** Lets the sheet that asked for the change go first. */
const RESULT_DELAY = 300;

export const failureOf = (title = TECHNICAL_ISSUE.title): ResultMessage => ({
  title,
  subTitle: TECHNICAL_ISSUE.description,
  icon: 'error',
});

/** The screen's own result sheet, and the way to open it. Once the user has left, the app's sheet tells a failure. */
export function useResultSheet() {
  const [resultMessage, setResultMessage] = useState<ResultMessage>();
  const isStillShown = useIsStillShown();

  const resultSheet = resultMessage && (
    <ZolvaBottomSheet
      open
      showCloseButton={false}
      contentIcon={resultMessage.icon}
      title={resultMessage.title}
      subTitle={resultMessage.subTitle}
      bottomButtonText="Done"
      onDismiss={() => {
        setResultMessage(undefined);
        resultMessage.onDone?.();
      }}
    />
  );

  async function tell(message: ResultMessage) {
    await pause(RESULT_DELAY);
    if (isStillShown()) setResultMessage(message);
    else if (message.icon === 'error') showResult({...TECHNICAL_ISSUE, title: message.title});
  }

  return {resultSheet, tell};
}
