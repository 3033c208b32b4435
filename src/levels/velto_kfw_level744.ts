import { fadeIn, moveByY, moveTo, spawn } from '../engine/actions.ts';
import { DropLevel, dropLevel } from './forms/drop.ts';
import { showBy } from './forms/posture.ts';
import { hidden, thing } from './forms/scene.ts';

/** Upside down, the man loses what he has in his pocket. */
export class velto_kfw_level744 extends DropLevel {
  protected readonly rule = {
    drag: ['ring', 'bouquet', 'chocolate'],
    onto: ['bouquet', 'chocolate', 'girl'],
    answer: { ring: 'girl' },
  };

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'HANDSTAND', 0.3, () => this.diceRun());
  }

  diceRun(): void {
    const ring = this.thing('ring');
    ring.active = true;
    ring.opacity = 0;
    ring.y -= 100;
    ring.run(spawn(moveByY(0.3, 100), fadeIn(0.1)));
  }

  protected override right(): void {
    const girl = this.thing('girl');
    this.thing('ring').run(moveTo(0.2, girl.x - 90, girl.y - 190));
    this.playRightAction();
  }
}

export default dropLevel(
  velto_kfw_level744,
  {
    ask: '怎样赢得她的芳心？',
    hint: '他口袋里鼓鼓的，倒出来看看。',
    answer: '把手机倒过来，口袋里掉出戒指，拖给女孩。',
    praise: '口袋里藏了三年，终于送出去了。',
  },
  [
    hidden(thing('ring', [-210, -150], 'ring', 130, { z: 1 })),
    thing('bouquet', [-60, -340], 'bouquet', 140),
    thing('chocolate', [130, -340], 'chocolate-bar', 140),
    thing('girl', [190, 130], 'girl', 270),
  ],
  [
    thing('man', [-200, 190], 'man', 230),
    thing(
      'coat',
      [-210, -20],
      { draw: 'path', d: 'M25 2 L75 2 L98 30 L88 98 L12 98 L2 30Z', view: [100, 100], fill: '#5aa9e6' },
      [250, 230],
    ),
    thing('pocket', [-165, -60], { draw: 'box', fill: '#3f86bd', radius: 14 }, [90, 84]),
    thing('bulge', [-165, -42], { draw: 'circle', fill: '#4c94cc', line: 3 }, [56, 40]),
  ],
  { tick: { by: 'girl', at: [60, -214] } },
);
