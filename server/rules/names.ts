/** Characters that show nothing, such as direction marks. The last one is an empty Braille pattern. */
const INVISIBLE = /[\p{Default_Ignorable_Code_Point}\u2800]/gu;

/** Returns the name of a player or clan without what nobody sees. Phone keyboards, for instance, add a space after a word. */
export const cleanName = (typed: string): string => typed.replace(INVISIBLE, '').replace(/\s+/g, ' ').trim();
