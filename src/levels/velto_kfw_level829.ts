import { delay, moveByX, moveTo, repeatForever, scaleTo, sequence } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { counter, shelf } from './forms/places.ts';
import { fanLook, GRIN } from './forms/props.ts';
import { hidden, level, since, tap, thing, withVideo, YELLOW } from './forms/scene.ts';
import { hills, scenery } from './forms/scenery.ts';
import { drop, press, StepLevel } from './forms/steps.ts';

export class velto_kfw_level829 extends StepLevel {
  protected override readonly decoy = 'battery';
  protected override readonly drags = ['powerBank', 'fan1'];
  protected readonly steps = [
    press('fan', {
      hide: 'fan1',
      show: 'fan2',
      after: () => this.thing('fan2').run(repeatForever(scaleTo(0.2, 1.2), scaleTo(0.2, 1))),
    }),
    drop('fan2', ['pos', 'cloud'], { show: ['fan2', 'cloud'], after: () => this.charge() }),
  ];

  /** Sun, panel, battery, one after another. */
  private charge(): void {
    const [fan, cloud, sun, light, energy] = ['fan2', 'cloud', 'sun', 'light', 'energy'].map((name) =>
      this.thing(name),
    );
    const { x, y } = this.thing('pos');
    fan.run(moveTo(0.1, x, y));
    cloud.run(sequence(delay(0.1), moveByX(0.2, 500)));
    this.after(0.5, () => {
      sun.run(repeatForever(scaleTo(0.3, 1.2), scaleTo(0.3, 1)));
      this.sound({ name: 'velto_kfw_bloom' });
      this.fill(light, 0.1, [0.4, 0.6, 0.8, 1]);
      this.fill(energy, 0.5, [0.2, 0.4, 0.6, 0.8, 1]);
    });
    this.after(1.9, () => this.playRightAction());
  }

  private fill(bar: Node, from: number, parts: number[]): void {
    for (const [i, part] of parts.entries()) {
      this.after(from + 0.1 * i, () => {
        bar.scaleX = part;
      });
    }
  }
}

const stand = [
  thing('pole', [0, -104], { draw: 'box', fill: '#b8c4cf', radius: 6 }, [24, 30]),
  thing('foot', [0, -140], { draw: 'box', fill: '#b8c4cf', radius: 20 }, [150, 64]),
];

export default level(
  velto_kfw_level829,
  {
    ask: '变身器没电了，快充电！',
    hint: '它用太阳能，可是阴天。',
    answer: '按一下风扇的红按钮，再把风扇拖到云上。云吹走了，太阳就来充电。',
    praise: '绿色能源，超人都说好。',
  },
  [
    hills(-200),
    thing('sun', [40, 270], 'sun', 200),
    thing('cloud', [60, 260], 'cloud', 330, { click: tap('onBtn', 1) }),
    { name: 'pos', at: [-230, 262], size: [120, 120] },
    counter(-176),
    scenery(...[-332, -128].map((x) => thing('leg', [x, -48], { draw: 'box', fill: '#d9a066', radius: 4 }, [22, 260]))),
    shelf(-230, 90, 250),
    thing('belt', [120, -60], { draw: 'box', fill: '#e63946', radius: 30 }, [490, 90]),
    thing('device', [120, -60], { draw: 'box', fill: '#3f7fd0', radius: 24 }, [330, 240]),
    thing('badge', [120, 72], 'star', 96),
    thing('panel', [120, 10], { draw: 'box', fill: '#2b5d8c', radius: 8 }, [270, 70]),
    ...[-45, 0, 45].map((x, i) =>
      thing(`cell${i}`, [120 + x * 1.5, 10], { draw: 'box', fill: '#5aa9e6', stroke: null, radius: 2 }, [5, 62]),
    ),
    thing('light', [-12, 10], { draw: 'box', fill: YELLOW, stroke: null, radius: 6 }, [264, 60], {
      anchor: [0, 0.5],
      scale: [0, 1],
    }),
    thing('slot', [120, -100], { draw: 'box', fill: '#fff', radius: 10 }, [270, 70]),
    thing('energy', [-8, -100], { draw: 'box', fill: '#57c27d', stroke: null, radius: 6 }, [256, 56], {
      anchor: [0, 0.5],
      scale: [0.06, 1],
    }),
    {
      name: 'fan1',
      at: [-230, -60],
      size: [190, 190],
      look: { draw: 'layers', layers: fanLook(0) },
      children: [
        ...stand,
        thing('btn', [0, -140], { draw: 'circle', fill: '#e63946' }, 52, { click: tap('onStep', 'fan') }),
      ],
    },
    hidden({
      name: 'fan2',
      at: [-230, -60],
      size: [190, 190],
      look: { draw: 'layers', layers: fanLook(60) },
      children: stand,
    }),
    since(thing('awake', [120, -98], GRIN, [78, 52])),
    thing('powerBank', [-170, -340], 'mobile-phone', 130),
    thing('battery', [170, -340], 'battery', 130, withVideo),
  ],
  { tick: [265, 270] },
);
