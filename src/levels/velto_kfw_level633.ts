import { call, fadeTo, jumpBy, moveBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { clip } from '../engine/bindings.ts';
import { isBeside } from '../engine/seen.ts';
import { ALL, DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { water } from './forms/places.ts';
import { BLUE, key, tap, thing, YELLOW } from './forms/scene.ts';

/** Well behind the edge of the far cliff. */
const LANDING = 250;

export class velto_kfw_level633 extends DropLevel {
  protected readonly rule = { drag: ['fish'], onto: ALL };
  eatAudio = clip('velto_kfw_star');
  /** In the middle of a hop. */
  isRuning = false;
  /** One hop nearer to the edge. */
  isJump = false;

  protected override released({ item, hits }: Release): void {
    if (item.name === 'fish' && (hits.length || isBeside(item, this.thing('man')))) {
      item.active = false;
      this.isFinsh = true;
      this.onBtn({ target: item }, 0);
      this.sound(this.eatAudio);
      return;
    }
    this.clickMusic();
    if (item.name === 'fish') this.slideHome(0);
  }

  goBtn(): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.clickMusic();
    this.isJump = !this.isJump;
    const cat = this.thing('man');
    const landed = call(() => {
      this.isRuning = false;
      this.mountainPos[1].pos = cat.position;
    });
    if (this.isJump) cat.run(sequence(jumpBy(0.3, 120, 0, 50), landed));
    else cat.run(sequence(scaleTo(0.1, -1, 1), jumpBy(0.3, -120, 0, 50), scaleTo(0.1, 1, 1), landed));
  }

  protected override right(): void {
    const cat = this.thing('man');
    this.clickMusic();
    cat.stopAllActions();
    cat.position = this.mountainPos[1].pos;
    cat.run(
      sequence(
        ...[150, 250, 150, 255].map((opacity) => fadeTo(0.1, opacity)),
        spawn(scaleTo(0.3, 1.5, 1.4), moveBy(0, 0, 40)),
        spawn(jumpBy(0.5, LANDING - cat.x, 0, 100), scaleTo(0.1, 1.5)),
        call(() => this.tickBy(cat, -230, 60)),
      ),
    );
  }
}

export default dropLevel(
  velto_kfw_level633,
  {
    ask: '怎么跳过悬崖？',
    hint: '空着肚子，哪来的力气？',
    answer: '把水里的鱼拖给小猫，吃饱了它自己会跳。',
    praise: '一条鱼下肚，悬崖变门槛。',
  },
  [
    thing('fish', [20, -350], 'tropical-fish', 120),
    thing('man', [-250, -62], { draw: 'layers', layers: [{ look: 'cat', size: [150, 150], flip: true }] }, 150),
  ],
  [
    water(-285, BLUE),
    thing('cliff1', [-1060, -535], { draw: 'box', fill: '#c99a6b', radius: 16 }, [2000, 800]),
    thing('cliff2', [1110, -535], { draw: 'box', fill: '#c99a6b', radius: 16 }, [2000, 800]),
    thing('pic', [285, -75], 'tent', 130, { click: tap('clickMusic') }),
    key('goBtn', [0, 280], '蓄力', tap('goBtn'), [240, 110], YELLOW),
  ],
);
