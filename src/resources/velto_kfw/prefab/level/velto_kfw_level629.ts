/*
 * Stages a car race that is won by dragging the word for red, not the red car, to the flag.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level629 } from '../../../../levels/velto_kfw_level629.ts';

/**
 * Flip mirrors the picture inside its layer, which leaves the node's own scale untouched.
 */
const car = (name: string, x: number, look: string, flip: boolean): NodeData =>
  thing(name, [x, -32], { draw: 'layers', layers: [{ look, size: [180, 180], flip }] }, 180);

/**
 * The word comes in by its name, 'red', which must match the one in ask. The second car starts
 * nearer the flag, at 70 against -270.
 */
export default dropLevel(
  velto_kfw_level629,
  {
    ask: ['让', word('red', '红色'), '胜出比赛！'],
    hint: '题目说过要“车”赢吗？',
    answer: '只说让“红色”赢：把“红色”两个字拖到终点。',
    praise: '红车：我热身了半天，字先到了？',
  },
  [
    'red',
    car('item1', -270, 'automobile', true),
    car('item2', 70, 'sport-utility-vehicle', true),
    thing('guidepost', [283, -40], 'chequered-flag', 170),
  ],
  [
    thing('ground', [0, -175], { draw: 'box', fill: '#8d8797', radius: 0 }, [1400, 130]),
    thing('pic', [-130, 180], 'stadium', 260),
  ],
);
