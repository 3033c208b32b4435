import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { FindLevel } from './forms/find.ts';
import { keypadKeys } from './forms/numbers.ts';
import { findLevel, thing, YELLOW } from './forms/scene.ts';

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

const STEEL = '#b8c4cf';

export default findLevel(
  velto_kfw_level526,
  {
    ask: '保险箱的密码是王大爷的生日，\n快打开它！',
    hint: '王大爷记性不好，常忘锁门。',
    answer: '柜门根本没锁，直接拉门把手。',
    praise: '王大爷：我说怎么总觉得少锁了什么。',
  },
  [
    thing('grandpa', [-250, 165], 'old-man', 190),
    thing('safe', [85, 165], { draw: 'box', fill: '#5f6f7d', radius: 20 }, [330, 300]),
    thing('inside', [85, 165], { draw: 'box', fill: '#2f3a44', radius: 12 }, [280, 250]),
    thing('gold', [170, 95], 'money-bag', 100),
    thing(
      'door',
      [58, 160],
      {
        draw: 'polygon',
        fill: STEEL,
        points: [
          [-118, 125],
          [112, 150],
          [112, -150],
          [-118, -125],
        ],
      },
      [250, 310],
    ),
    thing(
      'handle',
      [115, 165],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: YELLOW }, size: [80, 80] },
          { look: { draw: 'box', fill: '#5f6f7d', radius: 6 }, size: [18, 100] },
        ],
      },
      [90, 110],
    ),
    ...keypadKeys(velto_kfw_level526),
  ],
  'handle',
);
