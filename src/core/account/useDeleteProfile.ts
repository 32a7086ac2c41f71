import {useChange} from '@/core/changes/useChange';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {deleteProfile} from './changes';
import {storeProfile} from './storeProfile';

/** Deletes the picture and display name that the gateway keeps; the login stays. The result sheet tells the outcome. */
export function useDeleteProfile() {
  const msisdn = useDefaultMsisdn();
  const {run} = useChange(deleteProfile);

  async function handleDeleteProfile() {
    const how = await run({msisdn});
    if (how?.kind === 'done')
      await storeProfile({displayName: undefined, avatar: undefined, profileCompletion: undefined});
  }

  return {handleDeleteProfile};
}
