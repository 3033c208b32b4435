import type { Shape } from '../../../../engine/look/shapes.ts';
import { hidden, INK, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level279 } from '../../../../levels/velto_kfw_level279.ts';

const bulb = (picture: string, glow: boolean): Shape => ({
  draw: 'layers',
  layers: [
    ...(glow
      ? [{ look: { draw: 'circle', fill: 'rgba(255, 221, 87, 0.35)', stroke: null }, size: [300, 300] } as const]
      : []),
    { look: picture, size: [210, 210], rotation: 180 },
  ],
});

export default level(
  velto_kfw_level279,
  {
    ask: '该睡觉了，把灯关掉！',
    hint: '没有开关，只有一根绳。',
    answer: '抓住灯泡往下拽。一下不够，就拽两下。',
    praise: '电工：谢谢老板，明早见。',
  },
  [
    thing('ceiling', [0, 395], { draw: 'box', fill: '#d99a63', radius: 8 }, [220, 30]),
    thing('cord', [0, 170], { draw: 'box', fill: INK, stroke: null, radius: 3 }, [8, 440]),
    hidden(thing('bulbOff', [0, -120], bulb('own/bulb-off', false), 300)),
    thing('bulbOn', [0, 160], bulb('light-bulb', true), 300),
    thing('bed', [-205, -325], 'person-in-bed-light', 270),
  ],
  { tick: [190, -180] },
);
