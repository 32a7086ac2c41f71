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

  const handleReasonSelection = (id: number, title: string) => answer({reason: {id, title}});
  const handleDescriptionContinue = (description: string) => answer({description});
  const handleCellphoneContinue = (cellphone: string) => answer({cellphone});
  const handlePolicyNumberContinue = (policyNumber: string) => answer({policyNumber});
  const handlePolicyNumberSkip = () => answer({policyNumber: ''});

  function handleTimeSlotSelection(id: number, title: string) {
    const timeSlot = {id, title};
    answer({timeSlot});
    log.info('Call me back request completed:', {...request, timeSlot});
  }

  function drawStep(handleError: StepProps['onError']) {
    switch (step) {
      case CallMeBackStep.ReasonSelection:
        return <ReasonSelection onCardPress={handleReasonSelection} onError={handleError} />;
      case CallMeBackStep.DescriptionDetail:
        return <DescriptionDetail onContinue={handleDescriptionContinue} onError={handleError} />;
      case CallMeBackStep.CellPhoneDetail:
        return <CellPhoneDetail onContinue={handleCellphoneContinue} />;
      case CallMeBackStep.PolicyNumberDetail:
        return <PolicyNumberDetail onContinue={handlePolicyNumberContinue} onSkip={handlePolicyNumberSkip} />;
      case CallMeBackStep.TimeDetail:
        return <TimeDetail onCardPress={handleTimeSlotSelection} onError={handleError} />;
    }
  }

  return (
    <WizardFrame pageTitle="Call Me Back" onBack={stepBefore && (() => setStep(stepBefore))}>
      {drawStep}
    </WizardFrame>
  );
}
