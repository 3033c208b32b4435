import type { Node } from '../engine/node.ts';
import { apart } from '../engine/seen.ts';
import { dropLevel, type Release, TrialLevel } from './forms/drop.ts';
import { meadow } from './forms/places.ts';
import { ground, thing } from './forms/scene.ts';

/** So near a zombie has him. */
const REACH = 90;

/** They run only while he is held. */
export class velto_kfw_level637 extends TrialLevel {
  protected readonly rule = { drag: ['runner'], onto: ['zombie2', 'zombie3', 'yellowCar'] };
  speedNum = 1;
  isStart = false;
  protected override readonly rightId = 2;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    item.on('touch-start', () => {
      if (item.name === 'runner' && !this.blocked) this.isStart = true;
    });
  }
  protected override released({ item }: Release): void {
    if (item.name === 'runner') this.isStart = false;
    this.clickMusic();
  }

  protected override tick(dt: number): void {
    if (this.isEnd || !this.isStart) return;
    const man = this.thing('runner');
    const zombies = this.bagArray.slice(1, this.index('yellowCar'));
    zombies.forEach((zombie, k) => {
      const way = { x: man.x - zombie.x, y: man.y - zombie.y };
      const step = (240 * dt * this.speedNum) / (Math.hypot(way.x, way.y) || 1);
      zombie.position = { x: zombie.x + way.x * step, y: zombie.y + way.y * step };
      this.mountainPos[k + 1].pos = zombie.position;
    });
    const arrived = this.lies(man, this.mountainPos[this.index('yellowCar')]);
    if (!arrived && !zombies.some((zombie) => apart(man, zombie) < REACH)) return;
    this.isFinsh = arrived;
    this.isStart = false;
    this.isMoving = false;
    this.onBtn({ target: man }, 2);
  }

  protected override right(): void {
    this.thing('runner').active = false;
    this.tickBy(this.thing('yellowCar'), -200, 0);
  }
  override init(): void {
    super.init();
    this.thing('runner').scale = 1;
  }
}

const GRAVES = [
  [-150, 285],
  [-170, 10],
  [150, -300],
  [40, -60],
] as const;

export default dropLevel(
  velto_kfw_level637,
  {
    ask: '僵尸来了，快上车！',
    hint: '松手，他们就不追了。',
    answer: '一口气把人拖到车上。慌了就松手，僵尸也会停。',
    praise: '司机：僵尸也拼车？那得加钱。',
  },
  [
    thing('runner', [-230, -300], 'man-running-facing-right', 180),
    thing('zombie1', [-260, 260], 'man-zombie', 190),
    thing('zombie2', [260, -330], 'woman-zombie', 190),
    thing('zombie3', [-285, -20], 'person-zombie', 190),
    thing('yellowCar', [220, 240], 'taxi', 240),
  ],
  [
    meadow(330, '#cfe3c0'),
    ground('road', 165, { draw: 'box', fill: '#8d8797', radius: 0 }, 100),
    ...GRAVES.map((at, i) => thing(`grave${i}`, at, 'headstone', 130)),
  ],
);
