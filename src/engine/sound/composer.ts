/** Web worker of `orchestra.ts`: receives the recorded notes, then renders scores to samples. */
import { type Band, cut, render } from './tune.ts';

let band: Band = {};

addEventListener('message', ({ data, ports: [asked] }) => {
  if (data instanceof Float32Array) {
    band = cut(data);
    return;
  }
  const made = render(data, band);
  asked.postMessage(made, [made.samples.buffer]);
});
