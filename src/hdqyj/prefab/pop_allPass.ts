import { Component } from '../../engine/component.ts';
import { app } from '../app.ts';

/** After the last level. */
export class pop_allPass extends Component {
  onButtom(): void {
    this.node.destroy();
    app.page.goHome();
  }
}
