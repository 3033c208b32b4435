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
    this.Particle.children.forEach((shard, i) => {
      shard.run(spawn(moveBy(0.4, 40 * Math.cos(i * 2.4), -70 - 12 * (i % 3)), rotateBy(0.4, 300)));
    });
  }
}

const shards = Array.from({ length: 12 }, (_, i) =>
  thing(
    `shard${i}`,
    [((i % 4) - 1.5) * 24, (Math.floor(i / 4) - 1) * 16],
    {
      draw: 'polygon',
      points: [
        [-12, -10],
        [14, -4],
        [-2, 14],
      ],
      fill: '#9bdcff',
      line: 2,
      seed: i,
    },
    32,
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
    scenery(person('owner', [-262, -55], 'old-man', 300, { mood: 'scared' })),
    { ...group('Particle', [0, 0], shards), hidden: true },
  ],
  { tick: [250, 330] },
);
