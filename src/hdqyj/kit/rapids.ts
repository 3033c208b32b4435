import type { NodeData } from '../../engine/scene-data.ts';
import type { Box } from './rock.ts';
import { urchin } from './things.ts';
import { flowing } from './water.ts';

interface Spring {
  block: Box;
  rooms: Box[];
  /** Where a pin can shut its hole. */
  slot: Box;
  /** Where its water leaves it. */
  mouth: number;
  water: NodeData;
}

/** A hollow full of water over a room, with a hole in its floor. */
export function spring(x: number, roof: number): Spring {
  const hollow: Box = [x - 66, roof + 146, x + 66, roof + 246];
  return {
    block: [x - 108, roof - 20, x + 108, roof + 288],
    rooms: [hollow, [x - 42, roof - 60, x + 42, roof + 180]],
    slot: [x - 96, roof + 84, x + 96, roof + 128],
    mouth: roof + 140,
    water: flowing('spring', [
      [
        ['bottom', x - 36, roof + 118, x + 36, roof + 170],
        ['bottom', x - 66, roof + 146, x + 66, roof + 228],
      ],
    ]),
  };
}

/** Under the first fall. */
export const pit: { block: Box; rooms: Box[]; urchins: NodeData[] } = {
  block: [-366, -400, -120, 0],
  rooms: [
    [-318, -352, -168, -190],
    [-293, -250, -193, 60],
  ],
  urchins: [urchin([-290, -350], 54), urchin([-240, -350], 62), urchin([-192, -350], 52)],
};
