/*
 * Scatters footballs among other balls; one hides behind the basketball and another sits in the
 * question itself.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level521 } from '../../../../levels/velto_kfw_level521.ts';

/**
 * The fifth spot equals that of the basketball, which is larger and listed later, so it covers the
 * football.
 */
const balls = [
  [-240, 250],
  [40, 310],
  [250, 110],
  [-90, 40],
  [130, -150],
  [-230, -230],
] as const;

/**
 * ball1 is in the prompt, so the scene's balls are numbered from 2 up to 7.
 */
export default level(
  velto_kfw_level521,
  {
    ask: ['点击全部的：', { name: 'ball1', size: [62, 62], look: 'soccer-ball' }],
    hint: '篮球后面，题目里面。',
    answer: '点掉所有足球：篮球后面藏着一个，题目里还有一个。',
    praise: '裁判数了三遍，没你数得准。',
  },
  [
    ...balls.map((at, i) => thing(`ball${i + 2}`, at, 'soccer-ball', 120)),
    thing('other1', [130, -150], 'basketball', 160),
    thing('other2', [-250, 70], 'volleyball', 130),
    thing('other3', [190, 270], 'baseball', 110),
  ],
);
