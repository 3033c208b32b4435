/*
 * Shows a chameleon with a start key; the answer starts the run and stops it as soon as the animal
 * turns green.
 */
import { level, startKey, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level407 } from '../../../../levels/velto_kfw_level407.ts';

/**
 * The points of 'leaf' alternate between negative and positive y, so the line looks like an uneven
 * branch.
 */
export default level(
  velto_kfw_level407,
  {
    ask: '找到绿色的变色龙！',
    hint: '绿色来得最晚，走得最快。',
    answer: '点“开始”，等它一变绿，马上点“停止”。',
    praise: '变色龙：被你盯得脸都绿了。',
  },
  [
    thing(
      'leaf',
      [0, -130],
      {
        draw: 'line',
        points: [
          [-330, -6],
          [-120, 8],
          [120, -8],
          [330, 10],
        ],
        round: true,
        line: 26,
        stroke: '#8a5a3c',
      },
      [700, 70],
    ),
    thing('chameleon', [0, 60], 'own/chameleon', 460, { click: tap('clickMusic') }),
    startKey('goBtn', [0, -300], '开始', tap('gotBtn')),
  ],
);
