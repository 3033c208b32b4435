import {
  type Action,
  call,
  fadeOut,
  moveByX,
  moveByY,
  moveTo,
  moveToY,
  repeatForever,
  sequence,
} from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { CircleCollider } from '../../engine/colliders.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import { app } from '../app.ts';
import { food } from '../food.ts';
import { GameFun } from '../GameFun.ts';
import { level } from '../kit/level.ts';
import { pin, upright } from '../kit/pins.ts';
import { rock } from '../kit/rock.ts';
import { sharkNode } from '../kit/shark.ts';
import { exit, foodNode, lureNode, padlock, plant } from '../kit/things.ts';
import { LOSS } from '../losses.ts';
import { pulled } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import type { Actor } from '../pageFun.ts';
import type { player } from '../player.ts';
import { route } from '../route.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

/** From the first one's start along the floor, up the right shaft and along the top, where two can queue, to the exit. */
const PLACES: readonly Point[] = [
  { x: -170, y: -317 },
  { x: 16, y: -300 },
  { x: 211, y: -300 },
  { x: 214, y: -112 },
  { x: 211, y: 78 },
  { x: 206, y: 300 },
  { x: 128, y: 300 },
  { x: 18, y: 300 },
  { x: -256, y: 325 },
];
const [START, FLOOR, FOOT, SHAFT, LARDER, CORNER, QUEUE, TOP, EXIT] = PLACES.keys();

/** From where, through which pin, and over which places. */
type Way = readonly [from: number, pin: number, places: readonly number[]];

const FIRST: readonly Way[] = [
  [START, 1, [FOOT]],
  [FOOT, 2, [SHAFT]],
  [SHAFT, 3, [LARDER]],
  [LARDER, 4, [CORNER]],
  [CORNER, 5, [QUEUE]],
  [QUEUE, 6, [EXIT]],
];
const SECOND: readonly Way[] = [
  [CORNER, 5, [TOP]],
  [CORNER, 4, [LARDER]],
  [LARDER, 3, [SHAFT]],
  [SHAFT, 2, [FOOT, FLOOR, TOP]],
  [TOP, 6, [EXIT]],
];

/** The shark's places, below hers and below the meals, and how they are joined. */
const DENS: readonly Point[] = [
  { x: -150, y: 268 },
  { x: 26, y: 195 },
  { x: 0, y: -45 },
  { x: -170, y: -40 },
  { x: 16, y: -350 },
  { x: 201, y: -350 },
];
const [AT_EXIT, AT_TOP, MIDDLE, LURE, AT_FLOOR, AT_FOOT] = DENS.keys();
const DEN_WAYS = [
  [AT_EXIT, AT_TOP],
  [AT_TOP, MIDDLE],
  [MIDDLE, LURE],
  [MIDDLE, AT_FLOOR],
  [AT_FLOOR, AT_FOOT],
] as const;

const SPEED = 380;
/** The shark's, when she has just come out: time enough to let her into the shaft. */
const PROWL = 140;

/** Towards where it goes, unless that is straight up or down. */
const turn = (actor: Node, way: number): Action =>
  call(() => {
    if (Math.abs(way) > 60) actor.scaleX = way > 0 ? -1 : 1;
  });

interface Swimmer extends Actor<player> {
  at: number;
  ways: readonly Way[];
  /** What lies before her. */
  places: readonly number[];
}

export class pass_43 extends SeaLevel {
  shark = part(shark);
  chukou = node();
  /** At the exit, in the right shaft, and one for the shark alone. */
  meals = nodes('food');
  pin7 = part(organ_1);
  lock = node();
  private pair: Swimmer[] = [];
  private gone = new Set<number>();
  private mealAt = LARDER;
  /** Where the shark is bound for, and the place it passes next. */
  private hunts = AT_TOP;
  private fishAt = AT_TOP;
  private escaped = 0;

  override get mermaids(): player[] {
    return this.pair.map(({ js }) => js);
  }
  override get foods(): Node[] {
    return [...this.meals].reverse();
  }

  protected override begin(): void {
    const { meals, chukou } = this;
    const initP = { x: 10, y: 50 };
    const second = this.add(CORNER, 1, SECOND);
    this.pair = [this.add(START, -1, FIRST), second];
    GameFun.rookieNuide({ food: meals[0], chukou, player: this.player.node, initP });
    this.pin7.throughRing = this.lock;
    this.setUpOrgans(
      [-120, 100, 100, 100, 200, 200, -200].map((num, i) => {
        const callback = () => {
          this.gone.add(i + 1);
          this.open(i + 1);
        };
        return { name: `pin${i + 1}`, trigger: [pulled(num, callback)] };
      }),
    );
  }

  private add(at: number, scaleX: 1 | -1, ways: readonly Way[]): Swimmer {
    this.makeMermaid(PLACES[at].x, PLACES[at].y, scaleX);
    return { ...this.player, at, ways, places: [] };
  }

  override get deadEnd(): string | false {
    const taken = this.meals.slice(0, 2).filter(({ isValid }) => !isValid).length;
    return taken > this.mermaids.filter(({ isFull }) => isFull).length && '有只鸡腿被鲨鱼吃掉了';
  }

  override callback({ type, node: eater }: Report): void {
    const one = this.pair.find((swimmer) => swimmer.node === eater);
    if (type === 'shark') this.loseTo(this.shark);
    else if (type === 'sharkAteTheFood' && !this.meals[2].isValid) this.shark.DB.play('shui');
    else if (type === 'IAteTheFood' && one) {
      one.js.isFull = true;
      if (one.places[0] === EXIT) this.escape(one);
      else if (one.places.length) this.swim(one, one.places);
    }
  }

  /** Whoever waits for the pin goes on, and the shark answers. */
  private open(pin: number): void {
    const { pair, meals, hunts } = this;
    const [atExit, inShaft] = meals;
    for (const one of pair) {
      const way = one.ways.find(([from, through]) => from === one.at && through === pin);
      if (way && !one.places.length) this.swim(one, way[2]);
    }
    if (pin === 1) {
      this.pin7.MOVE_LIMIT_MIN = -300;
      this.lock.active = false;
      const lurk = repeatForever(moveByY(0.2, 50), moveByY(0.2, -50));
      if (this.isDown) this.hunt(AT_FLOOR, SPEED, lurk);
      else this.hunt(AT_FOOT, PROWL, lurk);
    } else if (pin === 2) this.comeDown();
    else if (pin === 3 && inShaft.isValid && this.mealAt === LARDER) {
      this.mealAt = SHAFT;
      app.action(moveToY(0.5, PLACES[SHAFT].y), () => this.gone.has(2) && this.comeDown(), inShaft);
    } else if (pin === 5) this.hunt(hunts === AT_TOP || hunts === AT_EXIT || !this.gone.has(6) ? AT_TOP : AT_EXIT);
    else if (pin === 6 && atExit.isValid && pair[1].places[0] !== EXIT) this.hunt(AT_EXIT);
    else if (pin === 7) this.hunt(LURE);
  }

  // --- the two

  private swim(one: Swimmer, places: readonly number[]): void {
    const { node: mermaid, js } = one;
    let from = mermaid.position;
    const way = places.flatMap((place) => {
      const to = PLACES[place];
      const leg = [turn(mermaid, to.x - from.x), moveTo(distance(from, to) / SPEED, to.x, to.y)];
      from = to;
      return leg;
    });
    one.places = places;
    js.run();
    app.scene(sequence(...way), () => this.arrive(one), mermaid);
  }

  private arrive(one: Swimmer): void {
    one.at = one.places[one.places.length - 1];
    if (one.at === EXIT) {
      if (one.js.isFull) this.escape(one);
      else app.action(moveByX(0.25, -50), () => this.lose('ku', 0, LOSS.hungry), one.node);
      return;
    }
    one.places = [];
    one.js.idle();
    const next = one.ways.find(([from, pin]) => from === one.at && this.gone.has(pin));
    if (next) this.open(next[1]);
  }

  private escape({ node: mermaid, js }: Swimmer): void {
    js.run();
    app.action(
      sequence(moveByX(1, -250), fadeOut(0.2)),
      () => {
        if (++this.escaped === 2) app.page.gameWin();
      },
      mermaid,
    );
  }

  // --- the shark

  private get isDown(): boolean {
    return this.hunts === AT_FLOOR || this.hunts === AT_FOOT;
  }

  /** Bound for the meat it looks at nothing else, and then it is full and sleeps. */
  private hunt(to: number, speed = SPEED, then?: Action): void {
    if (this.hunts === LURE) return;
    const { node: fish } = this.shark;
    let from = fish.position;
    const way = [this.fishAt, ...(route(this.fishAt, to, DEN_WAYS) ?? [])].flatMap((den) => {
      const next = DENS[den];
      const leg = [turn(fish, next.x - from.x), moveTo(distance(from, next) / speed, next.x, next.y)];
      from = next;
      return [
        call(() => {
          this.fishAt = den;
        }),
        ...leg,
      ];
    });
    this.hunts = to;
    this.shark.DB.play('daiji');
    app.action(sequence(...way, ...(then ? [then] : [])), false, fish);
  }

  /** For the meal that falls to the foot of the shaft, or for her who comes that way. */
  private comeDown(): void {
    const [, meal] = this.meals;
    const falls = meal.isValid && this.mealAt === SHAFT;
    if (this.isDown || !(falls || this.pair[1].places.includes(FLOOR))) return;
    if (falls) {
      this.mealAt = FOOT;
      app.action(moveToY(0.5, PLACES[FOOT].y), false, meal);
    }
    this.hunt(AT_FOOT);
  }
}

/** Within reach of her, and of the shark below. */
const meal = (x: number, y: number, made = foodNode): NodeData => ({
  ...made([x, y]),
  parts: [use(food), use(CircleCollider, { size: 55 })],
});
const across = (name: string, y: number): NodeData =>
  pin({ name, opens: [[160, y - 52, 264, y + 52]], at: [246, y], length: 182, ring: 'right', limits: [0, 110] });

export default level(
  pass_43,
  [
    plant('coral', [-200, 412], 84),
    plant('weed', [250, 412], 110),
    rock({
      blocks: [
        [-345, 150, 340, 420],
        [-295, -475, 340, 250],
      ],
      rooms: [
        [-345, 195, 290, 375],
        [136, 0, 290, 140],
        [136, -180, 290, -50],
        [-245, -425, 290, -232],
        [-42, -260, 98, 230],
        [-245, -108, -30, 50],
      ],
      mouths: [['left', -345, 195, -285, 375]],
    }),
    plant('star', [-270, -180], 44),
    { ...exit([-295, 279]), scale: 1.2 },
    meal(-150, 318),
    meal(211, 78),
    meal(-170, 0, lureNode),
    sharkNode([26, 195], 'left', 0, -30, 0.72),
    { name: 'box' },
    pin({ name: 'pin1', at: [-95, -380], length: 300, ring: 'bottom', limits: [-130, 0] }),
    across('pin2', -206),
    across('pin3', -25),
    across('pin4', 168),
    upright('pin5', 116, 190, 486, 210),
    upright('pin6', -88, 190, 486, 210),
    pin({ name: 'pin7', openedBy: 'pin1', at: [-54, -64], length: 236, ring: 'bottom', limits: [0, 0] }),
    padlock('lock', [-54, -100]),
  ],
  { at: [0, 40], scale: 0.92 },
);
