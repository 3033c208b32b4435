import { Component } from './component.ts';
import { glance } from './glance.ts';
import { spansPage } from './seen.ts';

/** Keeps touches from everything below its node. What does so all over the page is a panel. */
export class BlockInput extends Component {
  override onEnable(): void {
    if (spansPage(this.node)) glance.came();
  }
  override onDisable(): void {
    if (spansPage(this.node)) glance.changed();
  }
}
