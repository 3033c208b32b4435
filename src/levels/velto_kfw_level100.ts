import { call, moveTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { OptionLevel } from './forms/classic.ts';
import { levelLabel, levelNumber } from './forms/host.ts';

const ADDED = 34;

/** What the sum makes is the number of the level, and that is where the answer lies. */
export class velto_kfw_level100 extends OptionLevel {
  titleLabel = part(Label, 'sum');
  anLabel = part(Label, 'result');
  rightBtn = node('ringhtBtn');
  rightId = 9;

  override start(): void {
    const shown = levelLabel();
    const at = levelNumber(this.node);
    if (shown && at) {
      this.anLabel.string = shown.string;
      this.anLabel.node.position = at;
      this.rightBtn.position = at;
    }
    this.titleLabel.string = this.sum('?');
  }

  private sum(result: string): string {
    return `${Number(this.anLabel.string) - ADDED} + ${ADDED} = ${result}`;
  }

  protected override solve(): void {
    const { node: result } = this.anLabel;
    result.active = true;
    result.run(
      sequence(
        moveTo(0.3, 147, 280),
        call(() => this.title_Label_Action()),
      ),
    );
    super.solve();
  }

  title_Label_Action(): void {
    this.anLabel.node.active = false;
    this.titleLabel.string = this.sum(this.anLabel.string);
  }
}
