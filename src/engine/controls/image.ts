import { Skinned } from './skinned';

/** A picture by path; events `loaded` and `failed` tell the path of the skin in force. */
export class Image extends Skinned {}
