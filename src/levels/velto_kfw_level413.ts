import { moveToX } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { random } from '../engine/clock.ts';
import { Collider } from '../engine/colliders.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';

/** All that falls is caught on what was caught before. */
export class velto_kfw_level413 extends AutoLevel {
  /** What moves under the finger, then all that falls, from below to above. */
  bagArray = nodes('item');
  /** How high the floor lies. */
  bottomNode = node('bottomNode');
  /** What falls now. */
  startNum = 0;
  /** In px a second. */
  speedNum = 240;
  protected override readonly pause = 1.5;
  private falling = false;
  /** It sways from one place to the next. */
  private actionArray: number[] = [];
  protected override readonly tickAt = { x: 25, y: -350 };

  private get free(): number {
    return (screen.width - this.bagArray[this.startNum].width) / 2;
  }

  override onLoad(): void {
    super.onLoad();
    const [plate] = this.bagArray;
    carry(this, plate, {
      step: ({ x, y, width }, by) => ({ x: Math.abs(x + by.x) + width / 2 > screen.width / 2 ? x : x + by.x, y }),
      lifted: () => this.clickMusic(),
    });
    this.after(1, () => this.productFn());
  }

  productFn(): void {
    if (this.isEnd) return;
    const piece = this.bagArray[++this.startNum];
    if (!piece) {
      this.isFinsh = true;
      this.onBtn({ target: this.bagArray[0] }, 2);
      return;
    }
    this.actionArray = Array.from({ length: 12 }, () => (random() * 2 - 1) * this.free);
    piece.active = true;
    piece.position = { x: (random() * 2 - 1) * this.free, y: screen.height / 2 };
    this.falling = true;
  }

  protected override tick(dt: number): void {
    if (!this.falling || this.isEnd) return;
    const [piece, below] = [this.bagArray[this.startNum], this.bagArray[this.startNum - 1]];
    const way = this.actionArray[0] - piece.x;
    piece.x += way / 10;
    if (Math.abs(way) < 1) this.actionArray.push(this.actionArray.shift() as number);
    piece.y -= this.speedNum * dt;
    const [own, top, floor] = [piece, below, this.bottomNode].map((one) => one.get(Collider) as Collider);
    if (own.meets(top)) this.land(piece);
    else if (own.meets(floor)) {
      this.falling = false;
      this.onBtn({ target: piece }, 2);
    }
  }

  /** From now on it rides along. */
  private land(piece: Node): void {
    const [plate] = this.bagArray;
    this.falling = false;
    piece.position = plate.toLocal(piece.getWorldPosition());
    piece.scale = 1;
    plate.addChild(piece);
    this.productFn();
  }

  protected override autoSolve(): void {
    for (const piece of this.bagArray) piece.active = true;
    super.autoSolve();
  }

  protected override right(): void {
    this.eggAnimation();
  }
  /** The pile lines up. */
  eggAnimation(): void {
    this.bagArray.forEach((piece, i) => {
      this.after(0.1 * i, () => piece.run(moveToX(0.2, 0)));
    });
    this.after(0.1 * this.bagArray.length + 0.1, () => this.playRightAction());
  }

  protected override wrong(target: Node): void {
    this.playWrongAction(target, { x: -50, y: 0 });
  }
  override init(): void {
    const [plate, ...pieces] = this.bagArray;
    for (const piece of pieces) {
      this.node.addChild(piece);
      piece.scale = plate.scale;
      piece.active = false;
    }
    plate.x = 0;
    this.startNum = 0;
    this.after(1, () => this.productFn());
  }
}
