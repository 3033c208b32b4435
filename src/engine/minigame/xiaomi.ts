// Xiaomi's runtime has no functions that create canvases and images. It does this in two other ways.

declare const qg: Partial<WechatMinigame.Wx>;
declare const getCurrentPage: () => { getCanvas(): WechatMinigame.Canvas };
declare const document: { createElement(tag: 'canvas'): WechatMinigame.Canvas };
declare const Image: new () => WechatMinigame.Image;

let hasScreen = false;

qg.createCanvas ??= () => {
  if (hasScreen) return document.createElement('canvas');
  hasScreen = true;
  return getCurrentPage().getCanvas();
};
qg.createImage ??= () => new Image();

/** The build puts this object in place of the global name `RUNTIME`. */
export const RUNTIME = qg;
