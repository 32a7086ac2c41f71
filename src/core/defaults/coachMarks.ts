export type CoachMark = {id: string; viewedCount: number};

/** The one-time hints. One list for the whole run: counts are raised in place, and restored into these rows at start. */
export const coachMarksDefaultList: CoachMark[] = [
  {id: 'bottomsheetCloseBtn', viewedCount: 0},
  {id: 'homeRechargeCards', viewedCount: 0},
  {id: 'homeRechargeCardsDropdownPulse', viewedCount: 0},
  {id: 'homeAvatarPulse', viewedCount: 0},
  {id: 'rechargeSlider', viewedCount: 0},
  {id: 'storiesNavGuide', viewedCount: 0},
  {id: 'appletsOrder', viewedCount: 0},
  {id: 'appletsEditShake', viewedCount: 0},
];
