import { moveBy, rotateBy, spawn } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { person } from './forms/people.ts';
import { group, thing, word } from './forms/scene.ts';
import { room, scenery } from './forms/scenery.ts';

/** The words themselves do what they say. */
export class velto_kfw_level680 extends DropLevel {
  protected readonly rule = {
    drag: ['stone', 'rock', 'hammer'],
    onto: ['window1', 'window2'],
    answer: { stone: 'window2' },
  };
  Particle = node('Particle');
  shakeAudio = clip('velto_kfw_smash');

  protected override released(release: Release): void {
    if (release.item.name === 'stone' && release.places[0] === 'window2') this.shatter();
    super.released(release);
  }

  private shatter(): void {
    const window = this.thing('window2');
    window.active = false;
    this.sound(this.shakeAudio);
    // It lies there like any stone, and is no word of the question any more.
    this.thing('stone').run(rotateBy(0.2, 25));
    this.Particle.position = window.position;
    this.Particle.active = true;
    this.Particle.children.forEach((half, i) => {
      half.run(spawn(moveBy(0.4, i ? 8 : -8, -90), rotateBy(0.4, i ? 18 : -18)));
    });
  }
}

/** The two halves of a window, cracked from top to bottom. */
const halves = [-1, 1].map((side) =>
  thing(
    `half${side}`,
    [side * 34, 0],
    {
      draw: 'layers',
      layers: [
        {
          look: {
            draw: 'path',
            view: [70, 110],
            d: side < 0 ? 'M4 4H52L40 30L62 52L42 76L56 106H4Z' : 'M18 4H66V106H22L8 76L28 52L6 30Z',
            fill: '#d3d3d3',
            line: 4,
          },
          size: [70, 110],
        },
        {
          look: {
            draw: 'path',
            view: [70, 110],
            d:
              side < 0
                ? 'M14 14H42L32 30L46 48H14ZM14 60H44L32 76L42 96H14Z'
                : 'M28 14H56V48H36L18 30ZM34 60H56V96H30L20 76Z',
            fill: '#5cc0f5',
            line: 3,
          },
          size: [70, 110],
        },
      ],
    },
    [70, 110],
  ),
);

export default dropLevel(
  velto_kfw_level680,
  {
    ask: ['用', word('stone', '石头'), '打破', word('window2', '窗户'), '。'],
    hint: '题目里就有石头和窗户。',
    answer: '把“石头”两个字拖到“窗户”两个字上。',
    praise: '字面意思，碎了一地。',
  },
  [
    'stone',
    thing('rock', [-200, -270], 'rock', 190),
    thing('hammer', [200, -270], 'hammer', 170),
    thing('window1', [0, 70], 'window', 340),
    'window2',
  ],
  [
    room(-190),
    scenery(
      person('owner', [-262, -55], 'old-man', 300, {
        mood: 'scared',
        glad: [
          [-4, -12],
          [4, -12],
        ],
      }),
    ),
    { ...group('Particle', [0, 0], halves), hidden: true },
  ],
  { tick: [285, 300, 150] },
);
