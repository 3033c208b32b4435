import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { fw } from '../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { runtime } from '../script/sdk/wx/runtime.ts';
import { OneCrossLevel } from './forms/classic.ts';

interface Brightness {
  getSystemInfoSync?(): { system?: string };
  getScreenBrightness?(ask: { success(answer: { value: number }): void }): void;
}

/** A firefly shows itself only on a dark screen, as far as the game can see how dark it is. */
export class velto_kfw_level200 extends OneCrossLevel {
  glowNode = node();
  system: '' | 'IOS' | 'Android' = '';
  protected override hints = [];

  override onLoad(): void {
    if (!fw.isWX) return;
    const phone = runtime() as Brightness;
    this.system = phone.getSystemInfoSync?.().system?.toUpperCase().startsWith('IOS') ? 'IOS' : 'Android';
    const dark = this.system === 'IOS' ? 0.2 : 0.06;
    const success = ({ value }: { value: number }) => {
      if (this.isValid) this.glowNode.active = value < dark;
    };
    this.poll(0.1, () => {
      if (this.only1) phone.getScreenBrightness?.({ success });
    });
  }

  protected override crossAt(event: TouchEvent): Point {
    const { x, y } = event.target.position;
    return { x: Math.min(280, Math.max(-280, x)), y };
  }

  override playRightAction(): void {
    if (!this.only1) return;
    this.only1 = false;
    super.playRightAction();
  }
}
