import {useEffect} from 'react';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {getAppConfigKXL} from '@/core/config/appConfig';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';

const RETRY_MS = 10_000;

/** Shown in place of the app until there is a configuration to start with. */
export function AppConfigMaintenanceScreen() {
  useEffect(() => {
    const retrying = setInterval(getAppConfigKXL, RETRY_MS);
    return () => clearInterval(retrying);
  }, []);

  return (
    <ZolvaBottomSheet
      open
      dismissible={false}
      showCloseButton={false}
      renderButtons={false}
      minHeightPercent={80}
      contentIcon="error"
      title={TECHNICAL_ISSUE.title}
      subTitle={TECHNICAL_ISSUE.description}
    />
  );
}
