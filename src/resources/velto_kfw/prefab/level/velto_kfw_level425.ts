/*
 * Hides an apple in a tree; the answer taps the tree quickly five times, then the fallen apple.
 */
import { GREEN, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level425 } from '../../../../levels/velto_kfw_level425.ts';

/**
 * The apple starts hidden at [130, -20], within the 600-wide tree's area.
 */
export default level(
  velto_kfw_level425,
  {
    ask: '苹果在哪里？',
    hint: '熟透的苹果，摇摇就掉。',
    answer: '快速连点大树五下，苹果掉下来，再点苹果。',
    praise: '大树：别敲了别敲了，都给你！',
  },
  [
    thing('grass', [0, -330], { draw: 'waves', fill: GREEN, height: 12 }, [1400, 200]),
    thing('tree', [0, 20], 'deciduous-tree', 600),
    hidden(thing('apple', [130, -20], 'red-apple', 130, { click: tap('onBtn', 2) })),
  ],
);
