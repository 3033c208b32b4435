import { call, moveTo, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import { Rect } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { ClassicLevel } from './forms/classic.ts';
import { tutorial } from './forms/level.ts';

/** Where each thing still counts as lying on the pile. */
const ZONES = [
  new Rect(-187, -420, 189, -100),
  new Rect(-148, -389, 144, -137),
  new Rect(-76, -365, 48, -202),
  new Rect(-76, -365, 48, -202),
];

/** The remote lies below a pile that is thrown away from the top. */
export class velto_kfw_level190 extends ClassicLevel {
  /** From the top of the pile to its bottom. */
  dragNode = [node('drag1'), node('drag2'), node('drag3'), node('drag4')];
  tvNode = node('tv1');
  shadeNode = node();
  wrongNode = nodes('wrong');
  /** What has been thrown away. */
  dragStatus = [0, 0, 0, 0];
  /** The thing that a finger moves. */
  private moving = -1;
  protected override hints = tutorial;

  override onLoad(): void {
    this.dragNode.forEach((thing, i) => {
      let home = thing.position;
      const free = () => this.only1 && !this.dragStatus[i] && this.dragStatus.slice(0, i).every(Boolean);
      thing.on('touch-start', () => {
        if (this.moving >= 0 || !free()) return;
        this.moving = i;
        home = thing.position;
      });
      thing.on('touch-move', (event: TouchEvent) => {
        if (this.moving !== i) return;
        thing.position = { x: thing.x + event.delta.x, y: thing.y + event.delta.y };
        event.stopPropagation();
      });
      thing.on('touch-end', () => {
        if (this.moving !== i) return;
        this.moving = -1;
        const { x, y } = thing;
        if (ZONES[i].holds(new Rect(x, y, x, y))) thing.run(moveTo(0.3, home.x, home.y));
        else this.runAnimation(thing, i);
      });
      thing.on('touch-cancel', () => {
        if (this.moving === i) this.moving = -1;
      });
    });
  }

  runAnimation(thing: Node, i: number): void {
    const hideItem = () => {
      thing.active = false;
      this.dragStatus[i] = 1;
    };
    thing.run(sequence(spawn(rotateBy(0.5, 360), scaleTo(0.5, 0.01)), call(hideItem)));
  }

  onBtn(_event: TouchEvent, data: string): void {
    if (!this.only1) return;
    if (sameData(data, 5)) this.tvNode.active = true;
    if (!this.only2) return;
    if (sameData(data, 5)) {
      this.shadeNode.active = true;
      this.solve();
      return;
    }
    this.only2 = false;
    this.crossOut(this.wrongNode[Number(data) - 1], { after: () => this.init() });
  }

  init(): void {
    this.only2 = true;
  }
}
