/** Web worker that renders sounds. The first message contains the recorded notes. */
import { type Instruments, render, splitRecording } from '../sound/tune.ts';

let band: Instruments = {};

addEventListener('message', ({ data, ports: [answerPort] }) => {
  if (data instanceof Float32Array) {
    band = splitRecording(data);
    return;
  }
  const made = render(data, band);
  answerPort.postMessage(made, [made.samples.buffer]);
});
