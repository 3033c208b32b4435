import { moveBy, moveTo } from '../../engine/actions.ts';
import { node, nodes } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import { app } from '../app.ts';
import { level } from '../kit/level.ts';
import { pin } from '../kit/pins.ts';
import { type Box, rock } from '../kit/rock.ts';
import { fishNode, sharkNode } from '../kit/shark.ts';
import { exit, foodNode, plant } from '../kit/things.ts';
import { pulled } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import { RingLevel } from '../RingLevel.ts';
import type { Way } from '../Rooms.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

/** Hers lies above the ring of the others: right and left, below and above. */
const [HERS, RIGHT, FOOD, EXIT, LEFT] = [0, 1, 2, 3, 4];
const GONE = -1;

interface Swimmer {
  node: Node;
  at: number;
}

export class pass_36 extends RingLevel {
  /** The large one, the blue fish and the red one. */
  sharks = nodes('shark');
  brawl = node();
  protected override _area = [
    { x: 137, y: 210 },
    { x: 137, y: 30 },
    { x: 137, y: -195 },
    { x: -94, y: -195 },
    { x: -94, y: 30 },
  ];
  private her = HERS;
  private swimmers: Swimmer[] = [];
  /** Those who set out when a way opens, the first of them first. */
  private hunters: Swimmer[] = [];

  protected override begin(): void {
    const camera = { x: 15, y: 0 };
    const [start] = this._area;
    const [large, blue, red] = this.sharks;
    this.swimmers = [
      { node: large, at: EXIT },
      { node: blue, at: RIGHT },
      { node: red, at: LEFT },
    ];
    this.hunters = [this.swimmers[1], this.swimmers[0]];
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(start.x, start.y);
    const bolt = (name: string, num: number, way: Way) => ({
      name,
      trigger: [pulled(num, () => this.turn(way, true))],
    });
    this.setUpOrgans([
      bolt('pin1', 133, [RIGHT, LEFT]),
      bolt('pin2', 158, [HERS, RIGHT]),
      this.gates('pin3', [148, RIGHT, FOOD]),
      this.gates('pin4', [-150, FOOD, EXIT]),
      this.gates('pin5', [-148, EXIT, LEFT]),
    ]);
    this.startWatchWholeScene(camera, camera);
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') this.walk(this.isOpen(FOOD, EXIT) ? [FOOD, EXIT] : [FOOD]);
    else if (type === 'sharkAteTheFood' || type === 'shark') {
      for (const fish of this.sharks) fish.get(shark)?.DB.play('xiao');
      if (type === 'shark') this.after(0.5, () => app.page.gameOver());
      else this.loseOnce('ku', 0.5);
    }
  }

  protected override turned(way: Way, isOpen: boolean): void {
    const [large, blue, red] = this.swimmers;
    if (!isOpen) return;
    const dear = [red, large].find(({ at }) => at === LEFT);
    if (way.includes(LEFT) && way.includes(RIGHT) && blue.at === RIGHT && dear && !this.isOpen(EXIT, LEFT)) {
      this.fallInLove(dear);
      return;
    }
    for (const hunter of this.hunters) {
      const places =
        this.through(way, hunter.at, this.her) ??
        (this.is_full ? null : this.through(way, hunter.at, FOOD)) ??
        (hunter === blue ? [] : this.round(way, hunter.at));
      if (places.length) {
        this.prowl(hunter, places);
        return;
      }
    }
    this.walk(this.her === HERS ? this.down() : this.round(way, this.her));
  }

  private down(): number[] {
    if (!this.isOpen(HERS, RIGHT)) return [];
    const [right, left] = [this.circle(RIGHT, true), this.circle(RIGHT, false)];
    return [RIGHT, ...(right.length ? right : left)];
  }

  private walk(places: number[]): void {
    const { node: mermaid, js } = this.player;
    if (!places.length) return;
    js.run();
    this.swim(mermaid, places, (place, rest) => {
      this.her = place;
      if (place === EXIT && this.is_full) {
        mermaid.scaleX = 1;
        app.scene(moveBy(0.5, -200, 0), () => this.WinFunc(), mermaid);
      } else if (rest.length) this.walk(rest);
      else this.rest();
    });
  }

  // --- the others

  /** The blue fish joins the red one, or the shark that has eaten it: that one thinks of nothing else any more. */
  private fallInLove(dear: Swimmer): void {
    const [large, blue] = this.swimmers;
    const { x, y } = this._area[LEFT];
    for (const { node } of [blue, dear]) node.get(shark)?.DB.play('aixin');
    this.hunters = dear === large ? [] : [dear, large];
    blue.at = GONE;
    app.scene(
      moveTo(0.7, x + 55, y + 40),
      () => {
        blue.node.position = { x: 55, y: 40 };
        dear.node.addChild(blue.node);
      },
      blue.node,
    );
  }

  private prowl(hunter: Swimmer, places: number[]): void {
    this.swim(hunter.node, places, (place, rest) => {
      hunter.at = place;
      if (place === FOOD && !this.is_full) return;
      const other = this.swimmers.find((one) => one !== hunter && one.at === place);
      if (other) this.fight(hunter, other);
      else if (rest.length) this.prowl(hunter, rest);
    });
  }

  private fight(winner: Swimmer, loser: Swimmer): void {
    const { brawl } = this;
    loser.at = GONE;
    brawl.position = winner.node.position;
    for (const { node } of [winner, loser]) node.active = false;
    brawl.active = true;
    app.sound('dajia');
    this.wait(2, () => {
      brawl.active = false;
      winner.node.active = true;
    });
  }
}

const larder: Box = [40, -282, 238, -118];
const wayOut: Box = [-350, -282, 2, -118];

export default level(
  pass_36,
  [
    plant('weed', [-180, 162], 120),
    plant('coral', [200, 342], 84),
    rock({
      blocks: [
        [-242, -335, 290, 170],
        [-40, 100, 290, 350],
        [-388, -335, 0, -106],
      ],
      rooms: [[40, 142, 238, 298], [40, -52, 238, 108], larder, wayOut, [-190, -52, 2, 108]],
      sandy: [larder, wayOut],
      slots: [[8, 90, 34, 346]],
    }),
    exit([-322, -206]),
    foodNode([137, -205]),
    sharkNode([-94, -195], 'left'),
    fishNode([137, 30], 0x7cc4f0),
    fishNode([-94, 30], 0xff8a80),
    { name: 'brawl', size: [230, 190], hidden: true, look: 'own/sea-fight' },
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-20, -28, 62, 84]], at: [21, 163], length: 430, ring: 'top', limits: [0, 150] }),
    pin({
      name: 'pin2',
      opens: [[78, 88, 204, 162]],
      at: [197, 125],
      length: 270,
      ring: 'right',
      limits: [0, 175],
      pace: 2.2,
    }),
    pin({
      name: 'pin3',
      opens: [[78, -140, 204, -30]],
      at: [197, -85],
      length: 270,
      ring: 'right',
      limits: [0, 210],
      pace: 2.2,
    }),
    pin({
      name: 'pin4',
      opens: [[-20, -256, 62, -144]],
      at: [21, -245],
      length: 270,
      ring: 'bottom',
      limits: [-210, 0],
    }),
    pin({
      name: 'pin5',
      opens: [[-158, -140, -32, -30]],
      at: [-151, -85],
      length: 270,
      ring: 'left',
      limits: [-210, 0],
      pace: 2.2,
    }),
  ],
  { at: [33, 0] },
);
