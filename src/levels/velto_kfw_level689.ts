import { call, moveTo, rotateTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';

/** Doors 2, 6, 7 and 10 lead to the cheese. */
const WAY = [2, 6, 7, 10];

export class velto_kfw_level689 extends AutoLevel {
  bagArray = nodes('door');
  goBtnNode = node('goBtn');
  mouse = node();
  nowArr: boolean[] = [];
  /** The mouse is on its way. */
  isRuning = false;
  private mousePos = { x: 0, y: 0 };
  protected override readonly rightId = 0;

  override onLoad(): void {
    super.onLoad();
    this.mousePos = this.mouse.position;
  }

  private stands(door: number): boolean {
    return !!this.nowArr[door];
  }

  turn({ target }: { target: Node }, data: string): void {
    if (this.isEnd) return;
    const door = Number(data);
    this.nowArr[door] = !this.nowArr[door];
    target.run(rotateTo(0.1, this.nowArr[door] ? 90 : 0));
    this.clickMusic();
  }

  goBtn(): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.goBtnNode.active = false;
    this.isFinsh = WAY.every((door) => this.stands(door));
    const steps = this.every(0.1, () => this.clickMusic());
    const there = call(() => {
      this.cancel(steps);
      this.onBtn({ target: this.mouse }, 0);
    });
    this.mouse.run(sequence(...this.route().map(([x, y, seconds = 0.2]) => moveTo(seconds, x, y)), there));
  }

  /** As far as the doors let it go. */
  private route(): Leg[] {
    const down: Leg[] = [
      [-56, 179],
      [-56, -36],
      [46, -36],
    ];
    const left: Leg[] = [...down, [46, -110], [-117, -110]];
    if (this.isFinsh) return [...left, [-117, -225], [157, -225]];
    if (this.stands(1) && this.stands(3)) return [down[0], [216, 179, 0.6]];
    if (!this.stands(2)) return [down[0], [-56, 102]];
    if (this.stands(4)) return [...down, [46, 47], [220, 47]];
    if (this.stands(5)) return [...down, [215, -36, 0.4]];
    if (!this.stands(6)) return [...down, [46, -110]];
    if (this.stands(8)) return [...left, [-117, 52], [-235, 52], [-235, -12]];
    if (!this.stands(7)) return [...left, [-117, -123]];
    if (this.stands(9)) return [...left, [-117, -225], [-228, -225], [-228, -126]];
    return [...left, [-117, -225], [-60, -225]];
  }

  /** Where the mouse is, seen from the level. */
  private get spot(): Point {
    return this.node.toLocal(this.mouse.getWorldPosition());
  }
  protected override right(): void {
    this.tickBy(this.spot);
  }
  protected override wrong(): void {
    this.playWrongAction(this.node, this.spot);
  }

  override init(): void {
    for (const door of this.bagArray) {
      door.stopAllActions();
      door.rotation = 0;
    }
    this.nowArr = [];
    this.mouse.position = this.mousePos;
    this.isRuning = false;
    this.goBtnNode.active = true;
  }
}

type Leg = [x: number, y: number, seconds?: number];
