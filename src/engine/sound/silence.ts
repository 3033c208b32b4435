// zzfx opens a context while it loads; a worker has none.
Object.assign(globalThis, { AudioContext: class {} });
