import { fadeOut, moveBy, rotateBy, spawn } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { group, thing, word } from './forms/scene.ts';

/** The words themselves do what they say. */
export class velto_kfw_level680 extends DropLevel {
  Particle = node('Particle');
  shakeAudio = clip('velto_kfw_smash');
  protected override readonly movers = 3;
  protected override readonly targets = 2;

  protected override released(release: Release): void {
    if (release.i === 0 && release.hits[0] === this.last) this.shatter();
    super.released(release);
  }

  private shatter(): void {
    const window = this.bagArray[this.last];
    window.active = false;
    this.sound(this.shakeAudio);
    this.Particle.position = window.position;
    this.Particle.active = true;
    this.Particle.children.forEach((shard, i) => {
      const angle = i * 2.4;
      shard.run(
        spawn(moveBy(0.6, 150 * Math.cos(angle), 150 * Math.sin(angle) - 60), rotateBy(0.6, 300), fadeOut(0.6)),
      );
    });
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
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
    ask: ['用', word('item1', '石头'), '打破', word('item6', '窗户'), '。'],
    hint: '题目里就有石头和窗户。',
    answer: '把“石头”两个字拖到“窗户”两个字上。',
    praise: '字面意思，碎了一地。',
  },
  [
    'item1',
    thing('item2', [-200, -270], 'rock', 190),
    thing('item4', [200, -270], 'hammer', 170),
    thing('item5', [0, 70], 'window', 340),
    'item6',
  ],
  [{ ...group('Particle', [0, 0], shards), hidden: true }],
);
