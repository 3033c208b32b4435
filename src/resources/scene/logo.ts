import type { NodeData } from '../../engine/scene-data.ts';
import { CREAM, ORANGE, picture, TEAL, words } from '../kit.ts';

/** The name of the game between its gloves. */
export const logo = (name: string, at: readonly [number, number]): NodeData => ({
  name,
  at,
  children: [
    picture('logoBoard', [0, 4], { draw: 'box', fill: CREAM, radius: 46, line: 9 }, [436, 366], { rotation: -2 }),
    words('logoTop', [0, 76], '智慧', 148, { ink: ORANGE }),
    words('logoBottom', [0, -76], '擂台', 148, { ink: TEAL }),
    picture('logoBrain', [196, 160], 'brain', 112, { rotation: 8 }),
    picture('logoLeft', [-228, -84], 'boxing-glove', 116, { scale: [-1, 1] }),
    picture('logoRight', [228, -84], 'boxing-glove', 116),
  ],
});
