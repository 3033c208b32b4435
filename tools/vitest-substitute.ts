// Replaces `vitest` when tools import `test/levels/`. Collects the solutions instead of running tests.

import { spyOn } from '@vitest/spy';

export const proofs = new Map<number, unknown>();

const nothing: unknown = new Proxy(() => {}, { get: () => nothing, apply: () => nothing });

export const describe = Object.assign(() => {}, {
  each: (rows: [number, unknown][]) => {
    for (const [id, proof] of rows) proofs.set(id, proof);
    return nothing;
  },
});
export const test = nothing;
export const expect = nothing;
export const vi = { spyOn };
export const beforeAll = (prepare: () => void): void => prepare();
export const beforeEach = nothing;
export const afterEach = nothing;
export const onTestFinished = nothing;
