// pixi.js reads `navigator` while it loads, but Node 20 has none.
if (!('navigator' in globalThis)) Object.assign(globalThis, { navigator: { userAgent: '', platform: '' } });
