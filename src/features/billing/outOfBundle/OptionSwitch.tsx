import {useMutation, useMutationState} from '@tanstack/react-query';
import type {OutOfBundleOption} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';
import {replyOfFailure} from '@/core/gateway/replies';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {queryClient} from '@/core/query/queryClient';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {showToast} from '@/design-system/ZolvaToast';
import {useSegment} from '../account';
import {optionsKey, type SwitchSection} from './sections';

type OptionSwitchProps = {section: SwitchSection; option: OutOfBundleOption; msisdn: string};

const tell = (title: string, icon = 'Info') =>
  showToast({
    data: {
      alertProps: {theme: 'primary', align: 'center', body: '', composition: 'center', icon, variant: 'none', title},
    },
  });

/** Locked from a press until its change, and the read that follows it, have ended. */
export function OptionSwitch({section, option, msisdn}: OptionSwitchProps) {
  const segment = useSegment();
  const {serviceOptionId = '', flag} = option;
  const bundleType = textOf(option.bundleType);
  const queryKey = optionsKey(section, msisdn);
  const mutationKey = [...queryKey, serviceOptionId];
  const readAgain = () => queryClient.invalidateQueries({queryKey});

  const {mutate} = useMutation({
    mutationKey,
    mutationFn: (action: boolean) => section.change(msisdn, {serviceOptionId, bundleType, action}, segment),
    onSuccess(_reply, action) {
      if (action) tell(section.switchedOn(bundleType.toLowerCase()));
      // What is known now, should the new read fail.
      queryClient.setQueryData<OutOfBundleOption[]>(queryKey, options =>
        options?.map(each => (each.serviceOptionId === serviceOptionId ? {...each, flag: action} : each)),
      );
      return readAgain();
    },
    onError(error) {
      tell('Your setting could not be changed. Please try again later.', 'Fault');
      // Without an answer, the change may have been made all the same.
      if (!replyOfFailure(error)) void readAgain();
    },
  });
  const change = useGuardedAction(() => mutate(!flag));
  // Asked by its key, since a change outlives this switch when the user shows another number or leaves.
  const [wanted] = useMutationState({
    filters: {mutationKey, status: 'pending'},
    select: ({state}) => Boolean(state.variables),
  });

  return (
    <ZolvaSwitch
      aria-label={`${bundleType} ${section.spokenAs}`}
      value={wanted ?? !!flag}
      changeOnPress={false}
      disabled={wanted !== undefined}
      onFlip={() => void change()}
    />
  );
}
