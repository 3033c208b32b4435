import type { Node } from '../engine/node.ts';
import { apart } from '../engine/seen.ts';
import { dropLevel, type Release, TrialLevel } from './forms/drop.ts';
import { thing } from './forms/scene.ts';

/** So near a zombie has him. */
const REACH = 90;

/** They run only while he is held. */
export class velto_kfw_level637 extends TrialLevel {
  speedNum = 1;
  isStart = false;
  protected override readonly rightId = 2;
  protected override readonly movers = 1;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    item.on('touch-start', () => {
      if (i === 0 && !this.blocked) this.isStart = true;
    });
  }
  protected override released({ i }: Release): void {
    if (i === 0) this.isStart = false;
    this.clickMusic();
  }

  protected override tick(dt: number): void {
    if (this.isEnd || !this.isStart) return;
    const man = this.bagArray[0];
    const zombies = this.bagArray.slice(1, this.last);
    zombies.forEach((zombie, k) => {
      const way = { x: man.x - zombie.x, y: man.y - zombie.y };
      const step = (240 * dt * this.speedNum) / (Math.hypot(way.x, way.y) || 1);
      zombie.position = { x: zombie.x + way.x * step, y: zombie.y + way.y * step };
      this.mountainPos[k + 1].pos = zombie.position;
    });
    const arrived = this.lies(man, this.mountainPos[this.last]);
    if (!arrived && !zombies.some((zombie) => apart(man, zombie) < REACH)) return;
    this.isFinsh = arrived;
    this.isStart = false;
    this.isMoving = false;
    this.onBtn({ target: man }, 2);
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
  override init(): void {
    super.init();
    this.bagArray[0].scale = 1;
  }
}

export default dropLevel(
  velto_kfw_level637,
  {
    ask: '僵尸来了，快上车！',
    hint: '松手，他们就不追了。',
    answer: '一口气把人拖到车上。慌了就松手，僵尸也会停。',
    praise: '司机：跑这么快，车费还打折吗？',
  },
  [
    thing('item1', [-230, -300], 'man-running-facing-right', 140),
    thing('item2', [-260, 260], 'man-zombie', 150),
    thing('item4', [260, -330], 'woman-zombie', 150),
    thing('item5', [-285, -20], 'person-zombie', 150),
    thing('yellowCar', [220, 240], 'taxi', 240),
  ],
);
