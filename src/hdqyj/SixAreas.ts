import { part } from '../engine/bindings.ts';
import { LOSS } from './losses.ts';
import { pageFun } from './pageFun.ts';
import { Rooms, type Way } from './Rooms.ts';
import type { Report } from './SeaLevel.ts';
import { shark } from './shark.ts';

/**
 * Levels with two rows of three areas, counted from the right: 0 to 2 above, 3 to 5 below. Pins 1 and 2 hold
 * the walls, pin 3 the floors between the rows. Whoever can go on when one of them opens does so.
 */
export abstract class SixAreas extends Rooms {
  shark = part(shark);
  /** She wins here once she has eaten. */
  protected abstract readonly goal: number;
  protected override _area = [
    { x: 188, y: 125 },
    { x: 12, y: 125 },
    { x: -147, y: 125 },
    { x: 188, y: -170 },
    { x: 12, y: -170 },
    { x: -147, y: -170 },
  ];
  private at = { her: 0, shark: 1, food: 2 };

  protected override begin(): void {
    const [start] = this._area;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(start.x, start.y).controlEatEffect = true;
    this.setUpOrgans([
      this.gates('pin1', [-170, 1, 2], [-465, 4, 5]),
      this.gates('pin2', [-170, 0, 1], [-465, 3, 4]),
      this.gates('pin3', [140, 2, 5], [320, 1, 4], [480, 0, 3]),
    ]);
    this.startWatchWholeScene({ x: 0, y: 0 }, { x: 0, y: 0 });
  }

  override callback({ type }: Report): void {
    const { shark, player } = this;
    if (type === 'IAteTheFood') {
      player.js.eat();
      this.after(0.7, () => this.at.her === this.goal || player.js.idle());
    } else if (type === 'sharkAteTheFood') this.loseOnce('ku', 1);
    else if (type === 'shark') {
      this.isOver = true;
      shark.node.position = player.node.position;
      this.loseFight(shark);
    }
  }

  /** She is hunted, or the food is found, or somebody just swims through: the first that can be. */
  protected override turned(way: Way, isOpen: boolean): void {
    if (!isOpen) return;
    const { at, is_full } = this;
    const { js } = this.player;
    if (way[0] === 2 && at.food === 2) {
      this.dropFood();
      return;
    }
    // A shark that has the row for itself does not look down.
    const overlooked = at.her > 2 && way[1] < 3 && this.isOpen(1, 2);
    const hunt =
      (overlooked ? null : this.through(way, at.shark, at.her)) ??
      (is_full ? null : this.through(way, at.shark, at.food));
    const meal = is_full ? null : this.through(way, at.her, at.food);
    const [sharkTo, herTo] = [this.beyond(way, at.shark), this.beyond(way, at.her)];
    if (hunt) {
      js.shock(-1);
      this.go('shark', hunt);
    } else if (meal) this.swimOn(meal);
    else if (sharkTo !== at.shark) {
      js.shock();
      this.go('shark', [sharkTo], () => this.rest());
    } else if (herTo !== at.her) this.swimOn([herTo]);
  }

  /** Where a swimmer beside the way that has opened comes to: below or above, or to the end of its row. */
  private beyond([a, b]: Way, from: number): number {
    const end = (place: number, step: number): number =>
      this.isOpen(place, place + step) ? end(place + step, step) : place;
    const [low, high] = b - a === 1 ? [end(a, -1), end(b, 1)] : [a, b];
    if (from >= low && from <= a) return high;
    return from >= b && from <= high ? low : from;
  }

  private dropFood(): void {
    this.at.food = 5;
    this.moveTo(5, this.food, 1, () => this.rest());
  }

  private swimOn(places: number[]): void {
    const { js } = this.player;
    js.run();
    this.go('her', places, () => {
      if (this.at.her !== this.goal) this.rest();
      else if (this.is_full) this.win(1.3);
      else this.loseOnce('ku', 1, LOSS.hungry);
    });
  }

  private go(who: 'her' | 'shark', places: number[], done?: () => void): void {
    this.swim(who === 'her' ? this.player.node : this.shark.node, places, (place, rest) => {
      this.at[who] = place;
      if (rest.length) this.go(who, rest, done);
      else done?.();
    });
  }
}
