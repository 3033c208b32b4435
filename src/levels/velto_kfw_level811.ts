import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const slot = [
  [-70, 110],
  [70, 110],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '存钱是个好习惯。',
    hint: '硬币从哪儿进去？',
    answer: '在小猪背上画一条投币口。',
    praise: '小猪胖一圈，你就富一圈。',
  },
  {
    scene: [
      thing('coin', [0, 270], 'coin', 140),
      thing('leg1', [-110, -230], { draw: 'box', fill: '#ff9fb2', radius: 16 }, [70, 90]),
      thing('leg2', [110, -230], { draw: 'box', fill: '#ff9fb2', radius: 16 }, [70, 90]),
      thing('body', [0, -60], { draw: 'circle', fill: '#ff9fb2' }, [480, 350]),
      trace(
        'ear',
        [
          [-150, 80],
          [-180, 160],
          [-90, 110],
        ],
        { fill: '#ff7f9a' },
      ),
      thing('eye', [-135, -10], { draw: 'circle', fill: '#3b2f2f' }, 28),
      thing('nose', [-235, -60], { draw: 'circle', fill: '#ff7f9a' }, [80, 100]),
      thing('nostril1', [-250, -60], { draw: 'circle', fill: '#a8313c', line: 2 }, [12, 26]),
      thing('nostril2', [-222, -60], { draw: 'circle', fill: '#a8313c', line: 2 }, [12, 26]),
    ],
    ways: [slot],
    done: [thing('newSlot', [0, 98], { draw: 'box', fill: '#3b2f2f', radius: 8 }, [160, 20])],
  },
);
