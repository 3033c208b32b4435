// pixi.js reads `navigator` while it loads, but Node 20 and mini-games have none.
if (!('navigator' in globalThis)) Object.assign(globalThis, { navigator: { userAgent: '', platform: '' } });
