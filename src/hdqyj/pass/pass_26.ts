import { part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { liquid } from '../liquid.ts';
import { type OrganEntry, pulled } from '../Organ.ts';
import { organ_3 } from '../organ_3.ts';
import { pageFun } from '../pageFun.ts';
import { pool } from '../pool.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const [ROOM1, ROOM2, ROOM3, LARDER, DEAD_END] = [1, 2, 3, 4, 5];
const START = { x: -144, y: 280 };

/**
 * Her rooms lie one below the other, 1 to 3; the food is in room 4 beside room 3, and room 5 below leads nowhere.
 * Room 0 with the second shark and the tank of poison are beside room 1. Lava lies in room 2, on the slider.
 */
export class pass_26 extends BasePass {
  /** Near the food, and near her. */
  shark = part(shark, 'first/shark');
  shark2 = part(shark, 'second/shark');
  poison = part(liquid);
  slider = part(organ_3, 'pin4');
  lava2 = part(pool);
  lava3 = part(pool);
  lava4 = part(pool);
  leftFall = part(liquid);
  rightFall = part(liquid);
  outflow = part(liquid);
  protected override _area = [
    undefined,
    START,
    { x: -144, y: 125 },
    { x: -144, y: -150 },
    { x: 100, y: -150 },
    { x: -144, y: -344 },
  ];
  private at = 1;
  private wet = new Set<number>();
  private lava: 'above' | 'room 3' | 'gone' = 'above';
  /** How far the slider stands to the right: 0 shut, 1 open for liquids, 2 for her, 3 over room 4 too. */
  private gap: 0 | 1 | 2 | 3 = 0;
  private falling = false;
  private pin1Out = false;
  private pin3Out = false;
  private pin5Out = false;
  /** Stages of pins 2 and 6. */
  private wall = [false, false, false];
  private drain = [false, false];

  protected override begin(): void {
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(START.x, START.y).controlEatEffect = true;
    this.setUpOrgans(this.entries());
    this.startWatchWholeScene({ x: 0, y: 0 }, { x: 0, y: 0 });
  }

  private entries(): OrganEntry[] {
    const stage = (flags: boolean[], switchIndex: number, switchNum: number, open: 1 | 2, then?: () => void) =>
      ({
        type: 'switch',
        switchIndex,
        switchNum,
        callback: (state: 1 | 2) => {
          flags[switchIndex] = state === open;
          if (flags[switchIndex]) then?.();
        },
      }) as const;
    return [
      { name: 'pin1', trigger: [pulled(130)] },
      {
        name: 'pin2',
        trigger: [
          stage(this.wall, 0, 60, 1, () => this.wet.has(0) && this.pour()),
          stage(this.wall, 1, 95, 1, () => this.letSharkIn()),
          stage(this.wall, 2, 130, 1, () => this.pour()),
        ],
      },
      { name: 'pin3', trigger: [pulled(-120)] },
      {
        name: 'pin4',
        trigger: [
          { type: 'greater', num: 120, callback: () => this.slide(1) },
          { type: 'less', num: -85, callback: () => this.openRight() },
          { type: 'greater', num: 240, callback: () => this.slide(2) },
          { type: 'greater', num: 330, callback: () => this.slide(3) },
          { type: 'less', num: 35, callback: () => this.slide(0) },
        ],
      },
      { name: 'pin5', trigger: [pulled(-200)] },
      {
        name: 'pin6',
        trigger: [
          stage(this.drain, 0, -75, 2, () => this.lava === 'room 3' && this.emptyRoom3()),
          stage(this.drain, 1, -145, 2, () => this.at === 3 && !app.data.BannedClick && this.sink()),
        ],
      },
    ];
  }

  override get isDeadEnd(): boolean {
    return this.slider.MOVE_LIMIT_MIN < 0;
  }

  override callback({ type }: Report): void {
    if (type === 'pin1-0') {
      this.pin1Out = true;
      this.pour();
    } else if (type === 'pin3-0') this.openRoom2();
    else if (type === 'pin5-0') this.openLarder();
    else if (type === 'IAteTheFood') {
      const { js } = this.player;
      js.eat();
      this.after(0.7, () => this.at === 4 || js.idle());
    } else if (type === 'sharkAteTheFood') this.loseOnce('ku', 1);
    else if (type === 'shark') this.loseFight(this.at === 1 ? this.shark2 : this.shark);
  }

  // --- her way

  private go(place: number, then: () => void, seconds = 1): void {
    const { node: mermaid, js } = this.player;
    js.run();
    this.moveTo(place, mermaid, seconds, () => {
      this.at = place;
      then();
    });
  }

  private openRoom2(): void {
    this.pin3Out = true;
    if (this.lava === 'above') this.loseOnce('die', 1.3);
    else this.go(ROOM2, () => (this.gap > 1 ? this.fall() : this.rest()));
  }

  private fall(): void {
    if (this.falling) return;
    this.falling = true;
    this.go(ROOM3, () => {
      if (this.lava === 'room 3') this.loseOnce('die', 1.3);
      else if (this.pin5Out) this.enterLarder();
      else if (this.drain[1]) this.sink();
      else this.rest();
    });
  }

  private sink(): void {
    this.go(DEAD_END, () => this.loseOnce('ku', 1));
  }

  private enterLarder(): void {
    this.player.node.scaleX = -1;
    this.go(LARDER, () => this.is_full && this.win(1.3));
  }

  private openLarder(): void {
    const { shark: fish } = this;
    this.pin5Out = true;
    if (fish.node.active) {
      fish.node.scaleX = 1;
      this.moveTo(LARDER, fish.node, 1);
    } else if (this.at === 3) this.enterLarder();
    else if (this.lava === 'room 3') {
      this.lava3.sinkTo(0.3, 1);
      this.lava4.sinkTo(0.4, 1);
      this.flow([], () => this.burnFood(1));
    }
  }

  private letSharkIn(): void {
    if (this.at !== 1 || this.wet.has(0)) return;
    this.player.js.shock(-1);
    this.moveTo(ROOM1, this.shark2.node, 1.2, () => {
      this.isOver = true;
    });
  }

  // --- lava

  private slide(gap: 0 | 1 | 2 | 3): void {
    this.gap = gap;
    if (gap === 1 && this.lava === 'above') this.openLeft();
    else if (gap && this.wet.has(2)) this.pour();
    if (gap > 1 && this.at === 2) this.fall();
  }

  /** Into room 3, or on through its open floor. */
  private openLeft(): void {
    const through = this.drain[0];
    this.lava2.sinkTo(0, 1);
    if (!through) this.lava3.sinkTo(0.45, 0.8, 0.4);
    this.after(0.6, () => this.shark.die());
    this.flow(through ? [this.leftFall, this.outflow] : [this.leftFall], () => {
      this.lava = through ? 'gone' : 'room 3';
    });
  }

  private openRight(): void {
    if (this.lava !== 'above') return;
    this.lava2.sinkTo(0, 1);
    this.lava4.sinkTo(0.4, 0.8, 0.4);
    this.flow([this.rightFall], () => this.burnFood(1));
  }

  private emptyRoom3(): void {
    this.lava3.sinkTo(0, 1);
    this.flow([this.outflow], () => {
      this.lava = 'gone';
    });
  }

  // --- poison

  /** It goes wherever it can by now, and kills whoever is there. */
  private pour(): void {
    const { wet, wall, gap } = this;
    const reached: number[] = [];
    if (this.pin1Out || wall[2]) {
      reached.push(0);
      if (wall[0]) {
        reached.push(1);
        if (this.pin3Out) reached.push(2, ...(gap ? [3] : []), ...(gap > 2 ? [4] : []));
      }
    }
    const fresh = reached.filter((room) => !wet.has(room));
    if (!fresh.length) return;
    for (const room of fresh) {
      wet.add(room);
      this.poison.pour(room, 1);
    }
    this.flow([], () => {
      if (wet.has(0)) this.shark2.die();
      if (wet.has(3)) this.shark.die();
      if (wet.has(this.at)) this.loseOnce('die', 1.3);
    });
  }
}
