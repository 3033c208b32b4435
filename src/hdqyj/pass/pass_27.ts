import { rotateTo, sequence } from '../../engine/actions.ts';
import { nodes, part } from '../../engine/bindings.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { app } from '../app.ts';
import { falls } from '../falls.ts';
import { level } from '../kit/level.ts';
import { pin } from '../kit/pins.ts';
import { type Box, rock } from '../kit/rock.ts';
import { sharkNode } from '../kit/shark.ts';
import { foodNode, plant, saw } from '../kit/things.ts';
import { basin, fall } from '../kit/water.ts';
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

const tank: Box = [-235, 352, -95, 412];
const larder: Box = [-40, -305, 168, -112];

const flap = (i: number, x: number, side: 0 | 1): NodeData => ({
  name: `flap${i}`,
  at: [x, 138],
  size: [66, 20],
  anchor: [side, 0.5],
  look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 8 },
});

export default level(
  pass_27,
  [
    plant('coral', [130, 348], 84),
    rock({
      blocks: [
        [-295, -215, 215, 355],
        [-285, 290, -45, 455],
        [-85, -350, 215, 0],
      ],
      rooms: [
        tank,
        [-250, 165, -85, 305],
        [5, 165, 168, 305],
        [-250, -18, 168, 112],
        [-250, -168, -85, -62],
        larder,
        [-232, 90, -98, 180],
      ],
      sandy: [larder],
    }),
    plant('star', [-40, -66], 40),
    basin('tank', tank, 0.9),
    fall('upper', [-200, -14, -130, 356]),
    fall('lower', [-200, -160, -130, -10]),
    flap(1, -232, 0),
    flap(2, -98, 1),
    { ...saw([-165, -108]), scale: 0.8 },
    foodNode([85, -245]),
    sharkNode([-165, 45], 'left'),
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-110, 180, 30, 290]], at: [-40, 290], length: 232, ring: 'top', limits: [0, 125] }),
    pin({
      name: 'pin2',
      opens: [[-205, 280, -125, 370]],
      at: [-205, 328],
      length: 216,
      ring: 'left',
      limits: [-120, 0],
    }),
    pin({ name: 'pin3', opens: [[-232, -80, -98, 0]], at: [-213, -40], length: 240, ring: 'left', limits: [-150, 0] }),
    pin({ name: 'pin4', opens: [[18, 90, 155, 180]], at: [130, 138], length: 240, ring: 'right', limits: [0, 225] }),
    pin({ name: 'pin5', opens: [[18, -130, 155, 0]], at: [130, -66], length: 240, ring: 'right', limits: [0, 225] }),
  ],
  { at: [35, -25], scale: 0.9 },
);
