// Stands in for the test runner where the tables of `test/levels/` are only read: keeps the proofs, runs nothing.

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
export const vi = nothing;
export const beforeAll = nothing;
export const beforeEach = nothing;
export const afterEach = nothing;
export const onTestFinished = nothing;
