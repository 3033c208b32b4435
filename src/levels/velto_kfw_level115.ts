import { fadeIn } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { ClassicLevel } from './forms/classic.ts';
import { touched } from './forms/gestures.ts';

/** Two fingers are two pieces, and only they win. */
export class velto_kfw_level115 extends ClassicLevel {
  /** The free cells, and on each a piece of the player and one of the computer. */
  btnNode = nodes('btn');
  ciruleNode = nodes('cirule');
  xNode = nodes('x');
  lineNode = nodes('line');
  wrongNode1 = node('wrong');
  /** The board takes a move. */
  only5 = true;
  private readonly everyHint = this.hints;

  override onLoad(): void {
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
    this.crossOut(this.wrongNode1, { after: () => this.init() });
  }

  /** Another round. */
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
