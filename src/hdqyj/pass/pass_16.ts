import { moveTo, moveToX, sequence } from '../../engine/actions.ts';
import { part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { past } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import { RapidsLevel, SPEED } from '../RapidsLevel.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const SHARK_SPEED = 250;

/**
 * The second fall holds down a shark. Pin 3 shuts the fall; pin 4 is a bolt between the shark and whoever the water
 * takes down.
 */
export class pass_16 extends RapidsLevel {
  sharkDB = part(shark, 'shark');
  protected override _area: RapidsLevel['_area'] = [
    { x: -528, y: 23 },
    { x: 40, y: 23 },
    { x: 358, y: 23 },
    { x: 203, y: -176 },
    { x: 203, y: -245 },
  ];
  private at: 'middle' | 'bolt' | null = null;
  private barred = false;

  protected override begin(): void {
    const from = { x: -314, y: 0 };
    this.waitAtStart();
    pageFun.addFoodBlink(this.food);
    app.Camera.position = from;
    this.setUpOrgans([
      ...this.firstPins(150, 300, 0.1),
      {
        name: 'pin3',
        trigger: [
          past(-150, (out) => {
            this.turn(1, !out);
            this.goOn();
          }),
        ],
      },
      {
        name: 'pin4',
        trigger: [
          past(-155, (out) => {
            this.barred = out;
            this.goOn();
          }),
          past(
            -20,
            (out) => {
              if (!out && this.at === 'bolt') this.fallToShark();
            },
            1,
          ),
        ],
      },
    ]);
    this.startWatchWholeScene(from, { x: 310, y: 0 });
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') this.win(1.5);
    else if (type === 'shark') this.loseTo(this.sharkDB);
  }

  protected override arrive(): void {
    this.at = 'middle';
    this.goOn();
    this.after(5, () => this.at === 'middle' && this.stray());
  }

  /** Until she is under the fall, the pins can still be pulled. */
  private stray(): void {
    const { node: mermaid, js } = this.player;
    const [, , , { x }] = this._area;
    js.run();
    app.action(
      moveToX((x - mermaid.x) / SPEED, x),
      () => {
        this.at = null;
        this.fallToShark();
      },
      mermaid,
    );
  }

  private goOn(): void {
    const [, { y }, food, bolt] = this._area;
    const flows = this.falls[1].isOpen;
    if (!flows && !this.barred) this.rise();
    else if (this.at && !flows) {
      this.at = null;
      this.swim([{ x: this.player.node.x, y }, food]);
    } else if (this.at === 'middle' && this.barred) {
      this.ride(() =>
        this.sink(bolt.y, () => {
          this.at = 'bolt';
          this.rest();
        }),
      );
    }
  }

  private ride(then: () => void): void {
    const [, { y }, , { x }] = this._area;
    this.at = null;
    this.swim([{ x, y }], then);
  }

  private fallToShark(): void {
    this.sink(this._area[4].y);
  }

  /** The shark comes up to the middle, and waits there if nobody is in. */
  private rise(): void {
    const { node: fish } = this.sharkDB;
    const [, { x, y }] = this._area;
    this.at = null;
    const up = moveTo(Math.abs(y - fish.y) / SHARK_SPEED, fish.x, y);
    app.scene(sequence(up, moveTo(Math.abs(fish.x - x) / SHARK_SPEED, x, y)), false, fish);
  }
}
