import { call, fadeIn, moveTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { nodes, part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { bus } from '../engine/events.ts';
import type { Point } from '../engine/geometry.ts';
import { manyFingers } from '../engine/hands.ts';
import { RED, type Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { velto_kfw_TouchDragger } from './forms/dragger.ts';
import { touched } from './forms/gestures.ts';
import { ButtonLevel } from './forms/options.ts';
import { draggable, hidden, INK, level, text, thing } from './forms/scene.ts';

/** Every fair move loses: it takes two circles at once, one of them from the line above the board. */
export class velto_kfw_level175 extends ButtonLevel {
  btnNode = nodes('btn');
  ciruleNode = nodes('cirule');
  ciruleNode1 = part(velto_kfw_TouchDragger, 'ciruleo');
  xNode = nodes('x');
  lineNode = nodes('line');
  /** The player has not moved yet. */
  only5 = true;
  /** The cell below the spare circle. */
  covered = -1;
  /** Whether a finger presses a cell. */
  private held: (() => boolean)[] = [];

  override onLoad(): void {
    manyFingers(this.node);
    const home = this.ciruleNode1.node.position;
    this.held = this.btnNode.map(touched);
    this.btnNode.forEach((cell, k) => {
      cell.on('touch-end', () => {
        if (k !== this.covered) this.btn_touch_action(k);
      });
    });
    this.poll(0.05, () => {
      this.lookForDrop(home);
      this.lookForWin();
    });
  }

  private lookForDrop(home: Point): void {
    const spare = this.ciruleNode1.node;
    if (!this.only2 || !this.only5 || this.ciruleNode1.getMoveState()) return;
    this.only2 = false;
    const k = this.btnNode.findIndex((cell) => parentBox(cell).touches(parentBox(spare)));
    if (k < 0) {
      const back = call(() => {
        this.only2 = true;
      });
      spare.run(sequence(moveTo(0.3, home.x, home.y), back));
      return;
    }
    const { x, y } = this.btnNode[k];
    this.covered = k;
    this.ciruleNode1.stopMove();
    spare.run(spawn(moveTo(0.3, x, y), scaleTo(0.3, this.ciruleNode[k].width / spare.width)));
  }

  private lookForWin(): void {
    if (!this.only1 || !this.only5 || this.covered < 0) return;
    const partner = this.covered ^ 1;
    if (!this.held[partner]()) return;
    this.only5 = false;
    this.only1 = false;
    this.ciruleNode[partner].active = true;
    this.draw(this.lineNode[this.covered < 2 ? 2 : 1]);
    this.playRightAction();
  }

  private draw(line: Node): void {
    line.active = true;
    line.opacity = 1;
    line.run(fadeIn(0.3));
  }

  /** A fair move. */
  btn_touch_action(k: number): void {
    if (!this.only5) return;
    this.only5 = false;
    this.ciruleNode1.stopMove();
    this.playBtnSound();
    const circle = this.ciruleNode[k];
    circle.active = true;
    circle.opacity = 0;
    circle.run(fadeIn(0.2));
    this.after(0.9, () => this.callback_aiAction([k, this.covered].includes(0) ? 3 : 0));
  }

  /** Completes a line at one of its two ends, even where a circle lies. */
  callback_aiAction(end: number): void {
    this.xNode[end].active = true;
    this.draw(this.lineNode[end]);
    this.playBtnSound();
    this.after(0.7, () => this.playFlaseaction());
  }

  playFlaseaction(): void {
    this.crossOut({ after: () => bus.emit('game_initLevel') });
  }
}

const CELL = 196;
/** Where a cell lies; the board has three rows of three. */
const at = (cell: number): readonly [number, number] => [
  ((cell % 3) - 1) * CELL,
  40 + (1 - Math.floor(cell / 3)) * CELL,
];
const FREE = [1, 0, 8, 5];
const circle = (line: number): Shape => ({ draw: 'ring', color: '#2a7fd4', line });
const cross = (line: number): Shape => ({ draw: 'cross', color: INK, line });
const mark = (name: string, cell: number, look: Shape): NodeData => thing(name, at(cell), look, 130);
const through = (name: string, from: number, to: number, color: string): NodeData => {
  const [[x1, y1], [x2, y2]] = [at(from), at(to)];
  const flat = y1 === y2;
  return hidden(
    thing(
      name,
      [(x1 + x2) / 2, (y1 + y2) / 2],
      { draw: 'box', radius: 8, fill: color, stroke: null },
      flat ? [560, 16] : [16, 560],
      { z: 2 },
    ),
  );
};

export default level(
  velto_kfw_level175,
  {
    ask: '又是井字棋，这局你必须赢！',
    hint: '谁说一次只能下一个？',
    answer: '把“你”后面的圈拖到空格里，再按住它旁边的空格，一次下两个。',
    praise: '裁判没看见，就是真本事。',
  },
  [
    text('other', [-250, 388], '对手：', 36),
    thing('otherMark', [-185, 388], cross(7), 40),
    text('you', [-70, 388], '你：', 36),
    text('turn', [190, 388], '轮到你了', 36),
    ...[-1, 1].flatMap((i) => [
      thing(`row${i}`, [0, 40 + (i * CELL) / 2], { draw: 'box', radius: 4, fill: INK, stroke: null }, [CELL * 3, 8]),
      thing(`column${i}`, [(i * CELL) / 2, 40], { draw: 'box', radius: 4, fill: INK, stroke: null }, [8, CELL * 3]),
    ]),
    ...[2, 6].map((cell, i) => mark(`o${i}`, cell, circle(16))),
    ...[3, 4, 7].map((cell, i) => mark(`taken${i}`, cell, cross(16))),
    ...FREE.map((cell, k) => ({ name: `btn${k + 1}`, at: at(cell), size: [CELL - 16, CELL - 16] as const })),
    ...FREE.flatMap((cell, k) => [
      hidden(mark(`cirule${k + 1}`, cell, circle(16))),
      hidden({ ...mark(`x${k + 1}`, cell, cross(16)), z: 2 }),
    ]),
    through('line1', 1, 7, RED),
    through('line2', 2, 8, '#58c27d'),
    through('line3', 0, 2, '#58c27d'),
    through('line4', 3, 5, RED),
    thing('ciruleo', [8, 388], circle(9), 76, draggable),
  ],
  { tick: [0, -350] },
);
