import { moveTo, scaleTo, sequence } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { ALL, type DropRule, dropLevel } from './forms/drop.ts';
import { counter } from './forms/places.ts';
import { group, tap, text, thing, word } from './forms/scene.ts';
import { wallpaper } from './forms/scenery.ts';
import { GapLevel } from './sets/gap.ts';

export class velto_kfw_level602 extends GapLevel {
  protected override readonly rule: DropRule = { drag: ['one'], onto: ALL, answer: { one: 'fire' } };
  bulbSprite = part(Sprite, 'lamp');
  readonly bulbSpriteFrame = lantern('#8f8796', '#b4acbc');

  /** One stroke above the fire puts it out. */
  protected override settle(piece: Node): void {
    const { x, y } = this.thing('fire');
    piece.run(sequence(moveTo(0.1, x - 5, y - 15), scaleTo(0.1, 1.9)));
    this.bulbSprite.look = this.bulbSpriteFrame;
  }
}

/** A lantern plain enough to read a word on it. */
const lantern = (paper: string, light: string): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: '#7a5c58', radius: 8 }, size: [130, 46], at: [0, 168] },
    { look: { draw: 'box', fill: '#7a5c58', radius: 8 }, size: [130, 46], at: [0, -168] },
    { look: { draw: 'circle', fill: paper, line: 7 }, size: [330, 310] },
    { look: { draw: 'circle', fill: light, stroke: null }, size: [210, 230] },
  ],
});

export default dropLevel(
  velto_kfw_level602,
  {
    ask: ['把这', word('one', '一'), '盏灯熄灭。'],
    hint: '“火”字怎么变成“灭”？',
    answer: '把题目里的“一”拖到“火”上，就成了“灭”。',
    praise: '仓颉造字，你造黑灯瞎火。',
  },
  ['one', group('fire', [5, 163], [], { size: [180, 300] })],
  [
    wallpaper('#f6e0d2'),
    counter(-92),
    thing('lamp', [0, 90], lantern('#ff7a59', '#ffe08a'), [340, 400]),
    text('word', [0, 70], '火', 120),
    thing('item4', [240, -260], 'level-slider', 130, { click: tap('onBtn', 1) }),
    thing('item5', [-240, -260], { draw: 'picture', name: 'wind-face', pen: true }, 140, { click: tap('onBtn', 1) }),
  ],
  { tick: { by: 'fire', at: [255, -100] } },
);
