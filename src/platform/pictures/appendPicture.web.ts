import type {AppendPicture} from './types';

export const appendPicture: AppendPicture = async (form, part, {path}, name) =>
  form.append(part, await (await fetch(path)).blob(), name);
