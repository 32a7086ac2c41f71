export type ShareContent = {message: string; url?: string; title?: string};

/** Opens the share sheet; a browser without one copies the text instead. Fails when neither works. */
export type Share = (content: ShareContent) => Promise<'shared' | 'copied' | 'dismissed'>;
