// These colours aren't in `shapes.ts`, because `tools/image-style.ts` uses them and can't import that file.

/** Colour of outlines. */
export const INK = '#3b2f2f';
/** Colour of shadows, which are translucent. */
export const SHADE = '#3c285a';
