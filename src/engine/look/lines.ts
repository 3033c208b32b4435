export const INK = '#3b2f2f';
export const SHADE = '#3c285a';
