import {useState} from 'react';
import {log} from '@/core/log';
import {WizardFrame} from '../components/WizardFrame';
import {CallMeBackStep, type StepProps} from '../steps';
import {DescriptionDetail} from './DescriptionDetail';
import {ReasonSelection, TimeDetail} from './listSteps';
import {CellPhoneDetail, PolicyNumberDetail} from './numberSteps';
import {EMPTY_REQUEST, type CallMeBackRequest} from './request';

const ORDER = Object.values(CallMeBackStep);

export function InsuranceCallMeBackScreen() {
  const [step, setStep] = useState<CallMeBackStep>(CallMeBackStep.ReasonSelection);
  const [request, setRequest] = useState(EMPTY_REQUEST);
  const place = ORDER.indexOf(step);
  const stepBefore = ORDER[place - 1];

  function answer(given: Partial<CallMeBackRequest>) {
    setRequest({...request, ...given});
    setStep(ORDER[place + 1] ?? step);
  }

  function complete(id: number, title: string) {
    const timeSlot = {id, title};
    answer({timeSlot});
    log.info('Call me back request completed:', {...request, timeSlot});
  }

  function drawStep(onError: StepProps['onError']) {
    switch (step) {
      case CallMeBackStep.ReasonSelection:
        return <ReasonSelection onCardPress={(id, title) => answer({reason: {id, title}})} onError={onError} />;
      case CallMeBackStep.DescriptionDetail:
        return <DescriptionDetail onContinue={description => answer({description})} onError={onError} />;
      case CallMeBackStep.CellPhoneDetail:
        return <CellPhoneDetail onContinue={cellphone => answer({cellphone})} />;
      case CallMeBackStep.PolicyNumberDetail:
        return (
          <PolicyNumberDetail
            onContinue={policyNumber => answer({policyNumber})}
            onSkip={() => answer({policyNumber: ''})}
          />
        );
      case CallMeBackStep.TimeDetail:
        return <TimeDetail onCardPress={complete} onError={onError} />;
    }
  }

  return (
    <WizardFrame pageTitle="Call Me Back" onBack={stepBefore && (() => setStep(stepBefore))}>
      {drawStep}
    </WizardFrame>
  );
}
