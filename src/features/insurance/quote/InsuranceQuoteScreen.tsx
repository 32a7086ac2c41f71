/*
 * Runs the quote wizard from one state object that holds the current step, the device and the
 * model. A step reports its answer to a handler, which stores it and moves on through
 * withStepMoved; that function picks the path by device type. The frame receives drawStep as its
 * child and supplies the error handler that the loading steps report to.
 */
import {useState} from 'react';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {WizardFrame} from '../components/WizardFrame';
import {InsuranceQuoteOfferScreen} from '../offer/InsuranceQuoteOfferScreen';
import {QuoteStep, type StepProps} from '../steps';
import {CyberSimInsurance} from './CyberSimInsurance';
import {BrandSelection, DeviceSelection, ModelSelection, RouterInsurance} from './listSteps';
import {QuoteConfirm} from './QuoteConfirm';
import {NO_SELECTION, withStepMoved, type ChosenModel} from './selection';

export function InsuranceQuoteScreen() {
  const isDarkMode = useIsDarkMode();
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const [selection, setSelection] = useState(NO_SELECTION);
  const {step, device, model} = selection;

  // Only the given fields of the model are replaced. The next selection is built from the one of
  // this render, so calling it twice within a render still moves a single step.
  const chooseModel = (chosen: Partial<ChosenModel>) =>
    setSelection(withStepMoved({...selection, model: {...model, ...chosen}}, 1));
  // Going back changes the step alone, and the answers given so far are kept.
  const stepBack = () => setSelection(withStepMoved(selection, -1));

  // Starting from NO_SELECTION drops the brand and model of an earlier device. The new type must
  // be in place before the move, because it decides which step comes second.
  const handleDeviceSelection = (id: number, type: string) =>
    setSelection(withStepMoved({...NO_SELECTION, device: {id, type}}, 1));
  // The empty id and name clear a model that was chosen under another brand before the user
  // stepped back.
  const handleBrandSelection = (brandId: number, brandName: string) =>
    chooseModel({id: 0, name: '', brandId, brandName});
  const handleModelSelection = (id: number, name: string) => chooseModel({id, name});
  const handleRouterSelection = (id: number, name: string, brandId: number, brandName: string) =>
    chooseModel({id, name, brandId, brandName});
  // The phone number takes the place of the model name. Both ids are still 0 here, since choosing
  // the device reset them.
  const handleCyberSimContinue = (name: string) => chooseModel({name, brandName: 'cyber sim'});

  function drawStep(handleError: StepProps['onError']) {
    switch (step) {
      case QuoteStep.DeviceSelection:
        return <DeviceSelection onCardPress={handleDeviceSelection} onError={handleError} />;
      case QuoteStep.BrandSelection:
        return <BrandSelection device={device} onCardPress={handleBrandSelection} onError={handleError} />;
      case QuoteStep.ModelSelection:
        return <ModelSelection brandId={model.brandId} onCardPress={handleModelSelection} onError={handleError} />;
      case QuoteStep.RouterInsurance:
        return <RouterInsurance onSelect={handleRouterSelection} onError={handleError} />;
      case QuoteStep.CyberSim:
        return <CyberSimInsurance onContinue={handleCyberSimContinue} />;
      case QuoteStep.QuoteOffer:
        return <InsuranceQuoteOfferScreen isStep />;
      case QuoteStep.QuoteConfirm:
        // Only the router and cyber sim paths end here, so editing returns to the router list or
        // the number question.
        return <QuoteConfirm device={device} model={model} quoteId={0} goToEdit={stepBack} onError={handleError} />;
    }
  }

  // The first step gets no back handler. On steps other than the offer the spread value is false,
  // which adds no props, so the frame keeps its own background.
  return (
    <WizardFrame
      pageTitle="Get a quote"
      onBack={step === QuoteStep.DeviceSelection ? undefined : stepBack}
      {...(step === QuoteStep.QuoteOffer && {
        gradientBgColor: isDarkMode ? 'sunriseDark' : 'darkModeGradientBlue',
        gradientBgHeight: windowHeight,
        // White could not be read on the dark theme's yellow.
        gradientBgColorLightContext: isDarkMode,
      })}>
      {drawStep}
    </WizardFrame>
  );
}
