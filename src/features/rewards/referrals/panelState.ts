/**
 * Holds the state of the Tribeo referral panel and the rules by which it changes. Presses,
 * measurements and the course of a referral arrive as events at panelAfter, which returns the next
 * state without side effects, so it can serve as a reducer. The panel's type is not stored:
 * panelTypeOf derives it from the state and the window's height.
 */
export type ReferralPanelState = {
  /** The panel is collapsed. */
  showlitleDetail: boolean;
  isLearnMoreOpen: boolean;
  showContactList: boolean;
  /** The notice about the limit stays closed for the rest of the visit. */
  isNoticeClosed: boolean;
  contentHeight: number;
};

export type PanelEvent =
  | {type: 'grip' | 'learnMore' | 'noticeClosed' | 'pick' | 'pickerClosed' | 'confirmed' | 'listFailed'}
  | {type: 'measured'; height: number; windowHeight: number};

export const FIRST_PANEL: ReferralPanelState = {
  showlitleDetail: true,
  isLearnMoreOpen: false,
  showContactList: false,
  isNoticeClosed: false,
  contentHeight: 0,
};

/**
 * In a window of 1000 the border is 840: a height of 840 is not yet tall, 841 is.
 */
const isTall = (height: number, windowHeight: number) => height > 0.84 * windowHeight;

export function panelAfter(panel: ReferralPanelState, event: PanelEvent): ReferralPanelState {
  switch (event.type) {
    case 'grip':
      // With "Learn more" open, the grip closes only that and leaves the panel full. Otherwise it
      // switches between collapsed and full.
      return {...panel, showlitleDetail: !panel.isLearnMoreOpen && !panel.showlitleDetail, isLearnMoreOpen: false};
    case 'learnMore':
      // Opening "Learn more" needs the full panel, and closing it collapses the panel again.
      return {...panel, showlitleDetail: panel.isLearnMoreOpen, isLearnMoreOpen: !panel.isLearnMoreOpen};
    case 'noticeClosed':
      return {...panel, isNoticeClosed: true};
    case 'pick':
      return {...panel, showContactList: true, isLearnMoreOpen: false};
    case 'pickerClosed':
      return {...panel, showContactList: false};
    case 'confirmed':
    case 'listFailed':
      // Both expand the panel, so that the list or its failure can be seen.
      return {...panel, showlitleDetail: false};
    case 'measured': {
      // Rounded down so that fractions of a point do not count as new content: 840.9 becomes 840.
      const contentHeight = Math.floor(event.height);
      // A covered screen measures nothing, and the same content again must not undo the grip.
      if (contentHeight === 0 || contentHeight === panel.contentHeight) return panel;
      // Tall content expands a collapsed panel, but no measurement collapses an open one.
      return {
        ...panel,
        contentHeight,
        showlitleDetail: panel.showlitleDetail && !isTall(contentHeight, event.windowHeight),
      };
    }
  }
}

/** "custom" is as high as the content. */
export type PanelType = 'none' | 'small' | 'long' | 'very-long' | 'custom';

/**
 * The collapsed state goes before the height, so tall content is still small while collapsed.
 */
export function panelTypeOf(panel: ReferralPanelState, windowHeight: number): PanelType {
  if (panel.showlitleDetail) return 'small';
  return isTall(panel.contentHeight, windowHeight) ? 'very-long' : 'custom';
}
