import { Skinned } from './skinned';

/** Shows an image. Events `loaded` and `failed` are sent with the path of the current skin. */
export class Image extends Skinned {}
