// zzfx creates an `AudioContext` when imported, but workers have none.
Object.assign(globalThis, { AudioContext: class {} });
