import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { FindLevel } from './forms/find.ts';

/** Whatever is typed is wrong: the door isn't locked. */
export class velto_kfw_level526 extends FindLevel {
  resultLabel = part(Label, 'result');
  private typed = '';
  protected override readonly crossAt = { x: 0, y: 64 };

  override onLoad(): void {
    super.onLoad();
    this.resultLabel.string = '----';
  }

  private write(digits: string): void {
    this.clickMusic();
    this.typed = digits.slice(0, 4);
    this.resultLabel.string = this.typed.padEnd(4, '-');
  }

  numBtn(_event: unknown, digit: string): void {
    this.write(this.typed + digit);
  }
  clearBtn(): void {
    this.write('');
  }
  sureBtn(): void {
    this.clickMusic();
    this.onBtn({}, 1);
  }
}
