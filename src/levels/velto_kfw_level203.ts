import { call, delay, fadeIn, moveTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { RED } from '../engine/look/shapes.ts';
import { isOn } from '../engine/seen.ts';
import { homing } from './forms/drag.ts';
import { velto_kfw_TouchDragger } from './forms/dragger.ts';
import { OptionLevel } from './forms/options.ts';
import { cross, draggable, ground, hidden, level, tap, thing } from './forms/scene.ts';

/** The sun lights the match, or the candle at once. */
export class velto_kfw_level203 extends OptionLevel {
  /** Of the match. */
  fire = node('fire');
  candleFire = node();
  sun = node('btn2');
  candle = node('btn3');
  glass = part(velto_kfw_TouchDragger, 'btn1');
  match = part(velto_kfw_TouchDragger, 'btn4');
  rightId = 0;
  /** The glass is at work. */
  private focused = false;

  override onLoad(): void {
    homing(this, this.glass, 0.4, () => this.focused || this.focus());
    homing(this, this.match, 0.4, () => this.focused || this.bring());
  }

  private focus(): boolean {
    const [glass, match] = [this.glass.node, this.match.node];
    if (isOn(glass, this.candle)) {
      this.shineOn(this.candle.x, this.candle.y + 108, () => {
        glass.run(moveTo(0.3, -190, 190));
        this.win();
      });
      return true;
    }
    if (this.fire.active || !isOn(glass, match)) return false;
    this.shineOn(match.x, match.y, () => this.light());
    return true;
  }

  /** The glass goes over a place, and burns there. */
  private shineOn(x: number, y: number, burnt: () => void): void {
    this.focused = true;
    for (const one of [this.glass, this.match]) one.stopMove();
    const done = call(() => {
      this.focused = false;
      for (const one of [this.glass, this.match]) one.canMove = true;
      burnt();
    });
    this.glass.node.run(sequence(moveTo(0.4, x - 30, y - 66), delay(0.3), done));
  }

  private light(): void {
    this.fire.active = true;
    this.fire.opacity = 1;
    this.fire.run(fadeIn(0.5));
  }

  private bring(): boolean {
    const { node } = this.match;
    if (isOn(node, this.sun) && !this.fire.active) this.light();
    if (!isOn(node, this.candle)) return false;
    if (!this.fire.active) {
      this.miss(0);
      return false;
    }
    this.match.stopMove();
    this.only1 = false;
    const { x, y } = this.candle;
    node.run(
      sequence(
        moveTo(0.4, x + 35, y + 76),
        call(() => this.win()),
      ),
    );
    return true;
  }

  private win(): void {
    this.only1 = false;
    this.candleFire.active = true;
    this.after(0.3, () => this.playRightAction());
  }
}

export default level(
  velto_kfw_level203,
  {
    ask: '太阳这么好，\n把蜡烛点着吧！',
    hint: '火柴没火，太阳有。',
    answer: '把放大镜盖在火柴上，阳光点着火柴，再把火柴拖到蜡烛上。',
    praise: '大白天点蜡烛，真有仪式感。家里可别学！',
  },
  [
    ground('table', -550, { draw: 'box', fill: '#d99a63', radius: 4 }, 900),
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
