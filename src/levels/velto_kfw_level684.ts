import { call, jumpBy, repeatForever, scaleTo } from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { meets, onScreen } from './forms/carry.ts';
import { onLift } from './forms/gestures.ts';
import { RaceLevel } from './sets/race.ts';

/** Where the shell sits on the turtle. */
const RIDE = { x: -39, y: 40 };

/** Without her shell the turtle can light what she hides under it. */
export class velto_kfw_level684 extends RaceLevel {
  override goBtnLabel = part(Label, 'start');
  shell = node();
  duckSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: 'duck', size: [170, 170] },
      { look: 'sweat-droplets', size: [60, 60], at: [30, 60] },
    ],
  };
  boomAudio = clip('velto_kfw_boom');
  override snailSpeed = 1;
  override duck1Speed = 1.4;
  /** The finish line is inside the turtle. */
  isIn = false;
  /** The shell rides on the turtle. */
  isIn2 = true;

  private get flame(): Node {
    return this.snail.child(0) as Node;
  }

  override onLoad(): void {
    super.onLoad();
    this.homes.set(this.shell, this.shell.position);
    this.setUpTouch(this.shell);
  }

  override duckAnimation(): void {
    const [duck] = this.ducks;
    duck.run(
      repeatForever(
        call(() => this.clickMusic()),
        jumpBy(0.2, 0, 0, 30),
      ),
    );
  }

  setUpTouch(shell: Node): void {
    this.loosen(shell, onScreen);
    onLift(shell, () => {
      if (!this.isStart) return;
      if (meets(shell, this.snail, 0.5)) {
        shell.position = { x: this.snail.x + RIDE.x, y: this.snail.y + RIDE.y };
      } else this.isIn2 = false;
    });
  }

  clickBtn(): void {
    this.clickMusic();
    if (this.isEnd || !this.isStart || this.isIn2) return;
    this.flame.active = true;
    this.flame.run(repeatForever(scaleTo(0.1, 1), scaleTo(0.1, 0.9)));
    this.sound(this.boomAudio);
    this.snailSpeed = 10;
  }

  protected override tick(dt: number): void {
    const { snail, destination } = this;
    const across = Math.abs(destination.x - snail.x) < snail.width / 2;
    const along = Math.abs(destination.y - snail.y) < (destination.height + snail.height) / 2;
    if (across && along) this.isIn = true;
    if (this.isStart && this.isIn2 && !this.isEnd) this.shell.x += dt * 60 * this.snailSpeed;
    super.tick(dt);
  }
  protected override snailIsIn(): boolean {
    return this.isIn && super.snailIsIn();
  }

  protected override finish(won: boolean): void {
    const [duck] = this.ducks;
    if (won) {
      duck.scaleX = 1;
      this.relook(duck, this.duckSpriteFrame);
    }
    super.finish(won);
  }

  override init(): void {
    super.init();
    this.isIn = false;
    this.isIn2 = true;
    this.flame.active = false;
    this.snailSpeed = 1;
  }
}
