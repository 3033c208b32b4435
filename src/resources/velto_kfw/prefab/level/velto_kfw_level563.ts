import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level563 } from '../../../../levels/velto_kfw_level563.ts';

export default dropLevel(
  velto_kfw_level563,
  {
    ask: '让小明吃下这碗饭！',
    hint: '生米还没煮成熟饭呢。',
    answer: '碗里是生米。拖进电饭煲煮熟，小明自然就吃了。',
    praise: '小明：还是软饭好吃。',
  },
  [thing('item1', [-200, -190], 'own/raw-rice', 190), thing('item2', [190, -170], 'own/rice-cooker', 250)],
  [
    thing('young', [-170, 190], 'boy', 230, { click: tap('onBtn', 1) }),
    thing('bubble', [150, 265], { draw: 'bubble', tail: 0.03 }, [330, 150]),
    text('said', [150, 280], '生的！硌牙！', 42),
    thing('table', [0, -345], { draw: 'box', radius: 8, fill: '#d9a066' }, [720, 70]),
  ],
);
