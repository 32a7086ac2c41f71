import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppStore} from '@/core/stores/useAppStore';

/** Who is signed in, as the screens show it. What is not known is the empty text; only a profile that came says "none". */
export function useIdentity() {
  const {userData: query} = useDataContext();
  const profile = query.data;
  const user = useAppStore(state => state.appStoreZust.userData);
  const email = textOf(user?.email);
  return {
    profile: query,
    displayName: textOf(profile?.displayName),
    avatar: textOf(profile?.avatar),
    username: email.includes('@') ? email : (formatPhoneNumberWithSpacing(user?.phoneNumber) ?? ''),
  };
}
