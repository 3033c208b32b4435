import { call, delay, fadeTo, jumpBy, moveBy, rotateBy, sequence, spawn, wobble } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { manyFingers } from '../engine/hands.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, dropLevel } from './forms/drop.ts';
import { onLift, onTug, swellWith, touched } from './forms/gestures.ts';
import { counter } from './forms/places.ts';
import { showByShaking } from './forms/posture.ts';
import { cola } from './forms/props.ts';
import { onRub } from './forms/rub.ts';
import { thing } from './forms/scene.ts';

/** One finger holds the bottle, another twists the cap; a good shake opens it, too. */
export class velto_kfw_level742 extends DropLevel {
  protected readonly rule = { drag: [], onto: [] };
  bubble = node('foam');

  override onLoad(): void {
    super.onLoad();
    showByShaking(this, [this.thing('bottle')], () => this.autoSolve());
  }

  override setUpTouch(item: Node): void {
    const [cap, bottle] = this.bagArray;
    const held = touched(bottle);
    swellWith(item, [bottle], () => !this.isEnd);
    onLift(item, () => {
      if (this.isEnd) return;
      this.clickMusic();
      // Without a hand that holds it, the bottle turns along.
      if (item.name === 'cap') bottle.run(wobble());
    });
    if (item.name !== 'bottle') {
      // Nobody holds the bottle: it comes along.
      onTug(item, () => {
        if (!this.isEnd && !held()) for (const part of [cap, bottle]) part.run(jumpBy(0.6, 0, 0, 70));
      });
      return;
    }
    manyFingers(bottle);
    const twisted = () => this.autoSolve();
    onRub(cap, twisted, () => !this.isEnd && held(), 40);
  }

  protected override right(): void {
    this.thing('cap').run(spawn(moveBy(0.2, 100, 0), rotateBy(0.2, 120)));
    const fizz = [255, 150, 255, 150, 255].map((opacity) => fadeTo(0.15, opacity));
    this.bubble.run(
      sequence(
        delay(0.2),
        ...fizz,
        call(() => this.tickBy(this.thing('bottle'), 190)),
      ),
    );
  }
}

export default dropLevel(
  velto_kfw_level742,
  {
    ask: '怎么打开这瓶可乐？',
    hint: '一只手可拧不开。',
    answer: '一根手指按住瓶身，另一根手指把瓶盖往旁边拧。',
    praise: '呲——夏天开始了。',
  },
  ['cap', 'bottle'],
  [
    counter(-290),
    thing('foam', [0, 260], 'sweat-droplets', 170, { opacity: 0 }),
    cola('bottle', [0, -80], [230, 480], '可乐', 66),
    thing('cap', [0, 180], { draw: 'box', fill: '#e63946', radius: 12 }, [110, 60]),
  ],
);
