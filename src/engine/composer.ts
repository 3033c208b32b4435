/** The worker of `speaker.ts`: turns notes into samples. */
import { RATE, render } from './tune.ts';

addEventListener('message', ({ data, ports: [asked] }) => {
  const samples = render(data);
  asked.postMessage([RATE, samples], [samples.buffer]);
});
