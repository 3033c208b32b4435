/*
 * Sets a wolf, a sheep and a piece of meat for a puzzle solved by dragging the meat off the
 * screen; the wolf's node is named tiger.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level324 } from '../../../../levels/velto_kfw_level324.ts';

export default level(
  velto_kfw_level324,
  {
    ask: '赶走凶恶的狼。',
    hint: '它到底看上了什么？',
    answer: '把肉拖出屏幕，狼就追着肉跑了。',
    praise: '打狼不用棍，一块肉就行。',
  },
  [
    thing('sheep', [0, 210], 'ewe', 250),
    thing('tiger', [-140, -120], 'wolf', 270),
    thing('meat', [185, -170], 'meat-on-bone', 190),
  ],
);
