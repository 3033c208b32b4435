/*
 * Shows a sleeping squirrel in a spring scene; the answer wakes it by rubbing back and forth.
 */
import { GREEN, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level404 } from '../../../../levels/velto_kfw_level404.ts';

/**
 * The zzz is a separate node from the squirrel, so it can go without touching the animal's
 * picture.
 */
export default level(
  velto_kfw_level404,
  {
    ask: '冬天过了，叫醒冬眠的松鼠。',
    hint: '喊是喊不醒的，动手。',
    answer: '手指在松鼠身上来回搓几下，它就醒了。',
    praise: '松鼠：再睡五分钟……就五分钟。',
  },
  [
    thing('grass', [0, -270], { draw: 'waves', fill: GREEN, height: 12 }, [1400, 260]),
    thing('flower', [-270, -190], 'tulip', 120),
    thing('flower2', [285, -210], 'seedling', 110),
    thing('sun', [265, 310], 'sun', 130),
    thing('squirrel', [0, -20], 'own/chipmunk-asleep', 380),
    thing('sleep', [-215, 190], 'zzz', 110),
  ],
);
