/** Web worker that renders sounds. The first message contains the recorded notes. */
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
