import { node } from '../engine/bindings.ts';
import { Component } from '../engine/component.ts';
import { clamp } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { app } from './app.ts';
import { passList } from './passList.ts';

declare global {
  /** The sea game's test buttons, while it runs in a development build. */
  var TestButton: Node | undefined;
}

/** Keeps the test buttons hidden until the debug panel shows them. */
export class TestButtons extends Component {
  testBox = node();

  override onLoad(): void {
    globalThis.TestButton = this.testBox;
  }
  override onDestroy(): void {
    globalThis.TestButton = undefined;
  }

  /** Goes so many levels on, or back. */
  move(_event: TouchEvent, by: string): void {
    const { position } = app.page;
    app.page.setPass(clamp(position + Number(by), 1, passList.length));
  }
}
