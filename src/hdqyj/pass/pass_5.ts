import { call, ease, fadeOut, moveBy, moveTo, rotateBy, scaleTo, sequence, spawn } from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { easeIn } from '../../engine/curves.ts';
import { app } from '../app.ts';
import { falls } from '../falls.ts';
import { GameFun } from '../GameFun.ts';
import { to } from '../moves.ts';
import { pulled } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { pool } from '../pool.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

export class pass_5 extends SeaLevel {
  sharkDB = part(shark, 'shark');
  chukou = node();
  shitou = node();
  tank = part(pool);
  /** What runs out of the tank gathers here and lifts the cork from its hole. */
  well = part(pool);
  cork = node();
  trickle = part(falls);
  gush = part(falls);
  /** The lock of pin 1 and the grating before the shark. */
  shut = nodes();
  open = nodes();
  lockedPin = part(organ_1, 'jg1');
  private stone: 'up' | 'tank' | 'gone' = 'up';

  protected override begin(): void {
    const { food, chukou } = this;
    const initP = { x: -30, y: 20 };
    this.makeMermaid(147, -260);
    app.Camera.position = initP;
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP });
    [this.lockedPin.throughRing] = this.shut;
    this.setUpOrgans([
      { name: 'jg1', trigger: [pulled(130)] },
      { name: 'jg2', trigger: [pulled(100)] },
      {
        name: 'jg3',
        trigger: [{ type: 'greater', num: 100, disposable: true }, pulled(250)],
      },
      { name: 'jg4', trigger: [pulled(100)] },
    ]);
  }

  override get isDeadEnd(): boolean {
    return this.stone === 'tank';
  }

  override callback({ type }: Report): void {
    if (type === 'jg1-0') this.swim();
    else if (type === 'jg2-0') this.dropStone();
    else if (type === 'jg3-0') this.letOut();
    else if (type === 'jg3-1') this.drain();
    else if (type === 'jg4-0') this.flingStone();
    else if (type === 'IAteTheFood') this.wait(1, () => this.win());
    else if (type === 'shark' || type === 'sharkAteTheFood') this.loseTo(this.sharkDB);
  }

  private swim(): void {
    const { food } = this;
    const { node: mermaid, js } = this.player;
    js.run();
    app.scene(to(food, 1), false, mermaid);
  }

  private dropStone(): void {
    if (this.stone !== 'up') return;
    this.stone = 'tank';
    app.sound('shitou');
    const roll = sequence(moveTo(0.5, -45, 158), moveTo(0.5, 36, 137), scaleTo(0.5, 1.5));
    app.scene(spawn(roll, rotateBy(1.1, 400)), false, this.shitou);
    this.wait(0.5, () => this.tank.sinkTo(0, 1.5));
  }

  private letOut(): void {
    if (this.stone === 'tank') return;
    this.trickle.openAm(0.7);
    this.cork.run(moveBy(1, 0, 100));
    this.tank.sinkTo(0.5, 0.8);
    this.well.sinkTo(0.5, 1);
  }

  private drain(): void {
    const { shitou, cork, sharkDB, food } = this;
    if (this.stone === 'tank') {
      const fall = sequence(moveTo(0.5, 30, -81), moveTo(0.3, -127, -81), moveTo(0.2, -127, -210));
      app.scene(spawn(fall, rotateBy(1.1, -400)), () => this.lose('ku'), shitou);
      return;
    }
    const sink = call(() => this.well.sinkTo(0, 0.5));
    app.scene(
      sequence(moveBy(1, 0, 100), sink, spawn(moveBy(0.5, 0, -300), fadeOut(0.5))),
      () => {
        if (this.stone === 'gone') return;
        sharkDB.DB.play('aixin');
        app.scene(to(food, 1), false, sharkDB.node);
      },
      cork,
    );
    this.gush.openAm(0.5);
    this.tank.sinkTo(0, 0.8);
    this.well.sinkTo(1, 1);
    for (const lock of this.shut) lock.active = false;
    for (const lock of this.open) lock.active = true;
    this.lockedPin.MOVE_LIMIT_MAX = 500;
  }

  /** It falls past the shark, which does not wait for another. */
  private flingStone(): void {
    const { shitou, sharkDB } = this;
    if (this.stone !== 'up') return;
    this.stone = 'gone';
    app.action(
      spawn(
        ease(sequence(moveTo(0.4, -275, 310), moveTo(0.2, -300, 180), moveTo(2, -370, -900)), easeIn(2)),
        rotateBy(5, -800),
      ),
      false,
      shitou,
    );
    sharkDB.DB.play('jingya');
    this.wait(1, () => app.scene(sequence(scaleTo(0.1, 1), moveTo(1, -624, -280)), false, sharkDB.node));
  }
}
