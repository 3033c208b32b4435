import {
  call,
  delay,
  fadeOut,
  jumpBy,
  moveByX,
  moveByY,
  repeatForever,
  scaleTo,
  sequence,
  spawn,
} from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { onPinch } from './forms/fingers.ts';

/** Sun, and the tree does the rest. */
export class velto_kfw_level728 extends DropLevel {
  tree1 = node('sprout');
  tree2 = node('tree');
  cage = node();
  rabbit = node();
  sun = node();
  cloud = node('half');

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    onPinch(item, ({ x, y }) => {
      if (Math.abs(x) > Math.abs(y)) this.isFinsh = true;
    });
  }

  protected override released({ item, i }: Release): void {
    this.clickMusic();
    if (this.isFinsh) this.onBtn({ target: item }, i);
  }

  protected override right(): void {
    const { cloud, sun, tree2, rabbit } = this;
    const [first] = this.bagArray;
    cloud.active = true;
    first.run(spawn(moveByX(0.2, -200), fadeOut(0.2)));
    cloud.run(
      sequence(
        spawn(moveByX(0.2, 200), fadeOut(0.2)),
        call(() => {
          sun.active = true;
          sun.run(repeatForever(scaleTo(0.3, 1.1), scaleTo(0.3, 1)));
        }),
      ),
    );
    this.tree1.active = false;
    tree2.active = true;
    this.cage.run(sequence(delay(0.4), moveByY(0.8, 200)));
    tree2.run(
      sequence(
        delay(0.2),
        scaleTo(1, 1),
        call(() =>
          rabbit.run(
            sequence(
              jumpBy(0.5, 0, 0, 50, 3),
              call(() => this.tickBy(rabbit)),
            ),
          ),
        ),
      ),
    );
  }
}
