import { delay, fadeOut, moveToX, moveToY, sequence } from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { to } from '../moves.ts';
import { past, type Trigger } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const START_VIEW = { x: -380, y: 0 };
const END_VIEW = { x: 400, y: 0 };
const [START, BESIDE_DEN, LANDING] = [0, 1, 3];

/** Seconds she bears the heat; while a pin moves, none goes by. */
const BEARABLE = 6;

/** A hot place with two gates behind one bolt, then a den that a battery can charge. */
export class pass_31 extends BasePass {
  shark = part(shark);
  heat = node();
  /** Where the heat goes once pin 2 is out. */
  spread = node();
  jets = nodes('jet');
  locks = nodes('lock');
  /** In the den, under the food and on her side. */
  flashes = nodes('flash');
  pin1 = part(organ_1);
  pin2 = part(organ_1);
  later = [part(organ_1, 'pin4'), part(organ_1, 'pin5'), part(organ_1, 'pin6')];
  protected override _area = [{ x: -470, y: 25 }, { x: 93, y: 25 }, undefined, { x: 417, y: -13 }];
  private at = START;
  private out = new Set<string>();
  private charged = false;
  private sharkLives = true;
  private foodFell = false;
  private watched = false;
  private heats = false;
  private seconds = 0;

  protected override begin(): void {
    const { pin1, pin2, locks } = this;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(-470, 25, -1).NoTrigger = true;
    app.Camera.position = START_VIEW;
    [pin1.throughRing, pin2.throughRing] = locks;
    pin1.lock(true);
    pin2.lock(true);
    // Wide windows show the other pins before she gets there.
    for (const pin of this.later) pin.stop = true;
    this.setUpOrgans([
      { name: 'pin1', trigger: [this.gate('pin1', 285, () => this.escape())] },
      {
        name: 'pin2',
        trigger: [
          this.gate('pin2', 285, () => {
            this.spread.active = this.out.has('pin2');
            this.escape();
          }),
        ],
      },
      { name: 'pin3', trigger: [past(-144, (out) => pin2.lock(!out)), past(-354, (out) => pin1.lock(!out), 1)] },
      {
        name: 'pin4',
        trigger: [
          this.gate('pin4', 100, () => this.discharge()),
          { type: 'greater', num: 350, disposable: true, callback: () => this.openDen() },
        ],
      },
      {
        name: 'pin5',
        trigger: [
          this.gate('pin5', 80, () => this.discharge()),
          { type: 'greater', num: 130, disposable: true, callback: () => this.dropFood() },
        ],
      },
      { name: 'pin6', trigger: [this.gate('pin6', 63, () => this.switchPower())] },
    ]);
    this.startWatchWholeScene(START_VIEW, END_VIEW, () => {
      this.watched = true;
      this.heats = true;
      app.audioPlay({ action: 'play', type: 'loop', audioname: 'jiare', AudioClip: app.AUDIOBOXJS.jiare }, this);
    });
  }

  private gate(pin: string, num: number, moved: () => void): Trigger {
    return past(num, (out) => {
      if (out) this.out.add(pin);
      else this.out.delete(pin);
      moved();
    });
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') this.WinFunc();
    else if (type === 'sharkAteTheFood') this.loseOnce('ku', 1);
    else if (type === 'shark') this.loseTo(this.shark);
  }

  // --- the heat

  override gameState(state: 1 | 2): void {
    if (this.watched && this.at === START && !this.isOver) this.heats = state === 1;
  }

  override update(dt: number): void {
    if (!this.heats || app.data.touchNodeSid !== false) return;
    this.seconds += dt;
    this.heat.opacity = (255 * this.seconds) / BEARABLE;
    if (this.seconds < BEARABLE) return;
    this.cool();
    for (const jet of this.jets) jet.active = true;
    this.loseOnce('die', 0);
  }

  private cool(): void {
    this.heats = false;
    app.audioPlay({ action: 'stop', audioname: 'jiare' }, this);
  }

  override onDestroy(): void {
    this.cool();
  }

  private escape(): void {
    const { out, player } = this;
    if (this.at !== START || !out.has('pin1') || !out.has('pin2')) return;
    this.cool();
    this.heat.run(fadeOut(1.5));
    this.at = BESIDE_DEN;
    player.js.run();
    app.scene(sequence(delay(0.5), to(END_VIEW, 0.8)), false, app.Camera);
    this.moveTo(BESIDE_DEN, player.node, 1.1, () => {
      player.js.idle();
      for (const pin of this.later) pin.stop = false;
    });
  }

  // --- the den

  private openDen(): void {
    const { node: mermaid, js } = this.player;
    if (this.sharkLives) {
      app.scene(moveToX(1, mermaid.x), false, this.shark.node);
      return;
    }
    this.at = LANDING;
    js.run();
    const { x } = this.food;
    app.scene(moveToX(1, this.foodFell ? x : x - 120), () => this.foodFell || this.rest(), mermaid);
  }

  private dropFood(): void {
    const { food, player } = this;
    const fetch = () => this.at === LANDING && app.scene(moveToX(0.4, food.x), false, player.node);
    this.foodFell = true;
    app.scene(moveToY(1, -13), fetch, food);
  }

  private switchPower(): void {
    this.charged = this.out.has('pin6');
    for (const flash of this.flashes) flash.active = false;
    this.discharge();
  }

  /** It reaches whatever lies open to the den. */
  private discharge(): void {
    const { out, charged, flashes } = this;
    if (!charged) return;
    const [den, larder, way] = flashes;
    den.active = true;
    larder.active = out.has('pin5');
    way.active = out.has('pin4');
    app.sound('chudian');
    if (this.sharkLives) {
      this.sharkLives = false;
      this.shark.die();
    }
    if (way.active) this.loseOnce('die', 0.8);
    if (larder.active) this.burnFood(0.8);
  }
}
