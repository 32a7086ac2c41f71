import type {OutOfBundleOption} from '@/core/api/records/billing';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {showNotice} from '@/design-system/ZolvaToast';
import {useSegment} from '../account';
import {flipOption} from '../changes';
import type {SwitchSection} from './sections';

type OptionSwitchProps = {section: SwitchSection; option: OutOfBundleOption; msisdn: string};

export function OptionSwitch({section, option, msisdn}: OptionSwitchProps) {
  const segment = useSegment();
  // On this page, a switch that went off says so itself.
  const ownSuccess = !!option.flag;
  const {run: flip, isBusy, sending} = useChange(flipOption(section, msisdn, option), {ownEnding: true, ownSuccess});

  async function change(isOn: boolean) {
    const ending = await flip({isOn, segment});
    const isPlain = ending?.kind === 'done' && !isOn;
    if (ending?.words && !ending.isTold && !isPlain)
      showNotice({...ending.words, icon: ending.kind === 'done' ? 'Info' : 'Fault'});
  }

  return (
    <ZolvaSwitch
      aria-label={`${textOf(option.bundleType)} ${section.spokenAs}`}
      value={sending?.isOn ?? !!option.flag}
      changeOnPress={false}
      // Nobody knows what a press would change while the service has not said how it stands.
      disabled={isBusy || option.flag == null}
      onFlip={() => void change(!option.flag)}
    />
  );
}
