/*
 * Asks the lead questions one at a time and hands the collected answers to onSend. The step
 * selects the question, and the answers are kept by step, so moving back and forth loses nothing.
 * After the surname the path forks through a sheet that asks for the ID type; both branches meet
 * again at the contact number, and the eMail address ends the form.
 */
import {useState} from 'react';
import type {PlanDetails} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {PlanQuestion} from '../components/PlanQuestion';
import {checkAnswer} from '../questions';
import {leadQuestions, type HomeInternetLeadAnswers, type IdType, type LeadStep} from './lead';

type Steps = Partial<Record<LeadStep, LeadStep>>;

/**
 * Two steps have no entry because goOn treats them itself: the surname opens the sheet, and the
 * eMail address sends the lead.
 */
const next: Steps = {
  customerName: 'customerSurname',
  idNumber: 'customerContactNumber',
  PassportNumber: 'customerContactNumber',
  customerContactNumber: 'customerEmailAddress',
};

/**
 * This is not the reverse of the table above. Back from the passport leads to the South African ID
 * question, and back from the contact number skips both ID questions. The first step has no entry,
 * so going back there closes the form.
 */
const previous: Steps = {
  customerSurname: 'customerName',
  idNumber: 'customerSurname',
  PassportNumber: 'idNumber',
  customerContactNumber: 'customerSurname',
  customerEmailAddress: 'customerContactNumber',
};

const ID_TYPES = [
  {title: 'South African ID', itemIcon: 'SmartIdCard', boldTitle: true, step: 'idNumber'},
  {title: 'Passport', itemIcon: 'PassportIdCard', boldTitle: true, step: 'PassportNumber'},
] as const;

type HomeInternetFormProps = {
  data?: PlanDetails;
  onSend: (lead: {answers: HomeInternetLeadAnswers; idType: IdType}) => void;
  handleClose: () => void;
};

export function HomeInternetForm({data = {}, onSend, handleClose}: HomeInternetFormProps) {
  const [step, setStep] = useState<LeadStep>('customerName');
  const [answers, setAnswers] = useState<HomeInternetLeadAnswers>({});
  // The starting value is never sent: each path to the last step passes an ID question, and show
  // sets the type there.
  const [idType, setIdType] = useState<IdType>('PASSPORT');
  // The sheet can also close itself through setOpen. The form then still stands at the surname,
  // and "Continue" opens the sheet again.
  const [isAskingIdType, setAskingIdType] = useState(false);
  // What was typed stays when its question comes again, also when that is nothing.
  const text = answers[step] ?? textOf(leadQuestions[step].known(data));

  // The ID type follows the ID question shown last, so stepping back from the passport to the ID
  // number also switches the type to RSAID.
  function show(target: LeadStep) {
    setStep(target);
    if (target === 'idNumber') setIdType('RSAID');
    if (target === 'PassportNumber') setIdType('PASSPORT');
  }

  function goOn() {
    // A known answer that was accepted without typing is not in the state yet, so it is added
    // here. The last step sends this same object, because the state set below only shows in the
    // next render.
    const all = {...answers, [step]: text};
    setAnswers(all);
    if (next[step]) show(next[step]);
    else if (step === 'customerSurname') setAskingIdType(true);
    else {
      handleClose();
      onSend({answers: all, idType});
    }
  }

  function goBack() {
    if (!previous[step]) return handleClose();
    show(previous[step]);
    // The step still has its old value here, although show has already asked for the new one.
    // Coming from the contact number, the sheet therefore opens again over the surname.
    setAskingIdType(step === 'customerContactNumber');
  }

  // A press that arrives once the form has left the surname is ignored, so it can't change the
  // branch already taken.
  function chooseIdType(target: LeadStep) {
    if (step !== 'customerSurname') return;
    setAskingIdType(false);
    show(target);
  }

  return (
    <>
      <PlanQuestion
        question={leadQuestions[step]}
        answer={text}
        verdict={checkAnswer(leadQuestions[step], text)}
        isCovered={isAskingIdType}
        onChange={typed => setAnswers(all => ({...all, [step]: typed}))}
        onContinue={goOn}
        onBack={goBack}
        onClose={handleClose}
      />
      <ZolvaBottomSheet
        open={isAskingIdType}
        setOpen={setAskingIdType}
        title="Which ID type do you have?"
        minHeightPercent={70}>
        <ZolvaListView
          items={ID_TYPES}
          parentStyleCard
          overrideBorderColor
          customListItemsGap={8}
          onPress={({selectedItem}) => chooseIdType(selectedItem.step)}
        />
      </ZolvaBottomSheet>
    </>
  );
}
