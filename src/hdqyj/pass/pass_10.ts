import { call, delay, fadeOut, moveTo, scaleTo, sequence } from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import { app } from '../app.ts';
import { falls } from '../falls.ts';
import { GameFun } from '../GameFun.ts';
import { liquid } from '../liquid.ts';
import { pool } from '../pool.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const START: Point = { x: -1000, y: 150 };
const AFTER_PIT: Point = { x: 300, y: 150 };
const AFTER_VENT: Point = { x: 800, y: 150 };
const EXIT: Point = { x: 1643, y: 150 };

/** Where the floor of the pit has to be for the sharks to drop, one after the other. */
const [SECOND_DROPS, FIRST_DROPS] = [-170, -330];
const PIT = -388;

/** Sand runs away from the vent or over it. */
const [AWAY, OVER] = [0, 1];

export class pass_10 extends SeaLevel {
  chukou = node();
  sharks = nodes('shark');
  lake = part(pool);
  shui = part(falls);
  heaps = nodes('heap');
  sands = nodes('sand');
  jets = nodes('jet');
  pin4 = node();
  private floorX = 0;
  /** Of the first two sharks: alone, beside the other, or in the pit. */
  private places: ('alone' | 'beside' | 'pit')[] = ['alone', 'beside'];
  /** Where the sand of each heap went. */
  private ran: (number | undefined)[] = [];
  private lastPins = 0;

  protected override begin(): void {
    const { food, chukou } = this;
    const initP = { x: this.seen(-600), y: 60 };
    this.makeMermaid(START.x, START.y, -1).controlEatEffect = true;
    app.Camera.position = initP;
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP });
    const gone = { is_vanish: true, disposable: true };
    this.setUpOrgans([
      { name: '1', trigger: [{ type: 'greater', num: 350, ...gone, callback: () => this.openGate() }] },
      { name: '2', trigger: [{ type: 'greater', num: 350, ...gone, callback: () => this.introduce() }] },
      {
        name: '3',
        trigger: [
          {
            type: 'switch',
            switchNum: -50,
            callback: (state) => (state === 2 ? this.drain() : this.shui.closeAm()),
          },
          { type: 'push', callback: ({ x }) => this.slideFloor(x) },
        ],
      },
      { name: '4', trigger: [{ type: 'greater', num: 100, ...gone, callback: () => this.pour(0, AWAY) }] },
      { name: '5', trigger: [{ type: 'greater', num: 400, ...gone, callback: () => this.swimOn() }] },
      { name: '6', trigger: [{ type: 'greater', num: 200, ...gone, callback: () => this.pullLast(AWAY) }] },
      { name: '7', trigger: [{ type: 'greater', num: 200, ...gone, callback: () => this.pullLast(OVER) }] },
    ]);
    this.floorX = this.node.seek('pin3')?.x ?? 0;
  }
}
