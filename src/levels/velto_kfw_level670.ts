import { scaleTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { type Collider, type Meeting, overlaps } from '../engine/colliders.ts';
import { Component } from '../engine/component.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';

/** A cat that leaves the screen on the right comes back on the left, as another. */
const COPY = 2;

class Food extends Component implements Meeting {
  level!: velto_kfw_level670;

  onMeet({ node, tag }: Collider): void {
    this.level.fed(this.node, node, tag);
  }
}

export class velto_kfw_level670 extends AutoLevel {
  bagArray = nodes('item');
  initPos: { pos: Point }[] = [];
  finshNum = 0;
  isInit = false;
  private unwatch = () => {};

  override onLoad(): void {
    super.onLoad();
    const [cat, copy] = this.bagArray;
    copy.position = { x: cat.x - screen.width, y: cat.y };
    this.bagArray.forEach((item, i) => {
      this.initPos[i] = { pos: item.position };
      if (i > 1) {
        item.addComponent(Food, (food) => {
          food.level = this;
        });
      }
      this.setUpTouch(item, i);
    });
  }
  override onEnable(): void {
    this.unwatch = overlaps.watch(this);
  }
  override onDisable(): void {
    this.unwatch();
  }

  setUpTouch(item: Node, i: number): void {
    const { scaleX, scaleY } = item;
    const free = () => !this.isEnd && !this.isInit;
    let path = 0;
    item.on('touch-start', () => {
      if (!free()) return;
      this.isMoving = true;
      path = 0;
      item.run(scaleTo(0.1, scaleX + Math.sign(scaleX) * 0.05, scaleY + 0.05));
    });
    item.on('touch-move', ({ delta }: TouchEvent) => {
      if (!free() || !this.isMoving) return;
      path += Math.hypot(delta.x, delta.y);
      if (path > 1 && i < 2) this.walk(item, delta.x);
    });
    const lift = () => {
      if (!free()) return;
      item.run(scaleTo(0.1, scaleX, scaleY));
      this.clickMusic();
      this.isMoving = false;
    };
    item.on('touch-end', lift);
    item.on('touch-cancel', lift);
  }

  private walk(item: Node, by: number): void {
    const [cat, copy] = this.bagArray;
    const side = screen.width / 2;
    item.x += by;
    if (cat.active && cat.x + cat.width / 4 > side) {
      cat.active = false;
      this.isMoving = false;
      copy.active = true;
      copy.x = -side;
    }
    copy.x = Math.max(copy.x, -side);
  }

  /** Somebody reached a food. */
  fed(food: Node, eater: Node, tag: number): void {
    this.clickMusic();
    if (tag === COPY) {
      food.active = false;
      this.finshNum++;
      if (this.finshNum < 2) return;
      this.isFinsh = true;
    }
    this.onBtn({ target: eater }, 2);
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.bagArray[1] }, 2);
  }

  protected override right(eater: Node = this.node): void {
    this.tickBy(eater, 25, -150);
  }
  protected override wrong(eater?: Node): void {
    if (this.isInit) return;
    this.isInit = true;
    this.playWrongAction(eater);
  }

  override init(): void {
    this.finshNum = 0;
    this.isInit = false;
    this.isMoving = false;
    this.bagArray.forEach((item, i) => {
      item.active = true;
      item.scale = 1;
      item.position = this.initPos[i].pos;
    });
  }
}
