import { fadeIn, fadeOut, moveTo, repeatForever, scaleTo, sequence } from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { physics } from '../../engine/bodies.ts';
import { app } from '../app.ts';
import { GameFun } from '../GameFun.ts';
import { liquid } from '../liquid.ts';
import { past, pulled } from '../Organ.ts';
import { organ_3 } from '../organ_3.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';

const [LEFT, RIGHT] = [0, 1];
/** Course of the poison into the way out. */
const BELOW = 2;

export class pass_2 extends SeaLevel {
  chukou = node();
  poison = part(liquid);
  slider = part(organ_3, 'jg2');
  /** The poison's jars and the bubbles that rise from it. */
  jars = nodes('jar');
  duye = node();
  /** The pin stands so far out that poison gets through. */
  private pinOut = false;
  private leaving = false;
  private stopPhysics = () => {};

  override onLoad(): void {
    super.onLoad();
    this.stopPhysics = physics.run(this);
    this.showFinger(-50, -120);
  }

  override onDestroy(): void {
    this.stopPhysics();
  }

  protected override begin(): void {
    const { food, chukou } = this;
    app.Camera.position = { x: 50, y: 0 };
    this.makeMermaid(0, -100);
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP: { x: 50, y: 0 } });
    this.setUpOrgans([
      {
        name: 'jg2',
        trigger: [
          { type: 'greater', num: 230 },
          { type: 'less', num: -80 },
          { type: 'rest', num: 150 },
        ],
      },
      {
        name: 'jg3',
        trigger: [
          pulled(150),
          past(50, (out) => {
            this.pinOut = out;
          }),
        ],
      },
    ]);
    this.patrol();
  }

  override get isDeadEnd(): boolean {
    return this.slider.MOVE_LIMIT_MIN < 0;
  }

  override callback({ type }: Report): void {
    if (type === 'jg2-0') this.spill(RIGHT);
    else if (type === 'jg2-1') this.spill(LEFT);
    else if (type === 'jg3-0') {
      this.leaving = true;
      this.playerPass();
    } else if (type === 'IAteTheFood') {
      if (this.leaving) this.playerPass();
      else this.patrol();
    }
  }

  private patrol(): void {
    const { node: mermaid, js } = this.player;
    js.run();
    app.action(
      repeatForever(moveTo(2, -165, -100), scaleTo(0.2, -1, 1), moveTo(2, 140, -100), scaleTo(0.2, 1)),
      false,
      mermaid,
    );
  }

  private playerPass(): void {
    const { node: mermaid, js } = this.player;
    js.run();
    const way = sequence(scaleTo(0.2, 1), moveTo(0.5, -148, -100), moveTo(0.5, -148, -269));
    app.action(way, () => (this.is_full ? this.win() : this.lose('die')), mermaid);
  }

  /** The slider knocks over a jar. */
  private spill(side: number): void {
    this.jars[side].active = false;
    this.poison.pour(side, 1);
    if (this.pinOut) this.poison.pour(BELOW, 1);
    this.duye.active = true;
    this.duye.run(sequence(fadeOut(0.1), fadeIn(0.3), fadeOut(0.5), fadeIn(0.5)));
    app.sound('yeti');
    this.lose('die');
  }
}
