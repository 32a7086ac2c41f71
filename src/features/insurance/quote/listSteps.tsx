/*
 * Sets up the wizard's four list questions: device type, brand, model and router. Each one gives
 * ListStep a loader from the insurance API, a mapping from record to card and a mapping from the
 * chosen record to the parent's callback. No choice is kept here; the parent stores it and decides
 * which step follows.
 */
import {ListStep} from '../components/ListStep';
import type {InsuranceDeviceModel} from '../data/records';
import {useInsuranceApi} from '../data/useInsuranceApi';
import type {StepProps} from '../steps';
import type {ChosenDevice} from './selection';

/**
 * For the device question the name passed on is the device's type.
 */
type ChoiceProps = StepProps & {onCardPress: (id: number, name: string) => void};

const INDENTED = {customTitleMarginleft: 16};

/**
 * Used for models and routers alike. It returns a new object on each call, so the router step can
 * add a height without touching the model cards.
 */
const modelCardOf = ({name, brand}: InsuranceDeviceModel) => ({
  ...INDENTED,
  title: name,
  subtitle: brand,
  customPaddingRight: 16,
});

/**
 * The type goes along with the id because the wizard chooses its further path by that text, not by
 * the id.
 */
export function DeviceSelection({onCardPress, onError}: ChoiceProps) {
  const {getDevices} = useInsuranceApi();
  return (
    <ListStep
      heading="Which type of device are you looking to insure?"
      load={getDevices}
      emptyMessage="No devices found!"
      cardOf={({type, description, icon}) => ({title: type, subtitle: description, icon})}
      onChoose={({id, type}) => onCardPress(id, type)}
      onError={onError}
    />
  );
}

/**
 * The loader reads the device chosen one step earlier, so this step makes sense only after that
 * choice; the empty selection would ask for id 0 and an empty type.
 */
export function BrandSelection({device, onCardPress, onError}: ChoiceProps & {device: ChosenDevice}) {
  const {listDeviceBrands} = useInsuranceApi();
  return (
    <ListStep
      heading="What is the brand of your device?"
      load={() => listDeviceBrands(device.id, device.type)}
      emptyMessage="No brands found!"
      notOnList="This brand doesn't seem to be on the list of insurable devices."
      cardOf={({name}) => ({...INDENTED, title: name})}
      onChoose={({id, name}) => onCardPress(id, name)}
      onError={onError}
    />
  );
}

/**
 * Needs the id stored by the brand step, where 0 stands for no brand chosen yet.
 */
export function ModelSelection({brandId, onCardPress, onError}: ChoiceProps & {brandId: number}) {
  const {listDeviceModels} = useInsuranceApi();
  return (
    <ListStep
      heading="Choose the device model."
      load={() => listDeviceModels(brandId)}
      emptyMessage="No models found!"
      notOnList="This device doesn't seem to be on the list of insurable devices."
      cardOf={modelCardOf}
      onChoose={({id, name}) => onCardPress(id, name)}
      onError={onError}
    />
  );
}

type RouterInsuranceProps = StepProps & {
  onSelect: (id: number, name: string, brandId: number, brandName: string) => void;
};

/**
 * One choice settles both model and brand, as the router path has no brand step. The record's
 * brand is passed on as a name, with 0 for its id.
 */
export function RouterInsurance({onSelect, onError}: RouterInsuranceProps) {
  const {listRouters} = useInsuranceApi();
  return (
    <ListStep
      heading="Which router do you want to insure?"
      load={listRouters}
      emptyMessage="No routers found!"
      notOnList="This router doesn't seem to be on the list of insurable devices."
      // Their names take two lines.
      cardOf={router => ({...modelCardOf(router), customHeight: 76})}
      onChoose={({id, name, brand}) => onSelect(id, name, 0, brand)}
      onError={onError}
    />
  );
}
