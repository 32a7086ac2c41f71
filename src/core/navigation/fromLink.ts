/** Marks the parameters of a screen that a link from outside has opened. */
export const LINK_MARK = {isFromLink: true};

/** Whether a screen's texts are a stranger's. Such a screen shows none of them as the operator's own words. */
export const isFromLink = (params?: object) =>
  params !== undefined && 'isFromLink' in params && params.isFromLink === LINK_MARK.isFromLink;
