import { call, jumpBy, repeatForever, scaleTo } from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';
import { meets, onScreen } from './forms/carry.ts';

/** Where the shell sits on the turtle. */
const RIDE = { x: -39, y: 40 };

/** Without her shell the turtle can light what she hides under it. */
export class velto_kfw_level684 extends AutoLevel {
  goBtnLabel = part(Label, 'start');
  shell = node();
  snail = node();
  duck1 = node();
  destination = node();
  duckSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: 'duck', size: [170, 170] },
      { look: 'sweat-droplets', size: [60, 60], at: [30, 60] },
    ],
  };
  boomAudio = clip('velto_kfw_boom');
  snailSpeed = 1;
  duck1Speed = 1.4;
  isStart = false;
  /** The finish line is inside the turtle. */
  isIn = false;
  /** The shell rides on the turtle. */
  isIn2 = true;
  duck1Pos = { x: 0, y: 0 };
  snailPos = { x: 0, y: 0 };
  shellPos = { x: 0, y: 0 };
  protected override readonly pause = 0.8;
  protected override readonly tickAt = { x: 25, y: -170 };

  private get flame(): Node {
    return this.snail.child(0) as Node;
  }

  override onLoad(): void {
    super.onLoad();
    this.shellPos = this.shell.position;
    this.duck1Pos = this.duck1.position;
    this.snailPos = this.snail.position;
    this.setUpTouch(this.shell);
  }

  goBtn(): void {
    if (this.isStart) return;
    this.isStart = true;
    this.duckAnimation();
    this.goBtnLabel.string = '比赛中';
    this.clickMusic();
  }

  duckAnimation(): void {
    this.duck1.run(
      repeatForever(
        call(() => this.clickMusic()),
        jumpBy(0.2, 0, 0, 30),
      ),
    );
  }

  setUpTouch(shell: Node): void {
    const racing = () => !this.isEnd && this.isStart;
    shell.on('touch-start', () => {
      if (racing()) this.isMoving = true;
    });
    shell.on('touch-move', ({ delta }: TouchEvent) => {
      if (racing() && this.isMoving) shell.position = onScreen(shell, delta);
    });
    const lift = () => {
      if (!racing()) return;
      if (meets(shell, this.snail, 0.5)) {
        shell.position = { x: this.snail.x + RIDE.x, y: this.snail.y + RIDE.y };
      } else this.isIn2 = false;
      this.isMoving = false;
      this.clickMusic();
    };
    shell.on('touch-end', lift);
    shell.on('touch-cancel', lift);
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
    if (this.isEnd) return;
    const { snail, duck1, shell, destination } = this;
    const across = Math.abs(destination.x - snail.x) < snail.width / 2;
    const along = Math.abs(destination.y - snail.y) < (destination.height + snail.height) / 2;
    if (across && along) this.isIn = true;
    if (!this.isStart) return;
    const step = dt * this.snailSpeed * 60;
    duck1.x += dt * this.duck1Speed * 60;
    snail.x += step;
    if (this.isIn2) shell.x += step;
    const won = this.isIn && snail.x >= destination.x;
    if (!won && duck1.x < destination.x) return;
    if (won) {
      this.isFinsh = true;
      this.isMoving = false;
      duck1.scaleX = 1;
      this.relook(duck1, this.duckSpriteFrame);
    }
    duck1.stopAllActions();
    this.isStart = false;
    this.onBtn({}, 2);
  }

  protected override autoSolve(): void {
    this.duck1.stopAllActions();
    this.snail.stopAllActions();
    this.isStart = false;
    super.autoSolve();
  }

  override init(): void {
    this.duck1.position = this.duck1Pos;
    this.snail.position = this.snailPos;
    this.shell.position = this.shellPos;
    this.goBtnLabel.string = '开始';
    this.isIn = false;
    this.isIn2 = true;
    this.flame.active = false;
    this.snailSpeed = 1;
  }
}
