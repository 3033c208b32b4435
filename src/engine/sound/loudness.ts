/** Applies a second-order filter in place. */
function filter(samples: Float32Array, [b0, b1, b2]: number[], [a1, a2]: number[]): void {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < samples.length; i++) {
    const x = samples[i];
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    samples[i] = y;
  }
}

/** Weights the samples by how the ear hears them (ITU-R BS.1770). */
function weigh(samples: Float32Array, rate: number): Float32Array {
  const heard = samples.slice();
  let k = Math.tan((Math.PI * 1681.974) / rate);
  let [damped, all] = [k / 0.70718, 1 + k / 0.70718 + k * k];
  const [high, middle] = [1.58486, 1.25872];
  filter(
    heard,
    [(high + middle * damped + k * k) / all, (2 * (k * k - high)) / all, (high - middle * damped + k * k) / all],
    [(2 * (k * k - 1)) / all, (1 - damped + k * k) / all],
  );
  k = Math.tan((Math.PI * 38.1355) / rate);
  [damped, all] = [k / 0.50033, 1 + k / 0.50033 + k * k];
  filter(heard, [1, -2, 1], [(2 * (k * k - 1)) / all, (1 - damped + k * k) / all]);
  return heard;
}

const mean = (values: number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;
const level = (power: number): number => 10 * Math.log10(power) - 0.691;

/** Returns the loudness in LUFS. Adds silence, because very short sounds can't be measured. */
export function loudness(samples: Float32Array, rate: number): number {
  const heard = weigh(samples, rate);
  const step = rate / 10;
  const steps: number[] = [0, 0, 0];
  for (let at = 0; at < heard.length; at += step) {
    let power = 0;
    for (const value of heard.subarray(at, at + step)) power += value * value;
    steps.push(power / step);
  }
  steps.push(0, 0, 0);
  const blocks = steps.slice(3).map((_, i) => mean(steps.slice(i, i + 4)));
  const loud = blocks.filter((power) => level(power) > -70);
  const least = mean(loud) / 10;
  return level(mean(loud.filter((power) => power > least)));
}
