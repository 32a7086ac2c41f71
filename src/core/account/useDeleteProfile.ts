import {deleteUserProfile} from '@/core/api/user';
import {useDataContext} from '@/core/homeData/useDataContext';
import {log} from '@/core/log';
import {showLoading, showResult} from '@/core/stores/overlay';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {storeProfile} from './storeProfile';
import {TECHNICAL_ISSUE} from './technicalIssue';

/** Deletes the picture and display name that the gateway keeps; the login stays. The result sheet tells the outcome. */
export function useDeleteProfile() {
  const {msisdn, userData} = useDataContext();

  const handleDeleteProfile = useGuardedAction(async () => {
    const release = showLoading();
    try {
      const {status, title, description, icon} = (await deleteUserProfile(msisdn)) ?? {};
      const isDeleted = status === 'Success';
      if (isDeleted) {
        void userData.refetch();
        void storeProfile({displayName: undefined, avatar: undefined, profileCompletion: undefined});
      }
      if (isDeleted || title)
        showResult({title, description: isDeleted ? '' : description, icon, errorTriggerEvent: 'Done'});
      else showResult(TECHNICAL_ISSUE);
    } catch (error) {
      log.warn('deleteUserProfile error:', error);
      showResult(TECHNICAL_ISSUE);
    } finally {
      release();
    }
  });

  return {handleDeleteProfile};
}
