import type { PageFunctions } from './messages.ts';

const post = postMessage.bind(self);
const waiting = new Map<number, (answer: never) => void>();
let calls = 0;

/** Calls a function of the web page, which does what a worker can't do. */
export function callPage<K extends keyof PageFunctions>(
  name: K,
  ...values: Parameters<PageFunctions[K]>
): Promise<Awaited<ReturnType<PageFunctions[K]>>> {
  const call = calls++;
  post({ call, name, values });
  return new Promise((done) => waiting.set(call, done));
}

export function onAnswer(call: number, answer: unknown): void {
  waiting.get(call)?.(answer as never);
  waiting.delete(call);
}
