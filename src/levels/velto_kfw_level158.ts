import { call, fadeOut, moveTo, sequence } from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { draggable, hidden, thing } from './forms/scene.ts';
import { CarLevel, carLevel } from './sets/car.ts';

/** Two clouds on one spot make a flash, and that breaks the stone. */
export class velto_kfw_level158 extends CarLevel {
  cloud1 = node();
  cloud2 = part(velto_kfw_TouchDragger, 'cloud2');
  cloudmagic = node();
  magicNode = node();
  stongBroken = node();
  thunderAudio = clip('velto_kfw_thunder');
  /** The clouds have not met. */
  only6 = true;
  /** The car may start. */
  only7 = true;
  protected override readonly brakes = false;

  protected override get mayStart(): boolean {
    return super.mayStart && this.only7;
  }

  override onCarBtn(): void {
    if (!this.mayStart) return;
    super.onCarBtn();
    this.cloud2.stopMove();
  }

  override initCar(): void {
    super.initCar();
    this.cloud2.canMove = true;
  }

  protected override drive(): void {
    this.lookForFlash();
    this.lookForStone();
    this.roll();
    this.lookForStop();
  }

  private lookForFlash(): void {
    if (this.isStart || !this.only6 || !this.only2) return;
    const spot = parentBox(this.cloudmagic);
    if (![this.cloud1, this.cloud2.node].every((cloud) => spot.touches(parentBox(cloud)))) return;
    this.only6 = false;
    this.only7 = false;
    this.cloud2.stopMove();
    this.stongBrokenAinmation();
  }

  stongBrokenAinmation(): void {
    const { x, y } = this.cloudmagic;
    const gone = () => {
      this.sound(this.collideAudio);
      this.cloud1.active = false;
      this.cloud2.node.active = false;
    };
    this.cloud1.run(sequence(moveTo(0.3, x, y), fadeOut(0.3)));
    this.cloud2.node.run(sequence(moveTo(0.3, x, y), fadeOut(0.3), call(gone)));
    this.after(1, () => this.magicNodeShow());
    this.after(1.6, () => this.stongBrokenAction());
    this.after(2.2, () => this.hiddenStongBroken());
  }
  magicNodeShow(): void {
    this.magicNode.active = true;
    this.sound(this.thunderAudio);
  }
  stongBrokenAction(): void {
    this.stoneNode.active = false;
    this.stongBroken.active = true;
  }
  hiddenStongBroken(): void {
    this.stongBroken.active = false;
    this.magicNode.active = false;
    this.only7 = true;
  }

  protected crashed(): boolean {
    return this.only6 && this.carNode.x > this.stoneNode.x - 200;
  }
  protected arrived(): boolean {
    return !this.only6 && this.only2 && this.carNode.x > this.guidepostNode.x - 100;
  }
}

const cloud = (name: string, x: number, y: number, fill: string, rest: Partial<NodeData> = {}): NodeData =>
  thing(name, [x, y], { draw: 'picture', name: 'cloud', fill }, 230, rest);

export default carLevel(
  velto_kfw_level158,
  {
    ask: '今天天气不好，\n把车开到对面的停车牌。',
    hint: '乌云也怕碰头。',
    answer: '把右边的乌云拖到左边那朵上，一道闪电劈碎石头，再出发。',
    praise: '石头只想躺平，天不答应。',
  },
  [
    { name: 'cloudmagic', at: [77, 240], size: [60, 60] },
    cloud('cloud1', 30, 240, '#8f99ad'),
    cloud('cloud2', 255, 130, '#78839a', draggable),
    hidden(
      thing(
        'magic',
        [77, 60],
        {
          draw: 'layers',
          layers: [
            { look: 'high-voltage', size: [280, 400], at: [0, -60] },
            { look: 'high-voltage', size: [210, 210], at: [-10, -130] },
            { look: { draw: 'picture', name: 'cloud', fill: '#5d667b' }, size: [330, 330], at: [0, 180] },
          ],
        },
        [340, 640],
      ),
    ),
    hidden(
      thing(
        'stongBroken',
        [77, -235],
        {
          draw: 'layers',
          layers: [
            { look: 'collision', size: [210, 210] },
            { look: 'own/stone-broken', size: [150, 150], at: [0, -5] },
          ],
        },
        210,
      ),
    ),
  ],
);
