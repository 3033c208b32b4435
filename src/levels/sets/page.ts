// No riddle: a page that asks for something, and lets everybody go on.

import { fadeIn, moveTo } from '../../engine/actions.ts';
import { node, nodes } from '../../engine/bindings.ts';
import type { ComponentClass } from '../../engine/component.ts';
import { bus } from '../../engine/events.ts';
import type { Look } from '../../engine/look/textures.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { state } from '../../script/common/state.ts';
import { pulse } from '../forms/animations.ts';
import { host, onShared } from '../forms/host.ts';
import { Level } from '../forms/level.ts';
import {
  GREEN,
  hidden,
  key,
  type LevelPrefab,
  level,
  since,
  tap,
  text,
  thing,
  type Words,
  YELLOW,
} from '../forms/scene.ts';

export abstract class PageLevel extends Level {
  /** Not passed yet. */
  only2 = true;

  override get open(): boolean {
    return this.only2;
  }

  override playRightAction(): void {
    if (!this.only2) return;
    this.only2 = false;
    this.tickOff({ pause: 2 });
  }
}

/** Asks for a video. */
export abstract class VideoPage extends PageLevel {
  /** The video may be asked for. */
  only3 = true;
  /** The report of the video may be taken. */
  only4 = true;
  /** Tells whose video a host's report is about. */
  protected abstract readonly code: number;

  override onLoad(): void {
    const hear = (event: string, told: () => void) =>
      bus.on(
        event,
        () => {
          if (state.isShopLookVideo !== this.code) return;
          state.isShopLookVideo = 1;
          told();
        },
        this,
      );
    hear('unityAds1', () => this.watched());
    hear('unityAds0', () => this.rearm());
  }

  onPlayVideoBtn(): void {
    if (!this.only2 || !this.only3) return;
    this.only3 = false;
    this.playBtnSound();
    state.isShopLookVideo = this.code;
    host.video((seen) => (seen ? this.watched() : this.rearm()));
  }

  protected abstract reward(): void;

  /** One video may be told of twice. */
  private watched(): void {
    if (!this.only4) return;
    this.only4 = false;
    this.reward();
    this.rearm();
  }

  private rearm(): void {
    this.after(0.5, () => {
      this.only3 = true;
      this.only4 = true;
    });
  }
}

/** Asks for a share. After a while, or after the share, there is a button to go on. */
export abstract class SharePage extends PageLevel {
  /** Share, refuse, thanks. */
  btnNode = nodes('btn');
  /** Keeps fingers from the button that isn't there yet. */
  shadeNode = node('shade');
  protected override hints = [];
  /** Names under which the channel's analytics count the visit, the press and a share. */
  protected abstract readonly counted: readonly [visit: string, press: string, made: string];

  override onLoad(): void {
    const [share, refuse] = this.btnNode;
    pulse(share);
    host.count(this.counted[0]);
    onShared(this, () => this.change());
    this.after(6, () => {
      refuse.run(fadeIn(0.8));
      this.makeRoom();
    });
  }

  /** Makes room for the second button. */
  private makeRoom(): void {
    this.shadeNode.active = false;
    this.btnNode[0].run(moveTo(0.3, -160, this.btnNode[0].y));
  }

  onShareGroupBtn(): void {
    host.count(this.counted[1]);
    host.invite(() => this.change(), { otherwise: '把快乐传递下去？' });
  }

  /** A share may be told of more than once. */
  change(): void {
    const [, refuse, thanks] = this.btnNode;
    refuse.active = false;
    thanks.active = true;
    this.makeRoom();
    host.count(this.counted[2], '10fenxiangchenggong');
  }
}

/** A place with an invitation, the button to share, and the two that go on; guests come with the tick. */
export const sharePage = (
  type: ComponentClass<SharePage>,
  words: Words,
  place: NodeData,
  lines: readonly string[],
  picture: Look,
  share: string,
  guests: NodeData[],
  thanks = 'playRightAction',
): LevelPrefab =>
  level(
    type,
    words,
    [
      place,
      thing('img', [0, 270], picture, 250),
      ...lines.map((line, i) => text(`label${i + 1}`, [0, 80 - i * 66], line, 42)),
      // The share button stands in the middle, over the shade, until another one comes.
      { ...key('btn1', [0, -280], share, tap('onShareGroupBtn'), [350, 150], YELLOW), z: 1 },
      { ...key('btn2', [185, -280], '狠心拒绝\n跳过', tap('playRightAction'), [270, 150]), opacity: 0 },
      hidden(key('btn3', [185, -280], '非常感谢\n下一关', tap(thanks), [270, 150], GREEN)),
      { name: 'shade', at: [185, -280], size: [330, 210], blocks: true },
      since(...guests),
    ],
    { tick: [245, 270] },
  );
