import { Component } from '../../../engine/component.ts';
import { bus } from '../../../engine/events.ts';

/** A screen or panel. What it hears on the bus ends with it. */
export class View extends Component {
  /** Set by the UI manager when it opens the view. */
  closeHandler: ((destroy: boolean, closed: () => void) => boolean) | null = null;

  override onLoad(): void {
    this.registerEventListener();
    this.onLoadComplete();
  }
  registerEventListener(): void {}
  onLoadComplete(): void {}

  /** Before and after the view's entrance. */
  onOpen(_data: unknown): void {}
  onOpenCallBack(_data: unknown): void {}

  /** Answers whether it closes now: on its way out it can still be touched. */
  onClose(destroy = true, closed = () => {}): boolean {
    return !!this.closeHandler?.(destroy, closed);
  }

  /** Hears an event for as long as the view lives. */
  protected hear<T extends unknown[]>(name: string, fn: (...args: T) => void): void {
    bus.on(name, fn, this);
  }
}
