import { Component } from '../../../engine/component.ts';
import { bus } from '../../../engine/events.ts';

export class View extends Component {
  /** Closes the view. Set by the UI manager. */
  closeHandler: ((destroy: boolean, closed: () => void) => boolean) | null = null;

  override onLoad(): void {
    this.registerEventListener();
    this.onLoadComplete();
  }
  registerEventListener(): void {}
  onLoadComplete(): void {}

  /** Called before the opening animation. `onOpenCallBack` is called after it. */
  onOpen(_data: unknown): void {}
  onOpenCallBack(_data: unknown): void {}

  /** Closes the view. Returns false if it is already closing. */
  onClose(destroy = true, closed = () => {}): boolean {
    return !!this.closeHandler?.(destroy, closed);
  }

  /** Listens for a bus event until the view is destroyed. */
  protected listen<T extends unknown[]>(name: string, fn: (...args: T) => void): void {
    bus.on(name, fn, this);
  }
}
