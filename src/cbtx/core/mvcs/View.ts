import { Component } from '../../../engine/component.ts';
import { bus } from '../../../engine/events.ts';

/** A screen or panel. */
export class View extends Component {
  /** Set by the UI manager when it opens the view. */
  closeHandler: ((destroy: boolean, closed: () => void) => boolean) | null = null;

  override onLoad(): void {
    this.registerEventListener();
    this.onLoadComplete();
  }
  registerEventListener(): void {}
  onLoadComplete(): void {}

  /** Called before and after the opening animation. */
  onOpen(_data: unknown): void {}
  onOpenCallBack(_data: unknown): void {}

  /** Returns false if the view is already closing: its buttons still work during the closing animation. */
  onClose(destroy = true, closed = () => {}): boolean {
    return !!this.closeHandler?.(destroy, closed);
  }

  /** Listens for a bus event until the view is destroyed. */
  protected listen<T extends unknown[]>(name: string, fn: (...args: T) => void): void {
    bus.on(name, fn, this);
  }
}
