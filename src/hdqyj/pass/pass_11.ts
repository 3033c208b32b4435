import { moveBy, moveTo, rotateBy, spawn } from '../../engine/actions.ts';
import { node, nodes } from '../../engine/bindings.ts';
import type { Schedule } from '../../engine/component.ts';
import { app } from '../app.ts';
import { FourCells } from '../FourCells.ts';
import { past } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';

/** Where the hand goes at each step of the first play. */
const SHOWN = [
  [0, 200],
  [0, -200],
  [0, 200],
  [149, 38],
] as const;

export class pass_11 extends FourCells {
  guideHand = node();
  guidePos = nodes();
  /** Step of the first play, from 1; 0 when it is over. */
  private guideIndex = 0;
  private guideTimer?: Schedule;
  protected override _curSharkState = 3;
  protected override _area = [
    { x: 139, y: 199 },
    { x: 137, y: -231 },
    { x: -99, y: 31 },
    { x: -99, y: -237 },
  ];
  /** On its perch, dropped into the goal, or gone. */
  private _curFoodState: 2 | 3 | -1 = 2;

  override onLoad(): void {
    super.onLoad();
    this.showGuide(this.isWon ? 0 : 1);
  }

  private showGuide(step: number): void {
    const { guideHand: hand } = this;
    this.guideIndex = step;
    if (this.guideTimer) this.cancel(this.guideTimer);
    hand.active = false;
    hand.stopAllActions();
    if (!step) return;
    const [x, y] = SHOWN[step - 1];
    hand.position = this.guidePos[step - 1].position;
    this.guideTimer = this.point(hand, x, y);
  }

  /** Any other pin than the one shown ends the guide. */
  private guided(step: number): void {
    if (this.guideIndex) this.showGuide(this.guideIndex === step ? step + 1 : 0);
  }

  protected override begin(): void {
    const camera = { x: 25, y: -50 };
    const [start] = this._area;
    this.shark.controlEatEffect = true;
    app.data.BannedClick = false;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(start.x, start.y).controlEatEffect = true;
    app.Camera.position = camera;
    this.setUpOrgans([
      {
        name: 'pin1',
        trigger: [
          past(-244, (out) => {
            this.sharkIsFree = out;
            this.guided(out ? 2 : 3);
            if (out) this.callback({ type: 'pin1-0' });
          }),
        ],
      },
      {
        name: 'pin2',
        trigger: [
          past(200, (out) => {
            this.wayDown = out;
            if (!out) return;
            this.callback({ type: 'pin2-0' });
            this.showGuide(0);
          }),
          past(430, (out) => out && this.callback({ type: 'pin2-1' }), 1),
        ],
      },
      {
        name: 'pin3',
        trigger: [
          past(160, (out) => {
            if (!out) return;
            this.callback({ type: 'pin3-0' });
            this.guided(1);
          }),
        ],
      },
      {
        name: 'pin4',
        trigger: [past(130, (out) => out && this.callback({ type: 'pin4-0' }))],
      },
    ]);
    this.startWatchWholeScene(camera, camera);
  }

  override callback(report: Report): void {
    const { type } = report;
    if (type === 'pin1-0') this.freeShark();
    else if (type === 'pin2-0') {
      if (this._curFoodState === 2) this.dropFood();
      if (this._curPosState === 2) this.dive(3);
    } else if (type === 'pin2-1') {
      if (this._curPosState === 0) this.attack();
    } else if (type === 'pin3-0') {
      if (this._curPosState === 0) this.cross();
    } else if (type === 'pin4-0') {
      if (this._curFoodState === 2) this.loseFood();
    } else {
      if (type === 'IAteTheFood') this._curFoodState = -1;
      super.callback(report);
    }
  }

  private freeShark(): void {
    const { node: fish } = this.shark;
    if (this._curSharkState === 3) {
      app.data.BannedClick = true;
      fish.scaleX = -1;
      this.moveTo(1, fish, 1, () => {
        app.data.BannedClick = false;
        this._curSharkState = 1;
        fish.scaleX = 1;
      });
    } else if (this._curFoodState === 3) {
      app.data.BannedClick = true;
      this.moveTo(3, fish, 1, () => {
        this._curSharkState = 3;
      });
    }
  }

  private dropFood(): void {
    app.data.BannedClick = true;
    if (this._curSharkState === 3 || this.sharkIsFree) {
      this.moveTo(3, this.food, 1);
      this.moveTo(3, this.shark.node, 1, () => {
        this.isOver = true;
        this.lose('ku', 0.8);
      });
    } else {
      this._curFoodState = 3;
      this.moveTo(3, this.food, 1, () => this.release());
    }
  }

  /** It is washed out of the rock. */
  private loseFood(): void {
    const { food } = this;
    this.showGuide(0);
    this.isOver = true;
    app.data.BannedClick = true;
    app.action(
      spawn(moveTo(0.7, -333, 3.8), rotateBy(0.5, -750)),
      () => {
        this._curFoodState = -1;
        this.lose('ku', 1.5);
        food.run(moveBy(1, 0, -300));
      },
      food,
    );
  }
}
