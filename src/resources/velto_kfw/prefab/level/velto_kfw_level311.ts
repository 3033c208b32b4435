/*
 * Compares two balls resting on boards; pulling the boards away lets them drop and shows which
 * bounces higher.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level311 } from '../../../../levels/velto_kfw_level311.ts';

/**
 * A ball at y 280 with a diameter of 110 has its bottom at 225, just above the board tops at 223.
 * Moving either height breaks that rest.
 */
const ball = (name: string, x: number, fill: string, data: number): NodeData =>
  thing(name, [x, 280], { draw: 'circle', fill }, 110, { click: tap('onBtn', data) });

export default level(
  velto_kfw_level311,
  {
    ask: '哪个乒乓球跳得高。',
    hint: '光看不行，得让它跳。',
    answer: '把两块板子往两边拉开，看谁弹得高：是橙色那个。',
    praise: '国家队教练：这眼力，来帮我们挑球吧。',
  },
  [
    ball('grayBall', -190, '#cfd6da', 1),
    ball('dragonBall', 190, '#ff9f43', 2),
    thing('groud', [0, -500], { draw: 'box', radius: 4, fill: '#8fb996' }, [760, 30]),
    thing('item1', [-190, 200], { draw: 'box', radius: 6, fill: '#d9a066' }, [300, 46]),
    thing('item2', [190, 200], { draw: 'box', radius: 6, fill: '#d9a066' }, [300, 46]),
  ],
);
