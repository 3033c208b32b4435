/*
 * Places a chick far to the right and a cage to the left; the answer brings the cage to the chick.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { GREEN, group, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level360 } from '../../../../levels/velto_kfw_level360.ts';

const CAGE: Shape = {
  draw: 'path',
  view: [200, 210],
  fill: 'rgba(255, 255, 255, 0.45)',
  d: 'M10 205L10 90Q10 22 100 16Q190 22 190 90L190 205ZM55 205L55 36M100 205L100 16M145 205L145 36M10 120L190 120M92 10Q100 0 108 10',
};

/**
 * There are two chicks: duck1 stands in the scene, and duck2 is a hidden child of cageRoot, so it
 * travels with the cage. Both use the same look, size and rotation, so one can pass for the other.
 */
export default level(
  velto_kfw_level360,
  {
    ask: '把小鸡抓进笼子。',
    hint: '山不过来，你就过去。',
    answer: '小鸡抓不住，笼子拖得动：拖着笼子去罩小鸡。',
    praise: '笼子：原来上班的是我。',
  },
  [
    thing('grass', [0, -290], { draw: 'waves', fill: GREEN, height: 10 }, [760, 160]),
    group('duckRoot', [440, -130], [thing('duck1', [0, 0], 'baby-chick', 150, { rotation: 30 })], {
      size: [130, 130],
    }),
    thing('cageRoot', [-160, 170], CAGE, [250, 270], {
      children: [hidden(thing('duck2', [0, -20], 'baby-chick', 150, { rotation: 30 }))],
    }),
  ],
);
