import {useState} from 'react';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {WizardFrame} from '../components/WizardFrame';
import {InsuranceQuoteOfferScreen} from '../offer/InsuranceQuoteOfferScreen';
import {QuoteStep, type StepProps} from '../steps';
import {CyberSimInsurance} from './CyberSimInsurance';
import {BrandSelection, DeviceSelection, ModelSelection, RouterInsurance} from './listSteps';
import {QuoteConfirm} from './QuoteConfirm';
import {moved, NO_SELECTION, type ChosenModel} from './selection';

export function InsuranceQuoteScreen() {
  const isDarkMode = useIsDarkMode();
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const [selection, setSelection] = useState(NO_SELECTION);
  const {step, device, model} = selection;

  const chooseDevice = (id: number, type: string) => setSelection(moved({...NO_SELECTION, device: {id, type}}, 1));
  const chooseModel = (chosen: Partial<ChosenModel>) =>
    setSelection(moved({...selection, model: {...model, ...chosen}}, 1));
  const stepBack = () => setSelection(moved(selection, -1));

  function drawStep(onError: StepProps['onError']) {
    switch (step) {
      case QuoteStep.DeviceSelection:
        return <DeviceSelection onCardPress={chooseDevice} onError={onError} />;
      case QuoteStep.BrandSelection:
        return (
          <BrandSelection
            device={device}
            onCardPress={(brandId, brandName) => chooseModel({id: 0, name: '', brandId, brandName})}
            onError={onError}
          />
        );
      case QuoteStep.ModelSelection:
        return (
          <ModelSelection
            brandId={model.brandId}
            onCardPress={(id, name) => chooseModel({id, name})}
            onError={onError}
          />
        );
      case QuoteStep.RouterInsurance:
        return (
          <RouterInsurance
            onSelect={(id, name, brandId, brandName) => chooseModel({id, name, brandId, brandName})}
            onError={onError}
          />
        );
      case QuoteStep.CyberSim:
        return <CyberSimInsurance onContinue={name => chooseModel({name, brandName: 'cyber sim'})} />;
      case QuoteStep.QuoteOffer:
        return <InsuranceQuoteOfferScreen isStep />;
      case QuoteStep.QuoteConfirm:
        return <QuoteConfirm device={device} model={model} quoteId={0} goToEdit={stepBack} onError={onError} />;
    }
  }

  return (
    <WizardFrame
      pageTitle="Get a quote"
      onBack={step === QuoteStep.DeviceSelection ? undefined : stepBack}
      {...(step === QuoteStep.QuoteOffer && {
        gradientBgColor: isDarkMode ? 'sunriseDark' : 'darkModeGradientBlue',
        gradientBgHeight: windowHeight,
      })}>
      {drawStep}
    </WizardFrame>
  );
}
