import { call, delay, repeatForever } from '../engine/actions.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

const banner = (words: string, shine: number): Look => ({
  draw: 'layers',
  layers: [
    ...(shine ? [{ look: 'glowing-star', size: [shine, shine] as const }] : []),
    { look: 'man-superhero', size: [170, 170], at: [0, 20] },
    { look: { draw: 'box', radius: 12, fill: '#e63946', line: 4 }, size: [196, 60], at: [0, -62] },
    { look: { draw: 'text', lines: [words], size: 40, color: '#fff' }, size: [196, 60], at: [0, -62] },
  ],
});

/** Three champions, strongest in one. */
export class velto_kfw_level593 extends DropLevel {
  bagSpriteFrame: Look[] = [banner('天下无敌', 200), banner('天下无敌', 240)];
  protected override readonly rightId = 2;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ item, i, tap, hits }: Release): void {
    if (hits.length === 2) this.autoSolve();
    if (tap) this.onBtn({ target: item }, i === 2 ? 1 : i);
    else this.clickMusic();
  }

  protected override right(): void {
    const [first, second, last] = this.bagArray;
    const sprite = last.get(Sprite) as Sprite;
    const show = this.bagSpriteFrame.flatMap((frame) => [
      call(() => {
        sprite.look = frame;
      }),
      delay(0.1),
    ]);
    last.run(repeatForever(...show));
    this.after(0, () => {
      first.active = false;
    });
    this.after(0.4, () => {
      second.active = false;
    });
    this.after(0.8, () => this.tickBy(last, 75, -250));
  }
}
