import { hidden, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level838 } from '../../../../levels/velto_kfw_level838.ts';

export default level(
  velto_kfw_level838,
  {
    ask: '帮超人把武器全收过来！',
    hint: '石头通了电，会变成什么？',
    answer: '挪开盾牌露出闪电灯，给石头通电变磁铁，再交给超人。',
    praise: '吸！连隔壁的锅盖都飞来了。',
  },
  [
    thing('hero', [-190, 130], 'man-superhero', 300, { click: tap('onBtn', 1) }),
    { name: 'pos', at: [-70, 60], size: [20, 20] },
    hidden(
      thing('cry', [0, 300], { draw: 'bubble', tail: 0.1 }, [200, 130], {
        children: [text('text', [0, 12], '吸！', 66)],
      }),
    ),
    thing('light1', [220, 190], 'high-voltage', 130),
    hidden(thing('light2', [220, 190], 'light-bulb', 130)),
    thing('shield', [220, 190], 'shield', 210),
    thing('gun', [-250, -330], 'water-pistol', 140),
    thing('sword', [0, -330], 'crossed-swords', 140),
    thing('stone', [250, -330], 'rock', 150),
    hidden(thing('electric', [220, 190], 'sparkles', 180)),
  ],
);
