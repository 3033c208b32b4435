import { moveTo } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import { Component } from '../engine/component.ts';
import { distance, type Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { instantiate } from '../engine/scene-data.ts';
import type { TouchEvent } from '../engine/touch.ts';
import keyPrefab from '../resources/hdqyj/prefab/key.ts';
import { app } from './app.ts';
import { GameFun } from './GameFun.ts';
import { organ_1 } from './organ_1.ts';
import { organ_3 } from './organ_3.ts';

/** A key that is let go so close to a lock was meant for it. */
const NEAR = 70;
/** A key that has hardly left its chest was not meant for any lock. */
const TAPPED = 20;

/** A pile of keys for the key sliders: a key fits the lock on which it is let go, and slides back from elsewhere. */
export class keyBox extends Component {
  label = part(Label, 'count');
  num = 0;
  /** The chest goes with its last key. */
  isHideNode = false;

  override onLoad(): void {
    this.node.on('child-removed', () => {
      this.count();
      if (this.isHideNode && !this.label.string) this.node.active = false;
    });
    this.fill();
  }

  /** Adds `num` keys. */
  fill(): void {
    for (let i = 0; i < this.num; i++) this.add(instantiate(keyPrefab));
    this.count();
  }

  private add(key: Node): void {
    const { node } = this;
    node.addChild(key);
    key.on('touch-start', () => key.stopAllActions());
    key.on('touch-move', ({ location }: TouchEvent) => {
      key.position = node.toLocal(location);
    });
    for (const end of ['touch-end', 'touch-cancel']) {
      key.on(end, () => {
        if (distance(key.position, { x: 0, y: 0 }) < TAPPED) this.showLocks();
        else if (this.fit(key)) return;
        else this.knock(key.getWorldPosition());
        app.action(moveTo(0.3, 0, 0), false, key);
      });
    }
  }

  /** Whoever only taps a key is shown what it is for. */
  private showLocks(): void {
    for (const slider of app.page.passNode?.gather(organ_3) ?? []) if (slider.sockets.length) slider.beckon();
  }

  private fit(key: Node): boolean {
    const at = key.getWorldPosition();
    const sliders = app.page.passNode?.gather(organ_3) ?? [];
    const [nearest] = sliders
      .flatMap((slider) =>
        slider.sockets.map((socket) => ({ slider, socket, far: distance(slider.node.toWorld(socket.offset), at) })),
      )
      .sort((a, b) => a.far - b.far);
    if (!nearest || nearest.far > NEAR) return false;
    if (app.data.BannedClick) {
      GameFun.stopOnTips();
      return false;
    }
    nearest.slider.unlock(key, nearest.socket);
    return true;
  }

  /** A key does not fit the locks on pins: they open otherwise. */
  private knock(at: Point): void {
    for (const pin of app.page.passNode?.gather(organ_1) ?? []) {
      const lock = pin.throughRing;
      if (!lock?.active || distance(lock.getWorldPosition(), at) > NEAR) continue;
      app.sound('biezhen');
      pin.showNeed();
      app.page.say('这把锁没有锁孔，得挪开卡住它的东西');
    }
  }

  private count(): void {
    const left = this.node.children.filter(({ name }) => name === 'key').length;
    this.label.string = left ? String(left) : '';
  }
}
