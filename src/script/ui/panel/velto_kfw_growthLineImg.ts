import { Component } from '../../../engine/component.ts';
import { loadPrefab } from '../../../engine/resources.ts';
import { instantiate } from '../../../engine/scene-data.ts';

/** The moving figure of a title. */
export class velto_kfw_growthLineImg extends Component {
  private asked = 0;

  /** Shows the figure of a title. The one before stays until the new one is there. */
  loadAnimation(title: number): void {
    const turn = ++this.asked;
    loadPrefab(`velto_kfw/figures/lv-${title + 1}`, (_, figure) => {
      if (!figure || turn !== this.asked || !this.isValid) return;
      this.node.destroyAllChildren();
      this.node.addChild(instantiate(figure));
    });
  }
}
