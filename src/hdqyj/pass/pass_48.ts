import { node, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { GameFun } from '../GameFun.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const [X, Y] = [-150, -150];

/** Stands in no play position. Its pins move, and that is all. */
export class pass_48 extends SeaLevel {
  sharkDB = part(shark, 'shark');
  chukou = node();

  protected override begin(): void {
    const { food, chukou } = this;
    const initP = { x: X + 150, y: Y + 150 };
    this.makeMermaid(X, Y, -1).shockIsNotScale = true;
    app.Camera.position = initP;
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP });
  }

  override callback({ type }: Report): void {
    if (type === 'knife') this.lose('die');
    else if (type === 'shark') this.loseTo(this.sharkDB);
  }
}
