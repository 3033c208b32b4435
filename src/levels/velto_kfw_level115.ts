import { fadeIn } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { manyFingers } from '../engine/hands.ts';
import { ORANGE, RED, type Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { touched } from './forms/gestures.ts';
import { ButtonLevel } from './forms/options.ts';
import { hidden, INK, level, text, thing } from './forms/scene.ts';

/** Two fingers are two pieces, and only they win. */
export class velto_kfw_level115 extends ButtonLevel {
  /** The free cells, and on each a piece of the player and one of the computer. */
  btnNode = nodes('btn');
  ciruleNode = nodes('cirule');
  xNode = nodes('x');
  lineNode = nodes('line');
  /** The board takes a move. */
  only5 = true;
  private readonly everyHint = this.hints;

  override onLoad(): void {
    manyFingers(this.node);
    const held = this.btnNode.map((cell) => touched(cell));
    this.btnNode.forEach((cell, i) => {
      cell.on('touch-end', () => this.btn_touch_action(i));
    });
    this.poll(0.05, () => {
      if (!this.only1 || !this.only5) return;
      if (held[0]() && held[1]()) this.win(0, 1, 2);
      else if (held[2]() && held[3]()) this.win(2, 3, 1);
    });
  }

  private win(first: number, second: number, line: number): void {
    this.only5 = false;
    this.ciruleNode[first].active = true;
    this.ciruleNode[second].active = true;
    appear(this.lineNode[line], 0.3);
    this.solve();
  }

  btn_touch_action(cell: number): void {
    if (!this.only5) return;
    this.only5 = false;
    this.playBtnSound();
    appear(this.ciruleNode[cell], 0.2);
    this.after(0.9, () => this.callback_aiAction());
  }

  /** Two rows wait for the computer: the player can't close both. */
  callback_aiAction(): void {
    const cell = this.ciruleNode[0].active ? 3 : 0;
    this.playBtnSound();
    this.xNode[cell].active = true;
    appear(this.lineNode[cell], 0.3);
    this.after(0.7, () => this.playFlaseaction());
  }

  playFlaseaction(): void {
    this.hints = [];
    this.crossOut({ after: () => this.init() });
  }

  /** The board is cleared for another round. */
  init(): void {
    for (const shown of [...this.ciruleNode, ...this.xNode, ...this.lineNode]) shown.active = false;
    this.timer = 0;
    this.hints = this.everyHint;
    this.only5 = true;
  }
}

function appear(node: Node, seconds: number): void {
  node.active = true;
  node.opacity = 0;
  node.run(fadeIn(seconds));
}

const LEGEND = -330;
const SIDE = 180;
/** The cells from 0 to 8. */
const at = (cell: number) => [((cell % 3) - 1) * SIDE, 80 + (1 - Math.floor(cell / 3)) * SIDE] as const;
const FREE = [1, 2, 6, 3];
const O: Shape = { draw: 'circle', fill: null, stroke: ORANGE, line: 16 };
const X: Shape = { draw: 'cross', color: '#5b8def', line: 18 };
const piece = (name: string, cell: number, look: Shape) => thing(name, at(cell), look, look === O ? 130 : 110);
const bar = (spot: readonly [number, number], rotation: number): NodeData =>
  thing('bar', spot, { draw: 'box', radius: 4, fill: INK, stroke: null }, [10, 3 * SIDE], { rotation });
const strike = (i: number, spot: readonly [number, number], rotation: number): NodeData =>
  hidden(thing(`line${i}`, spot, { draw: 'box', radius: 7, fill: RED, stroke: null }, [14, 3 * SIDE], { rotation }));

export default level(
  velto_kfw_level115,
  {
    ask: '轮到你了，赢下这一局！',
    hint: '你有几根手指？',
    answer: '两根手指同时按住上排两个空格，一次下两子，连成一线！',
    praise: '电脑：裁判！他一次下了俩！',
  },
  [
    bar([-SIDE / 2, 80], 0),
    bar([SIDE / 2, 80], 0),
    bar([0, 80 - SIDE / 2], 90),
    bar([0, 80 + SIDE / 2], 90),
    piece('played0', 0, O),
    piece('played8', 8, O),
    ...[4, 5, 7].map((cell) => piece(`played${cell}`, cell, X)),
    ...FREE.map((cell, i): NodeData => ({ name: `btn${i + 1}`, at: at(cell), size: [SIDE - 8, SIDE - 8] })),
    ...FREE.map((cell, i) => hidden(piece(`cirule${i + 1}`, cell, O))),
    ...FREE.map((cell, i) => hidden(piece(`x${i + 1}`, cell, X))),
    strike(1, at(4), 0),
    strike(2, at(3), 0),
    strike(3, at(1), 90),
    strike(4, at(4), 90),
    thing('you', [-190, LEGEND], O, 60),
    text('yours', [-100, LEGEND], '你', 46),
    thing('computer', [70, LEGEND], X, 54),
    text('its', [165, LEGEND], '电脑', 46),
  ],
);
