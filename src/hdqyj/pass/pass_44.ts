import {
  call,
  delay,
  fadeIn,
  fadeOut,
  hide,
  moveBy,
  moveByX,
  moveTo,
  place,
  sequence,
  spawn,
} from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { fist } from '../fist.ts';
import { to, turn } from '../moves.ts';
import { past } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { organ_3 } from '../organ_3.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const START = { x: -213, y: 295 };
const OVER_START = { x: -213, y: 402 };
const LEDGE = { x: -21, y: 402 };
const CAVE = { x: -21, y: 228 };

/**
 * Pin 2 stands between her, the ledge above the cave and the cave itself, where the first shark and the bomb are.
 * Behind the cave a whirl takes her down over the hatch that pin 3 holds; unless it opens she is carried on, to
 * the second shark.
 */
export class pass_44 extends BasePass {
  sharks = nodes('shark');
  lahuan = node();
  fist = part(fist, 'quantao');
  bomb = node();
  plunger = node();
  boom = node();
  hatch = node();
  lock = node();
  pin1 = part(organ_3);
  pin2 = node();
  slider = part(organ_3, 'pin2');
  pin3 = part(organ_1);
  private at: 'start' | 'ledge' | 'over the hatch' | 'away' = 'start';

  protected override begin(): void {
    const { pin1, pin3, lock } = this;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(START.x, START.y, -1).controlEatEffect = true;
    pin3.throughRing = lock;
    pin3.lock(true);
    this.setUpOrgans([
      {
        name: 'pin1',
        trigger: [{ type: 'less', num: -50, disposable: true, callback: () => this.explode() }],
        callDirection: (tag) => {
          if (tag || this.lahuan.active) this.regret(1);
          else pin1.MOVE_LIMIT_MIN = -75;
        },
      },
      {
        name: 'pin2',
        trigger: [
          { type: 'greater', num: 200, disposable: true, callback: () => this.meetShark() },
          past(-150, (out) => out && this.changeStorey()),
          { type: 'less', num: -300, disposable: true, callback: () => this.crossCave() },
        ],
      },
      { name: 'pin3', trigger: [{ type: 'less', num: -190, disposable: true, callback: () => this.dive() }] },
    ]);
    this.startWatchWholeScene({ x: 0, y: 0 }, { x: 0, y: 0 });
  }

  override get isDeadEnd(): boolean {
    return this.slider.MOVE_LIMIT_MAX > 0;
  }

  override callback({ type }: Report): void {
    if (type !== 'shark') return;
    this.isOver = true;
    this.loseFight(this.sharks[this.at === 'away' ? 1 : 0].get(shark) as shark);
  }

  private changeStorey(): void {
    const { node: mermaid, js } = this.player;
    const up = this.at === 'start';
    js.run();
    const way = up ? [to(OVER_START, 0.4), to(LEDGE, 0.6)] : [turn(1), to(OVER_START, 0.6), to(START, 0.4), turn(-1)];
    app.scene(
      sequence(...way),
      () => {
        this.at = up ? 'ledge' : 'start';
        this.rest();
      },
      mermaid,
    );
  }

  private explode(): void {
    const { bomb, plunger, boom, sharks } = this;
    this.fist.punch(0.3, () => {
      plunger.run(moveBy(0.1, 0, -20));
      this.wait(0.2, () => {
        bomb.active = false;
        boom.active = true;
        boom.run(fadeOut(0.5));
        sharks[0].get(shark)?.die();
      });
      this.wait(0.7);
    });
  }

  /** The way to her stands open. */
  private meetShark(): void {
    const way = [to(CAVE, 0.3), moveTo(0.6, START.x, CAVE.y)];
    this.player.js.shock(0);
    if (this.at === 'start') way.push(to(START, 0.4));
    else way.push(to(OVER_START, 0.5), turn(-1), to(LEDGE, 0.5));
    app.scene(sequence(...way), false, this.sharks[0]);
  }

  // --- through the whirls

  private crossCave(): void {
    const { node: mermaid, js } = this.player;
    this.pin2.run(sequence(fadeOut(0.2), hide()));
    if (this.sharks[0].active) {
      this.meetShark();
      return;
    }
    const back = this.at === 'ledge' ? [turn(1), to(OVER_START, 0.6), to(START, 0.4), turn(-1)] : [];
    const [left, right] = [-306, -110];
    js.run();
    const meetSecond = () => {
      this.at = 'away';
      mermaid.scaleX = -1;
      js.shock(0);
      app.scene(fadeIn(0.5), () => app.scene(moveByX(1, -200), false, this.sharks[1]), mermaid);
    };
    const float = () => {
      this.at = 'over the hatch';
      this.pin3.lock(false);
      const way = [fadeIn(0.5), moveTo(3, right, -156), turn(1), moveTo(3, left, -156), fadeOut(0.5), place(10, -9)];
      app.action(sequence(...way), meetSecond, mermaid);
    };
    const way = [...back, to(CAVE, 1), moveTo(1.5, 284, CAVE.y), fadeOut(0.5), place(left, -156)];
    app.scene(sequence(...way), float, mermaid);
  }

  private dive(): void {
    const { node: mermaid, js } = this.player;
    if (this.at !== 'over the hatch') return;
    this.at = 'away';
    this.hatch.run(spawn(moveBy(0.4, 0, -50), fadeOut(0.4)));
    mermaid.opacity = 255;
    js.run();
    app.scene(
      sequence(
        delay(0.2),
        moveTo(0.8, mermaid.x, -370),
        turn(1),
        moveTo(1.5, -301, -370),
        fadeOut(0.5),
        place(14, -370),
        call(() => {
          mermaid.scaleX = -1;
        }),
        fadeIn(0.5),
        moveTo(3, 376, -370),
      ),
      () => this.WinFunc(),
      mermaid,
    );
  }
}
