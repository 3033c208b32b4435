import { Component } from './component.ts';
import type { TouchEvent } from './touch.ts';

interface Click {
  /** The component whose method is called. The scene loader finds it by its class or class name. */
  on: Component | null;
  handler: string;
  data: string;
}

/** Calls its click handlers when a touch ends on the node. */
export class Button extends Component {
  clicks: Click[] = [];
  /** If false, clicks do nothing, but the button still blocks touches. */
  interactable = true;

  press(event: TouchEvent): void {
    if (!this.interactable || !this.enabled) return;
    for (const { on, handler, data } of this.clicks) {
      const fn = on && (on as unknown as Record<string, unknown>)[handler];
      if (typeof fn === 'function') fn.call(on, event, data);
    }
  }
}

/** Compares click data with a number: "2" equals 2, an empty string equals no number. */
export const sameData = (data: string | number | undefined, value: number): boolean =>
  data !== undefined && data !== '' && Number(data) === value;
