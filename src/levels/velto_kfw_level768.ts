import { person } from './forms/people.ts';
import { water } from './forms/places.ts';
import { thing } from './forms/scene.ts';
import { sky } from './forms/scenery.ts';
import { drawLevel } from './sets/drawing.ts';

export default drawLevel(
  {
    ask: '帮小伙子冲浪。',
    hint: '他脚下缺点什么？',
    answer: '在他脚下画一块长长的冲浪板。',
    praise: '浪里小白龙，就是他。',
  },
  {
    scene: [
      sky([
        [-120, 350],
        [280, 290],
      ]),
      thing('sun', [240, 300], 'sun', 140),
      water(-165),
    ],
    gone: [
      person('man', [0, 0], 'man', 300, {
        shirt: '#ff8a1f',
        mood: 'scared',
        trousers: '#2a9d8f',
        hands: [
          [-34, 8],
          [34, 4],
        ],
      }),
    ],
    ways: [
      [
        [-160, -165],
        [160, -165],
      ],
    ],
    tick: [-15, -310, 150],
    done: [thing('surfer', [0, -10], 'man-surfing', 420)],
  },
);
