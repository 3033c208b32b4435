import { call, moveTo, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { manyFingers } from '../engine/hands.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { onLift, touched } from './forms/gestures.ts';
import { thing } from './forms/scene.ts';

/** Somebody has to hold the hand that he keeps before his mouth. */
export class velto_kfw_level743 extends DropLevel {
  /** The hand is held. */
  isStart = false;
  protected override readonly targets = 1;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i !== 1) return;
    const hold = (on: boolean) => {
      if (this.isEnd) return;
      this.isStart = on;
      const shut = this.bagArray[this.last].child(0);
      if (shut) shut.active = !on;
    };
    manyFingers(item);
    const held = touched(item);
    item.on('touch-start', () => hold(true));
    // Both hands are lifted together, and this one may be a little quicker.
    onLift(item, () => this.after(0.3, () => hold(held())));
  }

  protected override released({ item, i, hits }: Release): void {
    if (!hits.length) {
      this.clickMusic();
      this.slideHome(i);
      return;
    }
    this.isFinsh = i === 0 && this.isStart;
    this.onBtn({ target: item }, i);
    this.after(0.5, () => {
      if (!this.isFinsh) this.slideHome(i);
    });
  }

  protected override right(): void {
    const baby = this.bagArray[this.last];
    this.bagArray[0].run(
      sequence(
        spawn(moveTo(1, baby.x, baby.y - 50), scaleTo(1, 0), rotateBy(1, 720)),
        call(() => this.tickBy(baby)),
      ),
    );
  }
}

export default dropLevel(
  velto_kfw_level743,
  {
    ask: '宝宝不肯吃药，怎么办？',
    hint: '先拿糖哄他张嘴。',
    answer: '一根手指按住棒棒糖，他一张嘴，就把药喂进去。',
    praise: '宝宝：人类的套路好深。',
  },
  [
    thing('item1', [-220, -280], 'pill', 140),
    thing('item2', [220, -280], 'lollipop', 160),
    thing('item3', [0, -290], 'thermometer', 140),
    {
      name: 'item4',
      at: [0, 100],
      size: [320, 320],
      look: 'baby',
      children: [
        thing('shut', [0, -62], { draw: 'box', fill: '#ffc83d', stroke: null, radius: 24 }, [130, 70], {
          children: [
            thing(
              'lips',
              [0, 6],
              {
                draw: 'line',
                points: [
                  [-40, 0],
                  [40, 0],
                ],
                line: 9,
              },
              [110, 24],
            ),
          ],
        }),
      ],
    },
  ],
);
