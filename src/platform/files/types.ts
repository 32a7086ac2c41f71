/** Saves a file among the user's downloads, or fails. `name` includes its extension. Needs the "storage" permission. */
export type SaveDownload = (file: {name: string; base64: string; mimeType: string}) => Promise<void>;
