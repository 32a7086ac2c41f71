export type Money = {
  value?: number | string;
  /** unit, for example R, GB, MB, MIN, UNITS. */
  uom?: string;
  /** Ready to show, for example R12,50. */
  displayName?: string;
};
