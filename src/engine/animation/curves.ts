export type Curve = (t: number) => number;

export const expoOut: Curve = (t) => (t >= 1 ? 1 : 1 - 2 ** (-10 * t));
export const easeIn =
  (rate: number): Curve =>
  (t) =>
    t ** rate;
export const easeInOut =
  (rate: number): Curve =>
  (t) =>
    t < 0.5 ? (2 * t) ** rate / 2 : 1 - (2 - 2 * t) ** rate / 2;
export const sineInOut: Curve = (t) => (1 - Math.cos(Math.PI * t)) / 2;
export const backIn: Curve = (t) => t * t * (2.70158 * t - 1.70158);
export const backOut: Curve = (t) => 1 - backIn(1 - t);
export const elasticIn: Curve = (t) =>
  t <= 0 ? 0 : t >= 1 ? 1 : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1 - 0.075) * 2 * Math.PI) / 0.3);
