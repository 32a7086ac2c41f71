/** `path` is a whole address, with its scheme. */
export type PickedPicture = {path: string; mime: string};

export type PictureSource = 'camera' | 'gallery';

/** Adds the picture to a form as the file `name`. */
export type AppendPicture = (form: FormData, part: string, picture: PickedPicture, name: string) => Promise<void>;
