/** Web worker of `render-sounds.ts`: receives the recorded notes, then renders scores to samples. */
import { type Instruments, render, splitRecording } from './tune.ts';

let band: Instruments = {};

addEventListener('message', ({ data, ports: [asked] }) => {
  if (data instanceof Float32Array) {
    band = splitRecording(data);
    return;
  }
  const made = render(data, band);
  asked.postMessage(made, [made.samples.buffer]);
});
