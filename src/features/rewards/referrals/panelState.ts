import type {Outcome} from './rules';

export type ReferralPanelState = {
  isFull: boolean;
  isLearnMoreOpen: boolean;
  showContactList: boolean;
  isReferring: boolean;
  outcome?: Outcome;
  contentHeight: number;
};

export type PanelEvent =
  | {type: 'grip' | 'learnMore' | 'pick' | 'pickerClosed' | 'chosen' | 'confirmed' | 'listFailed'}
  | {type: 'answered'; outcome: Outcome}
  | {type: 'measured'; height: number; windowHeight: number};

export const FIRST_PANEL: ReferralPanelState = {
  isFull: false,
  isLearnMoreOpen: false,
  showContactList: false,
  isReferring: false,
  contentHeight: 0,
};

const isTall = (height: number, windowHeight: number) => height > 0.84 * windowHeight;

export function panelAfter(panel: ReferralPanelState, event: PanelEvent): ReferralPanelState {
  switch (event.type) {
    case 'grip':
      return {...panel, isFull: panel.isLearnMoreOpen || !panel.isFull, isLearnMoreOpen: false};
    case 'learnMore':
      return {...panel, isFull: !panel.isLearnMoreOpen, isLearnMoreOpen: !panel.isLearnMoreOpen};
    case 'pick':
      return {...panel, showContactList: true, isLearnMoreOpen: false};
    case 'pickerClosed':
      return {...panel, showContactList: false};
    case 'chosen':
      return {...panel, isReferring: true};
    case 'answered':
      return {...panel, isReferring: false, outcome: event.outcome};
    case 'confirmed':
      return {...panel, isFull: true, outcome: undefined, showContactList: panel.outcome?.isReferred === false};
    case 'listFailed':
      return {...panel, isFull: true};
    case 'measured': {
      const contentHeight = Math.floor(event.height);
      // A covered screen measures nothing, and the same content again must not undo the grip.
      if (contentHeight === 0 || contentHeight === panel.contentHeight) return panel;
      return {...panel, contentHeight, isFull: panel.isFull || isTall(contentHeight, event.windowHeight)};
    }
  }
}

/** "custom" is as high as the content. */
export type PanelType = 'none' | 'small' | 'long' | 'very-long' | 'custom';

export function panelTypeOf(panel: ReferralPanelState, windowHeight: number): PanelType {
  if (panel.isReferring) return 'none';
  if (panel.outcome) return 'long';
  if (!panel.isFull) return 'small';
  return isTall(panel.contentHeight, windowHeight) ? 'very-long' : 'custom';
}
