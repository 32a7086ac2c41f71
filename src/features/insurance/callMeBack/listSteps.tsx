import {useState} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ChoiceList, ListStep} from '../components/ListStep';
import type {CallMeBackOption} from '../data/records';
import {useInsuranceApi} from '../data/useInsuranceApi';
import type {StepProps} from '../steps';
import {ConsentSheet} from './ConsentSheet';

type OptionStepProps = StepProps & {onCardPress: (id: number, title: string) => void};

const cardOf = ({title}: CallMeBackOption) => ({title, customTitleMarginleft: 16});

export function ReasonSelection({onCardPress, onError}: OptionStepProps) {
  const {getCallMeBackReasons} = useInsuranceApi();
  return (
    <ListStep
      heading="What can we help with?"
      load={getCallMeBackReasons}
      emptyMessage="No reasons found!"
      cardOf={cardOf}
      onChoose={({id, title}) => onCardPress(id, title)}
      onError={onError}
    />
  );
}

/** Reports a slot once the request for it has been sent. */
export function TimeDetail({onCardPress, onError}: OptionStepProps) {
  const {getCallMeBackTimeSlots} = useInsuranceApi();
  const [asked, setAsked] = useState<{slot: CallMeBackOption; isRefused?: boolean}>();
  const report = useGuardedAction(onCardPress);

  return (
    <>
      <ChoiceList
        heading="When would you like us to call?"
        load={getCallMeBackTimeSlots}
        emptyMessage="No time slots found!"
        cardOf={cardOf}
        chosen={asked?.isRefused ? undefined : asked?.slot}
        onChoose={slot => setAsked({slot})}
        onError={onError}
      />
      {asked && (
        <ConsentSheet
          onSent={() => report(asked.slot.id, asked.slot.title)}
          onRefused={() => setAsked({...asked, isRefused: true})}
          onClose={() => setAsked(undefined)}
        />
      )}
    </>
  );
}
