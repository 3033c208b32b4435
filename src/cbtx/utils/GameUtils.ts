export const GameUtils = {
  /** With zeros in front, up to three digits. */
  getZeroNum: (value: number): string => String(value).padStart(3, '0'),
};
