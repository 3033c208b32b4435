import { nodes } from '../engine/bindings.ts';
import { allTouched } from './forms/gestures.ts';
import { OneCrossLevel } from './forms/options.ts';
import { level, tap, thing } from './forms/scene.ts';

/** Held from both ends, the pillar is square and round at once. */
export class velto_kfw_level225 extends OneCrossLevel {
  btnNode = nodes('hold');

  override onLoad(): void {
    const held = allTouched(this.btnNode);
    this.poll(0.05, () => {
      if (this.only1 && held()) this.solve();
    });
  }
}

const STONE = '#e9dfc8';

export default level(
  velto_kfw_level225,
  {
    ask: '这根柱子是方的，还是圆的？',
    hint: '两个答案都要。',
    answer: '上头是方的，下头是圆的：两根手指同时按住两头。',
    praise: '方圆之间，全靠两根手指。',
  },
  [
    thing(
      'shaft',
      [0, -10],
      { draw: 'path', d: 'M26 0L20 100M74 0L80 100M50 14L50 100', view: [100, 100], fill: null },
      [280, 400],
    ),
    thing(
      'hold1',
      [0, 220],
      {
        draw: 'polygon',
        fill: STONE,
        points: [
          [-130, 0],
          [0, 55],
          [130, 0],
          [0, -55],
        ],
      },
      [280, 130],
      {
        click: tap('onBtn', 1),
      },
    ),
    thing('hold2', [0, -230], { draw: 'circle', fill: STONE }, [280, 130], { click: tap('onBtn', 2) }),
  ],
);
