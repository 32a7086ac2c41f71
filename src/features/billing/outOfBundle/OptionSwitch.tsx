import {useState} from 'react';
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
  const [wanted, setWanted] = useState<boolean>();
  const {serviceOptionId = '', flag} = option;
  const bundleType = textOf(option.bundleType);
  const queryKey = optionsKey(section, msisdn);
  const readAgain = () => queryClient.invalidateQueries({queryKey});

  const change = useGuardedAction(async () => {
    const action = !flag;
    setWanted(action);
    try {
      await section.change(msisdn, {serviceOptionId, bundleType, action}, segment);
      if (action) tell(section.switchedOn(bundleType.toLowerCase()));
      // What is known now, should the new read fail.
      queryClient.setQueryData<OutOfBundleOption[]>(queryKey, options =>
        options?.map(each => (each.serviceOptionId === serviceOptionId ? {...each, flag: action} : each)),
      );
      await readAgain();
    } catch (error) {
      tell('Your setting could not be changed. Please try again later.', 'Fault');
      // Without an answer, the change may have been made all the same.
      if (!replyOfFailure(error)) void readAgain();
    }
    setWanted(undefined);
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
