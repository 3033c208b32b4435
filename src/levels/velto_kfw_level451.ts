import { call, fadeIn, moveTo, repeatForever, rotateBy, rotateTo, sequence } from '../engine/actions.ts';
import { clip, node, nodes, part } from '../engine/bindings.ts';
import { physics } from '../engine/bodies.ts';
import { clone } from '../engine/clone.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, within } from './forms/carry.ts';
import { frameWalls } from './forms/contact.ts';

/** She weighs too much as long as she carries her eggs about. */
export class velto_kfw_level451 extends AutoLevel {
  /** Top, right, bottom, left. */
  wallArray = nodes('wall');
  eggsBox = node('eggsBox');
  /** The hand of the scales. */
  ponit = node('point');
  eggs = node('egg');
  hen = part(Sprite, 'hen');
  balance = node();
  chickenSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: 'own/hen', size: [260, 260] },
      { look: 'sweat-droplets', size: [60, 60], at: [-20, 98] },
    ],
  };
  shakeAudio = clip('velto_kfw_jump');
  chickenAudio = clip('velto_kfw_hen');
  eggsNum = 0;
  private still = () => {};

  override onLoad(): void {
    super.onLoad();
    const { node: hen } = this.hen;
    let path = 0;
    let due = 1;
    carry(this, hen, {
      step: (item, by) => {
        const to = within()(item, by);
        path += Math.hypot(by.x, by.y);
        return to;
      },
      moved: () => {
        if (path <= 2000 * due || this.eggsNum >= 4) return false;
        due++;
        this.createEggs(hen.position);
        return false;
      },
      lifted: () => {
        path = 0;
        due = 1;
        if (!this.isEnd) this.weigh(hen);
      },
    });
    frameWalls(this.wallArray);
  }
  override onEnable(): void {
    this.still = physics.run(this);
  }
  override onDisable(): void {
    this.still();
  }

  createEggs(at: Point): void {
    const egg = clone(this.eggs);
    egg.position = at;
    egg.opacity = 0;
    egg.active = true;
    this.eggsBox.addChild(egg);
    egg.run(fadeIn(0.2));
    this.sound(this.shakeAudio);
    if (++this.eggsNum < 4) return;
    this.isFinsh = true;
    this.hen.look = this.chickenSpriteFrame;
    this.sound(this.chickenAudio);
  }

  private weigh(hen: Node): void {
    const { balance, ponit: hand } = this;
    const on =
      Math.abs(hen.x - balance.x) < hen.width / 3 + balance.width / 4 &&
      Math.abs(hen.y - balance.y) < hen.height / 3 + balance.height / 2;
    hand.stopAllActions();
    if (!on) {
      hand.run(rotateTo(0.2, 0));
      return;
    }
    hen.run(moveTo(0.3, balance.x, balance.y + (balance.height + hen.height) / 2 - 30));
    if (this.isFinsh)
      hand.run(
        sequence(
          rotateTo(0.2, -30),
          call(() => this.onBtn({ target: balance }, 2)),
        ),
      );
    else hand.run(repeatForever(rotateBy(0.5, 360)));
  }

  protected override right(): void {
    this.playRightAction(this.node, this.balance.position);
  }
}
