import { delay, fadeIn, sequence } from '../../engine/actions.ts';
import { nodes, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { cascade } from '../cascade.ts';
import { to } from '../moves.ts';
import { past } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';

const START = { x: 138, y: -213 };
/** Where the food falls. */
const LANDING = { x: -84, y: -213 };

/** Rooms that poison can reach from room 1: hers, the food's, and the one where the food lands. */
const [HERS, SHELF, GOAL] = [0, 2, 3];
/** Its ways. */
const [TO_HER, TO_SHELF, TO_GOAL, ACROSS] = [0, 1, 2, 3];

export class pass_25 extends BasePass {
  poison = part(cascade);
  duyelist = nodes('duye');
  private pin1Open = false;
  private _curFoodTag = SHELF;
  private _duyeArea = [false, true, false, false];

  protected override begin(): void {
    const camera = { x: 0, y: -35 };
    app.Camera.position = camera;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(START.x, START.y).controlEatEffect = true;
    this.setUpOrgans([
      {
        name: 'pin1',
        trigger: [
          { type: 'less', num: -130, disposable: true, callback: () => this.drop() },
          past(-30, (out) => {
            this.pin1Open = out;
            this.poison.open(TO_GOAL, out);
          }),
        ],
      },
      { name: 'pin2', trigger: [{ type: 'greater', num: 60, callback: () => this.pourOnShelf() }] },
      { name: 'pin3', trigger: [{ type: 'greater', num: 60, disposable: true, callback: () => this.pourOnHer() }] },
      {
        name: 'pin4',
        trigger: [
          {
            type: 'less',
            num: -60,
            disposable: true,
            callback: () => {
              this.poison.open(ACROSS);
              this._duyeArea[GOAL] ||= this._duyeArea[HERS];
            },
          },
          { type: 'less', num: -140, disposable: true, callback: () => this.swim() },
        ],
      },
    ]);
    this.startWatchWholeScene(camera, camera);
  }

  override callback({ type }: Report): void {
    if (type !== 'IAteTheFood') return;
    this.is_full = true;
    this.WinFunc();
  }

  private fail(): void {
    app.page.gameOver();
  }

  private drop(): void {
    this.pin1Open = true;
    if (this._curFoodTag !== SHELF) return;
    const land = () => {
      this._curFoodTag = GOAL;
    };
    app.scene(to(LANDING, 0.8), land, this.food);
  }

  private swim(): void {
    const { node, js } = this.player;
    js.run();
    app.scene(to(LANDING, 0.8), () => this.is_full || this.rest(), node);
  }

  private pourOnShelf(): void {
    const { _duyeArea: wet, pin1Open } = this;
    if (wet[SHELF] || (pin1Open && wet[GOAL])) return;
    wet[SHELF] = true;
    this.poison.open(TO_SHELF);
    wet[GOAL] ||= pin1Open;
    this.duyeFadeAnim(() => {
      if (this._curFoodTag !== SHELF && !this.pin1Open) return;
      this.player.js.ku();
      this.fail();
    });
  }

  private pourOnHer(): void {
    if (this._duyeArea[HERS]) return;
    this._duyeArea[HERS] = true;
    this.poison.open(TO_HER);
    this.duyeFadeAnim(() => {
      this.player.js.die();
      this.fail();
    });
  }

  /** Bubbles rise wherever it gets; calls back once for each of its rooms. */
  private duyeFadeAnim(done: () => void): void {
    this._duyeArea.forEach((wet, i) => {
      if (!wet) return;
      const bubbles = this.duyelist[i];
      if (!bubbles.active) bubbles.opacity = 0;
      bubbles.active = true;
      app.scene(sequence(delay(0.9), fadeIn(0.5)), done, bubbles);
    });
    app.sound('yeti');
  }
}
