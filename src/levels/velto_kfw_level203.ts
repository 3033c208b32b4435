import { call, delay, fadeIn, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { RED } from '../engine/look/shapes.ts';
import { isIn, isOn } from '../engine/seen.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { homing } from './forms/drag.ts';
import { OptionLevel } from './forms/options.ts';
import { cross, draggable, hidden, level, tap, thing } from './forms/scene.ts';

/** Glass, match, candle. */
export class velto_kfw_level203 extends OptionLevel {
  fireNode = node();
  candleFire = node();
  btnNode = nodes('btn');
  glass = part(velto_kfw_TouchDragger, 'btn1');
  match = part(velto_kfw_TouchDragger, 'btn4');
  rightId = 0;
  /** The match isn't lit. */
  only6 = true;
  /** The glass is at work. */
  private burning = false;

  override onLoad(): void {
    homing(this, this.glass, 0.4, () => this.burning || !this.only6 || this.burns());
    homing(this, this.match, 0.4, () => this.burning || this.only6 || this.brought());
    this.match.stopMove();
  }

  private burns(): boolean {
    const [glass, match] = [this.glass.node, this.match.node];
    if (!isIn(match, glass)) return false;
    this.burning = true;
    this.glass.stopMove();
    glass.run(
      sequence(
        moveTo(0.4, match.x - 30, match.y - 66),
        delay(0.3),
        call(() => this.light()),
      ),
    );
    return true;
  }

  private light(): void {
    this.fireNode.active = true;
    this.fireNode.opacity = 1;
    this.fireNode.run(fadeIn(0.5));
    this.glass.canMove = true;
    this.match.canMove = true;
    this.only6 = false;
    this.burning = false;
  }

  private brought(): boolean {
    const [, , candle, match] = this.btnNode;
    if (!isOn(match, candle)) return false;
    this.match.stopMove();
    this.only1 = false;
    match.run(
      sequence(
        moveTo(0.4, candle.x + 35, candle.y + 76),
        call(() => {
          this.candleFire.active = true;
        }),
        delay(0.3),
        call(() => this.playRightAction()),
      ),
    );
    return true;
  }
}

export default level(
  velto_kfw_level203,
  {
    ask: '太阳这么好，\n把蜡烛点着吧！',
    hint: '火柴没火，太阳有。',
    answer: '把放大镜盖在火柴上，阳光点着火柴，再用火柴点蜡烛。',
    praise: '大白天点蜡烛，就是这么有仪式感。',
  },
  [
    thing('table', [0, -265], { draw: 'box', fill: '#d99a63', radius: 30 }, [690, 330]),
    thing(
      'btn1',
      [-190, 190],
      { draw: 'layers', layers: [{ look: 'magnifying-glass-tilted-right', size: [270, 270], at: [8, 42] }] },
      [290, 360],
      draggable,
    ),
    thing('btn2', [225, 290], 'sun', 190, { click: tap('onBtn', 2) }),
    thing(
      'btn3',
      [200, -170],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#fff1d0', radius: 12 }, size: [84, 220], at: [0, -22] },
          {
            look: {
              draw: 'line',
              points: [
                [0, -16],
                [0, 18],
              ],
            },
            size: [20, 44],
            at: [0, 108],
          },
        ],
      },
      [90, 270],
      { click: tap('onBtn', 1), children: [hidden(thing('candleFire', [0, 152], 'fire', 80))] },
    ),
    thing(
      'btn4',
      [-200, -200],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#f4d29a', radius: 3, line: 3 }, size: [14, 120], rotation: -30 },
          { look: { draw: 'circle', fill: RED, line: 3 }, size: [26, 32], at: [-30, 52], rotation: -30 },
        ],
      },
      [100, 140],
      { ...draggable, children: [hidden(thing('fire', [-32, 82], 'fire', 70))] },
    ),
    cross('wrong1', [200, -170]),
    cross('wrong2', [225, 290]),
  ],
  { tick: [60, -40] },
);
