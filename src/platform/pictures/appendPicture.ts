import type {AppendPicture} from './types';

// React Native's forms read the file themselves, from a record that the standard type does not know.
export const appendPicture: AppendPicture = async (form, part, {path, mime}, name) =>
  form.append(part, {uri: path, name, type: mime} as unknown as Blob);
