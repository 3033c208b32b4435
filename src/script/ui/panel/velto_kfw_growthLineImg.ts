import { Component } from '../../../engine/component.ts';
import { loadPrefab } from '../../../engine/resources.ts';
import { instantiate } from '../../../engine/scene-data.ts';

export class velto_kfw_growthLineImg extends Component {
  private asked = 0;

  /** Loads the animated figure of a title. The old figure stays until then. */
  loadAnimation(title: number): void {
    const turn = ++this.asked;
    loadPrefab(`velto_kfw/figures/lv-${title + 1}`, (_, figure) => {
      if (!figure || turn !== this.asked || !this.isValid) return;
      this.node.destroyAllChildren();
      this.node.addChild(instantiate(figure));
    });
  }
}
