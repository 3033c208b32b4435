import type { Context } from '../look/context.ts';
import { textWidth } from '../look/text.ts';

type MeasuringContext = Context & { measureText?(text: string): { width: number } };

/**
 * Condenses texts in the system's font, whose characters are wider than those of the game's font. Otherwise the texts
 * would be wider than their textures.
 */
export function condenseTexts(ctx: MeasuringContext): void {
  const { fillText } = ctx;
  ctx.fillText = (text, x, y) => {
    if (!text) return;
    const size = Number.parseFloat(ctx.font);
    // Hardly any character is wider than the font size.
    const width = ctx.measureText?.(text).width ?? text.length * size;
    ctx.save();
    ctx.translate(x, y);
    ctx.scale(Math.min(1, textWidth(text, size) / width), 1);
    fillText.call(ctx, text, 0, 0);
    ctx.restore();
  };
}
