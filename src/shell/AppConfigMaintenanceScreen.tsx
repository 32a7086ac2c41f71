import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';

/** Shown in place of the app when there is no configuration to start with. */
export function AppConfigMaintenanceScreen() {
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
