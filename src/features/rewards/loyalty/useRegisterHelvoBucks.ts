import {useNavigationState} from '@react-navigation/native';
import {create} from 'zustand';
import {useBorrowedMsisdn} from '@/core/homeData/selectedNumber';
import {onSignOut} from '@/core/session/signOuts';

/** The last choice, with the key of the stack that it was made in. The next visit is a new stack, and so starts afresh. */
const useChoice = create<{visit?: string; msisdn?: string}>(() => ({}));

onSignOut(() => useChoice.setState({}, true));

/**
 * The number to register, or whose points are shown. It is borrowed as on any screen, so the default number comes back
 * on leaving, but the landing and the store follow each other's choice.
 */
export function useRegisterHelvoBucks() {
  const visit = useNavigationState(stack => stack.key);
  const [msisdn] = useBorrowedMsisdn(useChoice(choice => (choice.visit === visit ? choice.msisdn : undefined)));
  return {msisdn, select: (chosen: string) => useChoice.setState({visit, msisdn: chosen})};
}
