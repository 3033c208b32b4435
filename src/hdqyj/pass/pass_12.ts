import { moveToX } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { past } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import { RapidsLevel, SPEED } from '../RapidsLevel.ts';
import type { Report } from '../SeaLevel.ts';

/** Where the second fall comes down. */
const FALL = 211;

/** The second fall carries her down to the food; without it she comes to a jar of poison. */
export class pass_12 extends RapidsLevel {
  snack = node();
  protected override _area: RapidsLevel['_area'] = [
    { x: -464, y: 105 },
    { x: 40, y: 105 },
    { x: 401, y: 105 },
    { x: 401, y: -228 },
  ];

  protected override begin(): void {
    const from = { x: -314, y: 0 };
    const to = { x: 360, y: 0 };
    this.waitAtStart();
    pageFun.addFoodBlink(this.food);
    app.Camera.position = from;
    this.setUpOrgans([
      ...this.firstPins(130, to.x, 1.4),
      {
        name: 'pin3',
        trigger: [past(50, (out) => this.turn(1, out))],
      },
    ]);
    this.startWatchWholeScene(from, to);
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') this.win(1.5);
  }

  protected override arrive(): void {
    this.after(3, () => this.swimOn());
  }

  private swimOn(): void {
    const { node: mermaid, js } = this.player;
    js.run();
    // Until she is under the second fall, it can still be opened.
    app.action(moveToX((FALL - mermaid.x) / SPEED, FALL), () => this.passFall(), mermaid);
  }

  private passFall(): void {
    const [, , jar, food] = this._area;
    if (this.falls[1].isOpen) {
      this.sink(food.y, () => this.swim([food]));
      return;
    }
    this.swim([jar], () => {
      this.player.js.eat();
      this.snack.active = false;
      this.wait(0.7, () => this.loseOnce('die', 1.5));
    });
  }
}
