import { node } from '../engine/bindings.ts';
import { pointAt } from './forms/animations.ts';
import { OptionLevel } from './forms/options.ts';
import { GREEN, ground, hidden, optionLevel, tap, thing } from './forms/scene.ts';

export class velto_kfw_level8 extends OptionLevel {
  crabNode = node('btn4');
  handNode = node('hand');
  rightId = 4;

  override onLoad(): void {
    this.after(5, () => {
      if (this.only1) pointAt(this.handNode, this.crabNode);
    });
  }

  protected override solve(): void {
    this.handNode.stopAllActions();
    this.handNode.active = false;
    super.solve();
  }
}

export default optionLevel(
  velto_kfw_level8,
  {
    ask: '谁最矮？',
    hint: '谁走路是横着的？',
    answer: '螃蟹。它横着长，不往上长。',
    praise: '横行霸道的，原来是个矮个子。',
  },
  [
    ground('ground', -200, { draw: 'box', radius: 4, fill: GREEN }, 240),
    thing('btn1', [-178, 87], 'giraffe', 430, { click: tap('onBtn', 1) }),
    thing('btn2', [98, -14], 'kangaroo', 225, { click: tap('onBtn', 2) }),
    thing('btn3', [283, -35], 'dog', 165, { click: tap('onBtn', 3) }),
    thing('btn4', [-30, -190], 'crab', 120, { click: tap('onBtn', 4) }),
    hidden(thing('hand', [20, -120], 'own/hand', 120)),
  ],
);
