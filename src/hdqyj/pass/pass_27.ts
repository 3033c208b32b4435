import { rotateTo, sequence } from '../../engine/actions.ts';
import { nodes, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { falls } from '../falls.ts';
import { to, turn } from '../moves.ts';
import { pageFun } from '../pageFun.ts';
import { Rooms, type Way } from '../Rooms.ts';
import { route } from '../route.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const FOOD = 2;
const SAW = 5;

/**
 * Three rooms on the right, with her above and the food below, and three on the left, with the saw below.
 * The shark swims to and fro between the two in the middle. Pin 2 lets water down the left side, and pin 3
 * lets it on to the saw.
 */
export class pass_27 extends Rooms {
  shark = part(shark);
  upper = part(falls);
  lower = part(falls);
  flaps = nodes('flap');
  protected override _area = [
    { x: 85, y: 230 },
    { x: 85, y: 45 },
    { x: 85, y: -220 },
    { x: -165, y: 230 },
    { x: -165, y: 45 },
    { x: -165, y: -80 },
  ];
  protected override open: readonly Way[] = [[1, 4]];
  private her = 0;
  private sharkIsDead = false;

  protected override begin(): void {
    const [start] = this._area;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(start.x, start.y);
    this.setUpOrgans([
      this.gates('pin1', [110, 0, 3]),
      this.gates('pin2', [-100, 3, 4]),
      this.gates('pin3', [-100, 4, SAW]),
      this.gates('pin4', [150, 0, 1]),
      this.gates('pin5', [150, 1, FOOD]),
    ]);
    this.patrol();
    this.startWatchWholeScene({ x: 0, y: 0 }, { x: 0, y: 0 });
  }

  override callback({ type, node }: Report): void {
    if (type === 'IAteTheFood') this.win(1);
    else if (type === 'sharkAteTheFood') this.loseOnce('ku', 1);
    else if (type === 'shark') this.loseTo(this.shark);
    else if (type !== 'knife') return;
    else if (node) this.loseOnce('die', 1.3);
    else {
      this.sharkIsDead = true;
      this.shark.die();
      this.wait(0.5);
    }
  }

  protected override turned(way: Way, isOpen: boolean): void {
    this.pour();
    if (!isOpen || (!this.sharkIsDead && this.hunt())) return;
    const [a, b] = way;
    const { her } = this;
    const meal = this.through(way, her, FOOD);
    if (meal) this.lead(meal);
    else if (her === a && a < 3) this.lead([b]);
    else if (her === b && b === 3) this.lead([a]);
    else this.drift();
  }

  private pour(): void {
    const water = this.isOpen(3, 4);
    if (this.upper.isOpen !== water) {
      for (const [i, flap] of this.flaps.entries()) flap.run(rotateTo(0.2, water ? [75, -75][i] : 0));
    }
    const set = (fall: falls, on: boolean) => {
      if (on && !fall.isOpen) fall.openAm();
      else if (!on && fall.isOpen) fall.closeAm();
    };
    set(this.upper, water);
    set(this.lower, water && this.isOpen(4, SAW));
  }

  // --- the shark

  private patrol(): void {
    const { node: fish } = this.shark;
    const [, right, , , left] = this._area;
    app.action(
      sequence(turn(-1), to(right, 3), turn(1), to(left, 3)),
      () => {
        if (this.lower.isOpen) {
          this.moveTo(SAW, fish, 0.3);
        } else this.patrol();
      },
      fish,
    );
  }

  /** It goes for her, or for the food, but never against the water. */
  private hunt(): boolean {
    const ways = this.open.filter(([from]) => from < 3);
    const places = route(1, this.her, ways) ?? route(1, FOOD, ways);
    if (!places) return false;
    const go = (places: number[]) => this.swim(this.shark.node, places, (_, rest) => rest.length && go(rest));
    if (this.her !== FOOD) this.player.js.shock(0);
    go(places[0] === 4 ? places : [1, ...places]);
    return true;
  }

  // --- the mermaid

  private lead(places: number[]): void {
    const { node: mermaid, js } = this.player;
    js.run();
    this.swim(mermaid, places, (place, rest) => {
      this.her = place;
      if (this.drift()) return;
      const next = rest.length ? rest : route(place, FOOD, this.open);
      if (next?.length) this.lead(next);
      else if (this.sharkIsDead || !this.hunt()) {
        this.rest();
      }
    });
  }

  /** The water takes her down. */
  private drift(): boolean {
    const swept = (this.her === 3 && this.upper.isOpen) || (this.her === 4 && this.lower.isOpen);
    if (swept) this.lead([this.her + 1]);
    return swept;
  }
}
