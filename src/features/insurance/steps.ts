export const QuoteStep = {
  DeviceSelection: 'deviceSelection',
  BrandSelection: 'brandSelection',
  ModelSelection: 'modelSelection',
  CyberSim: 'cyberSim',
  RouterInsurance: 'routerInsurance',
  QuoteOffer: 'quoteOffer',
  QuoteConfirm: 'quoteConfirm',
} as const;
export type QuoteStep = (typeof QuoteStep)[keyof typeof QuoteStep];

export const CallMeBackStep = {
  ReasonSelection: 'reasonSelection',
  DescriptionDetail: 'descriptionDetail',
  CellPhoneDetail: 'cellPhoneDetail',
  PolicyNumberDetail: 'policyNumberDetail',
  TimeDetail: 'TimeDetail',
} as const;
export type CallMeBackStep = (typeof CallMeBackStep)[keyof typeof CallMeBackStep];

/** A message puts the wizard's page error in the place of the step. */
export type StepProps = {onError: (message: string) => void};
