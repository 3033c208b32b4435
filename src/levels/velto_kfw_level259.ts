import { call, moveBy, moveTo, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import { isBeside } from '../engine/seen.ts';
import { person } from './forms/people.ts';
import { floor } from './forms/places.ts';
import { hidden, level, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** Somebody must lose his temper first. */
export class velto_kfw_level259 extends TouchLevel {
  smallBoy = node();
  tallBoy = node();
  angryBoy = node();
  bat = node();
  car = node();
  drumstick = node();
  roar = node();
  noise = node();
  fallAudio = clip('velto_kfw_jump');

  override onLoad(): void {
    for (const item of [this.tallBoy, this.smallBoy, this.bat, this.car, this.drumstick]) {
      const home = item.position;
      const dropped = () => {
        item.run(moveTo(0.2, home.x, home.y));
        const people = [this.tallBoy, this.smallBoy];
        if (people.includes(item) && this.tallBoy.active && isBeside(this.tallBoy, this.smallBoy, 200)) {
          this.tallBoy.active = false;
          this.angryBoy.active = true;
          return;
        }
        this.after(0.1, () => this.onBtn(item));
        if (item === this.smallBoy) this.after(0.25, () => this.say(item, '不走！我还没闹够！'));
      };
      this.follow(item, { dropped });
    }
    this.angryBoy.on('touch-end', () => {
      if (this.only1) this.shout();
    });
  }

  private shout(): void {
    this.only1 = false;
    this.roar.active = true;
    this.roar.run(
      sequence(
        ...[1.3, 1, 1.5].map((scale) => scaleTo(0.12, scale)),
        call(() => {
          this.sound(this.fallAudio);
          this.noise.active = false;
          this.smallBoy.run(spawn(moveBy(0.3, -500, 200), rotateBy(0.3, -720)));
        }),
      ),
    );
    this.after(1, () => this.playRightAction());
  }
}

/** On a friendly face. */
const TEMPER: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'path', d: 'M24 30L46 42M76 30L54 42', view: [100, 100], fill: null, line: 7 }, size: [130, 130] },
    { look: { draw: 'circle', fill: '#8b2635', line: 4 }, size: [40, 30], at: [0, -32] },
  ],
};

export default level(
  velto_kfw_level259,
  {
    ask: '熊孩子闹个没完，\n怎么赶他走？',
    hint: '得有人发火才行。',
    answer: '把叔叔拖到熊孩子跟前。叔叔一发火，就点叔叔。',
    praise: '熊孩子：我妈喊我回家吃饭了！',
  },
  [
    floor(-20),
    person('smallBoy', [-225, 75], 'bear', 190, { shirt: '#ffd166', skin: '#a56953' }),
    thing('noise', [-290, 225], 'musical-notes', 90),
    person('tallBoy', [225, 110], 'man', 260),
    hidden({
      ...person('angryBoy', [-50, 110], 'man', 260),
      children: [thing('temper', [0, 65], TEMPER, 130), hidden(thing('roar', [-80, 110], 'anger-symbol', 90))],
    }),
    thing('bat', [-220, -230], 'broom', 150),
    thing('car', [0, -230], 'automobile', 160),
    thing('drumstick', [220, -230], 'poultry-leg', 150),
  ],
  { tick: [0, -60] },
);
