import { call, moveBy, sequence } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { random } from '../engine/clock.ts';
import { clone } from '../engine/clone.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { DESIGN, screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';

/** Only those that fall count; those that rise take one away. */
export class velto_kfw_level651 extends AutoLevel {
  bagArray = nodes('apple');
  appleNum = part(Label, 'count');
  maskNode = node('band');
  /** How many of the apples fall. */
  boomNum = 0.6;
  /** Seconds that an apple takes for its way. */
  boomTime = 3;
  intervalTime = 0.6;
  finshNum = 0;
  protected override readonly rightId = 0;
  protected override readonly tickAt = { x: 25, y: -100 };

  override onLoad(): void {
    super.onLoad();
    this.maskNode.width = screen.width;
    this.maskNode.height = (800 * screen.height) / DESIGN.height;
    this.after(1, () => this.every(this.intervalTime, () => this.launch()));
  }

  private launch(): void {
    if (this.isEnd) return;
    const falls = random() < this.boomNum;
    const apple = this.maskNode.addChild(clone(this.bagArray[falls ? 0 : 1]));
    const way = this.maskNode.height + apple.height;
    apple.active = true;
    apple.position = { x: (random() - 0.5) * (screen.width - apple.width), y: falls ? way / 2 : -way / 2 };
    apple.run(
      sequence(
        moveBy(this.boomTime, 0, falls ? -way : way),
        call(() => apple.destroy()),
      ),
    );
  }

  clickBtn({ target }: { target: Node }, data: string): void {
    if (this.isEnd) return;
    target.destroy();
    this.finshNum += Number(data);
    this.appleNum.string = `已接：${this.finshNum}个`;
    this.clickMusic();
    if (this.finshNum >= 5) this.autoSolve();
  }
}
