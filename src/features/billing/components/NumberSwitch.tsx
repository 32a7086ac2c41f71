import type {LinkedNumberSummary} from '@/core/api/records/user';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {ZolvaHeaderBar} from '@/shell/ZolvaHeaderBar';
import type {NumberChoice} from '../account';

type NumberSwitchProps = NumberChoice & {
  title?: string;
  /** The numbers on offer; all linked ones by default. */
  numbers?: LinkedNumberSummary[];
};

/** Always names the number whose figures stand under it. */
export function NumberSwitch({msisdn, select, title = 'View bill for', numbers}: NumberSwitchProps) {
  const isDefault = msisdn === useDefaultMsisdn();

  return (
    <ZolvaHeaderBar
      numberSwitch
      heading={isDefault ? 'Default number' : 'Linked number'}
      dropdownTitle={title}
      selectedLinkedNumbers={numbers}
      shownNumber={msisdn}
      onNumberChosen={select}
    />
  );
}
