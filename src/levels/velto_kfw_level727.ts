import { moveByX } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { isOff } from '../engine/seen.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { counter } from './forms/places.ts';
import { tap, thing } from './forms/scene.ts';

/** Three wear their hair; one only wears it. */
export class velto_kfw_level727 extends DropLevel {
  protected readonly rule = {
    drag: ['topHat1', 'topHat2', 'topHat3'],
    onto: ['topHat2', 'topHat3', 'bald'],
  };
  /** The coat of the bald one. */
  coat = node('coat2');
  private readonly touched = new Set<number>();

  protected override released({ item, i, tap, path }: Release): void {
    this.clickMusic();
    if (path > 1) this.touched.add(i);
    if (item.name === 'topHat1' && isOff(item, this.thing('bald'))) this.isFinsh = true;
    if (tap || this.isFinsh) this.onBtn({ target: item }, 0);
  }

  /** Whatever was never touched makes room. */
  protected override right(): void {
    this.bagArray.forEach((item, i) => {
      if (!this.touched.has(i)) item.run(moveByX(0.5, -100));
    });
    if (!this.touched.has(this.index('bald'))) this.coat.run(moveByX(0.5, -100));
    this.after(0.5, () => this.playRightAction());
  }
}

export default dropLevel(
  velto_kfw_level727,
  {
    ask: '谁和别人不一样？',
    hint: '帽子底下有秘密。',
    answer: '把右边那位的帽子拖开，他是光头。',
    praise: '省洗发水，又省梳子，真会过日子。',
  },
  [
    thing('topHat1', [267, 81], 'top-hat', 210),
    thing('topHat2', [-267, 81], 'top-hat', 210),
    thing('topHat3', [0, 81], 'top-hat', 210),
    'bald',
  ],
  [
    ...[-267, 0, 267].map((x, i) =>
      thing(`coat${i}`, [x, -170], { draw: 'box', fill: '#5b8c6e', stroke: null, radius: 60 }, [166, 180]),
    ),
    counter(-200),
    thing('man1', [-267, -18], 'man', 185, { click: tap('onBtn', 1) }),
    thing('man2', [0, -18], 'man', 185, { click: tap('onBtn', 1) }),
    thing('bald', [267, -18], 'man-bald', 185),
  ],
  { tick: { by: 'bald', at: [0, -214] } },
);
