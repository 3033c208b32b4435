import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { between, fixed, grab } from '../engine/grab.ts';
import type { Layer } from '../engine/look/shapes.ts';
import { onScreen } from './forms/area.ts';
import { touched } from './forms/gestures.ts';
import { ButtonLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { meadow } from './forms/places.ts';
import { level, thing } from './forms/scene.ts';

/** Whoever can't cross a road may have it taken away, or the house brought over. */
export class velto_kfw_level34 extends ButtonLevel {
  grandmaNode = node();
  roadNode = node();
  house = node();
  canMove = true;

  override onLoad(): void {
    const { roadNode } = this;
    const held = touched(roadNode);
    grab(roadNode, { live: () => this.canMove, step: between({ x: [-375, 375], y: [-130, 10] }) });
    grab(this.grandmaNode, { live: () => this.canMove, step: fixed });
    const { x, y } = this.house;
    grab(this.house, {
      live: () => this.canMove,
      step: onScreen,
      let: () => {
        if (!this.canMove) return;
        if (this.house.x < roadNode.x - 90) {
          this.canMove = false;
          this.solve();
        } else this.house.run(moveTo(0.2, x, y));
      },
    });
    this.poll(0.1, () => {
      if (!this.only1 || held() || roadNode.x >= this.grandmaNode.x - 90) return;
      this.canMove = false;
      roadNode.run(moveTo(0.2, Math.min(roadNode.x, this.grandmaNode.x - 175), roadNode.y));
      this.solve();
    });
  }
}

const car = (look: string, x: number, y: number): Layer => ({ look, size: [96, 96], at: [x, y] });

export default level(
  velto_kfw_level34,
  {
    ask: '车太多了，\n怎样让奶奶到对面回家？',
    hint: '奶奶不动，谁动？',
    answer: '把马路拖到奶奶左边，奶奶就已经在对面了。',
    praise: '奶奶：这条路，我让它先走的。',
  },
  [
    meadow(300),
    thing('house', [275, 60], 'house-with-garden', 190),
    thing(
      'road',
      [70, -60],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 6, fill: '#8d84a0' }, size: [204, 640] },
          ...[-240, -120, 0, 120, 240].map(
            (y): Layer => ({
              look: { draw: 'box', radius: 3, fill: '#fff6dc', stroke: null },
              size: [10, 70],
              at: [0, y],
            }),
          ),
          car('oncoming-taxi', -49, 190),
          car('oncoming-bus', 49, 90),
          car('oncoming-automobile', -49, -60),
          car('oncoming-police-car', 49, -190),
        ],
      },
      [204, 640],
    ),
    person('grandma', [-165, 20], 'old-woman', 230, { shirt: '#b58bd0' }),
  ],
  { tick: [-165, -150] },
);
