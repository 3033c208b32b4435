import { node } from '../../../../engine/bindings.ts';
import { Mask } from '../../../../engine/mask.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { use } from '../../../../engine/scene-data.ts';
import { GREEN, hidden, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level571 } from '../../../../levels/velto_kfw_level571.ts';
import { ProgressBar } from '../../../../script/ui/ProgressBar.ts';

const bars = (count: number) =>
  Array.from({ length: count }, (_, i) => `M${12 + i * 31} 6L${12 + i * 31} 224`).join('');
const grate = (name: string, x: number, count: number, line: number): NodeData => {
  const width = 24 + (count - 1) * 31;
  const frame = `M4 4L${width - 4} 4L${width - 4} 226L4 226Z`;
  return thing(name, [x, 60], { draw: 'path', view: [width, 230], d: frame + bars(count), fill: null, line }, [
    width,
    230,
  ]);
};

export default level(
  velto_kfw_level571,
  {
    ask: '帮小明逃出密室！',
    hint: '看得见才抓得着。',
    answer: '灯泡向左拧两下再拔掉，摸黑连点“逃离”。',
    praise: '看守：停电了？那我先下班。',
  },
  [
    thing('room', [0, 60], { draw: 'box', radius: 10, fill: '#d8d3e0' }, [720, 640]),
    thing('corridor', [0, 60], { draw: 'box', radius: 6, fill: '#fff3cf' }, [720, 230]),
    thing('police', [-220, 57], 'police-officer', 170),
    grate('fence', -135, 14, 5),
    grate('door', 204, 7, 10),
    thing('floor', [0, -222], { draw: 'box', radius: 6, fill: '#b9a99a' }, [720, 76]),
    thing(
      'crack',
      [-180, -100],
      {
        draw: 'path',
        view: [100, 100],
        d: 'M50 2L62 34L98 26L70 54L94 88L56 70L40 98L34 64L2 60L32 42L14 10L44 30Z',
        fill: '#3b2f2f',
      },
      130,
      { scale: 0 },
    ),
    thing('man', [74, -203], 'boy', 104),
    hidden(thing('drill', [-150, -60], 'pick', 90)),
    thing('socket', [0, 352], { draw: 'box', radius: 8, fill: '#5b5670' }, [70, 50]),
    thing('bulb', [0, 285], 'light-bulb', 120, { rotation: 180 }),
    thing('blackBg', [0, 60], { draw: 'box', radius: 10, fill: '#14122b', stroke: null }, [720, 640], { opacity: 0 }),
    {
      name: 'bar',
      at: [0, -298],
      size: [460, 40],
      parts: [use(ProgressBar)],
      children: [
        thing('trough', [0, 0], { draw: 'box', radius: 20 }, [472, 52]),
        {
          name: 'filled',
          at: [-230, 0],
          size: [0, 40],
          anchor: [0, 0.5],
          parts: [use(Mask)],
          children: [thing('filling', [230, 0], { draw: 'box', radius: 18, fill: GREEN, stroke: null }, [460, 36])],
        },
      ],
    },
    key('goBtn', [0, -386], '逃离', tap('crackBtn'), [260, 104], YELLOW),
  ],
  { bind: { bagArray: [node('bulb'), node('socket')] } },
);
