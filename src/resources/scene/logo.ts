import type { NodeData } from '../../engine/scene-data.ts';
import { CREAM, ORANGE, TEAL, text, thing } from '../kit.ts';

/** The name of the game between its gloves. */
export const logo = (name: string, at: readonly [number, number]): NodeData => ({
  name,
  at,
  children: [
    thing('logoBoard', [0, 4], { draw: 'box', fill: CREAM, radius: 46, line: 9 }, [436, 366], { rotation: -2 }),
    text('logoTop', [0, 76], '智慧', 148, { ink: ORANGE }),
    text('logoBottom', [0, -76], '擂台', 148, { ink: TEAL }),
    thing('logoBrain', [196, 160], 'brain', 112, { rotation: 8 }),
    thing('logoLeft', [-228, -84], 'boxing-glove', 116, { scale: [-1, 1] }),
    thing('logoRight', [228, -84], 'boxing-glove', 116),
  ],
});
