import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { grab, leaving } from '../engine/grab.ts';
import { RED } from '../engine/look/shapes.ts';
import { overSides } from './forms/area.ts';
import { PostureLevel } from './forms/posture.ts';
import { cross, level, tap, thing } from './forms/scene.ts';

/** Nobody sees a card that lies on its face, or one that is gone. */
export class velto_kfw_level154 extends PostureLevel {
  gesture = 'ADOWN' as const;
  protected override seconds = 0.5;
  poker = node();

  override onLoad(): void {
    super.onLoad();
    const { poker } = this;
    const home = poker.position;
    grab(poker, {
      live: () => this.only1,
      step: overSides,
      moved: ({ location }) => {
        if (!leaving(poker, location)) return false;
        poker.active = false;
        this.solve();
        return true;
      },
      let: () => {
        if (this.only1) poker.run(moveTo(0.2, home.x, home.y));
      },
    });
  }
}

export default level(
  velto_kfw_level154,
  {
    ask: '你拿到了红桃 A，\n千万别让别人看见！',
    hint: '牌是怎么扣住的？',
    answer: '把手机扣在桌上，就像扣住一张牌。',
    praise: '藏得真好，可惜桌上没人。',
  },
  [
    thing(
      'poker',
      [0, 0],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 34 }, size: [400, 560] },
          { look: 'heart-suit', size: [210, 210] },
          { look: { draw: 'text', lines: ['A'], size: 90, color: RED }, size: [100, 100], at: [-140, 210] },
          {
            look: { draw: 'text', lines: ['A'], size: 90, color: RED },
            size: [100, 100],
            at: [140, -210],
            rotation: 180,
          },
        ],
      },
      [400, 560],
      { click: tap('onBtn', 1) },
    ),
    cross('wrong1', [0, -180]),
  ],
  { tick: [0, -390] },
);
