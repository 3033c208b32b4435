import { moveTo } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { swellWith } from './forms/gestures.ts';
import { group, thing } from './forms/scene.ts';

/** Taken with the hand, not with the mouth. */
export class velto_kfw_level606 extends DropLevel {
  protected readonly rule = { drag: ['iceCream'], onto: ['customer', 'hand'], answer: null };
  protected override readonly grow = 0;

  /** Answers for the place on it. */
  private owner(i: number): Node {
    return this.bagArray[this.bagArray[i].name === 'hand' ? i - 1 : i];
  }

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    swellWith(item, [this.owner(i)], () => !this.isEnd);
  }

  protected override released({ item, i, tap, path, hits, places }: Release): void {
    if (!tap && !hits.length) {
      this.clickMusic();
      this.slideHome(i);
      return;
    }
    if (this.movable(i) && places.includes('hand')) this.isFinsh = true;
    this.onBtn({ target: this.owner(i) }, 0);
    const { x, y } = this.initPos[this.index('hand')].pos;
    if (this.isFinsh) item.run(moveTo(0.1, x, y));
    else this.after(path > 1 ? 0.5 : 0, () => this.slideHome(i));
  }

  override playRightAction(): void {
    this.tickOff({ pause: this.pause });
  }
}

export default dropLevel(
  velto_kfw_level606,
  {
    ask: '拿到冰激凌。',
    hint: '“拿”，是用哪儿拿？',
    answer: '是“拿到”，不是“吃到”：放进她举起的手里。',
    praise: '先拿稳再下嘴，今天不用哭着舔地板。',
  },
  [
    thing('iceCream', [190, -300], 'soft-ice-cream', 160, { z: 1 }),
    thing('customer', [0, 80], 'woman-raising-hand', 480),
    group('hand', [-145, 225], [], { size: [90, 90] }),
  ],
  [],
  { tick: [-60, -300] },
);
