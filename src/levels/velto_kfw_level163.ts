import { call, moveTo, sequence } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { between, grab } from '../engine/grab.ts';
import type { Shape, Spots } from '../engine/look/shapes.ts';
import { Sprite } from '../engine/sprite.ts';
import { hidden, type Spot, thing } from './forms/scene.ts';
import { CarLevel, carLevel } from './sets/car.ts';

/** Resting heights of the stone after each drop on the weak road. */
const HEIGHTS = [-240, -258, -307, -334.6, -367];

export class velto_kfw_level163 extends CarLevel {
  cracks = part(Sprite);
  readonly groundImages = [1, 2, 3, 4].map(broken);
  stoneDarpIndex = 0;
  /** A finger is on the stone. */
  isMoving = false;

  /** The stone still stands in the way. */
  private get only9(): boolean {
    return this.stoneDarpIndex < 4;
  }

  override onLoad(): void {
    super.onLoad();
    const stone = this.stoneNode;
    grab(stone, {
      loose: () => !this.isStart && this.only9,
      step: between({ y: [-250, 170] }),
      raise: false,
      taken: () => {
        this.isMoving = true;
      },
      let: () => {
        this.isMoving = false;
        if (this.only9) this.stoneDarp();
      },
    });
  }

  stoneDarp(): void {
    const dropped = this.stoneNode.y > 0;
    if (dropped) this.stoneDarpIndex++;
    const drops = this.stoneDarpIndex;
    const land = () => {
      if (!dropped) return;
      this.cracks.node.active = true;
      this.cracks.look = this.groundImages[drops - 1];
      this.sound(this.collideAudio);
      this.notifyGameQuakeScreen();
    };
    this.stoneNode.run(sequence(moveTo(0.3, 77, HEIGHTS[drops]), call(land)));
  }

  protected override get mayStart(): boolean {
    return super.mayStart && !this.isMoving;
  }
  protected arrived(): boolean {
    return this.atStop && !this.isMoving;
  }
  protected crashed(): boolean {
    return this.only9 && parentBox(this.carNode).touches(parentBox(this.stoneNode));
  }

  protected override knock(): void {
    if (!this.stoneDarpIndex) super.knock();
  }
  protected override resetStone(): void {
    if (!this.stoneDarpIndex) super.resetStone();
  }
}

const CRACKS: Spots[] = [
  [
    [20, 306],
    [6, 280],
    [18, 252],
  ],
  [
    [134, 306],
    [150, 270],
    [138, 230],
  ],
  [
    [60, 250],
    [40, 210],
    [58, 170],
  ],
  [
    [96, 250],
    [118, 194],
    [100, 140],
  ],
];
const GROUND: Spot = [400, 620];
const broken = (drops: number): Shape => ({
  draw: 'layers',
  layers: [
    ...CRACKS.slice(0, drops).map((points) => ({ look: { draw: 'line', points, line: 6 }, size: GROUND }) as const),
    // The top of the stone, level with the road.
    ...(drops === 4 ? [{ look: { draw: 'circle', fill: '#b9b6bd' }, size: [130, 36], at: [77, 294] } as const] : []),
  ],
});

export default carLevel(
  velto_kfw_level163,
  {
    ask: '这条路是豆腐渣工程，\n请小心把车开到停车牌。',
    hint: '豆腐，是经不起砸的。',
    answer: '把石头高高提起再松手，连砸四次，石头就陷进路里了。',
    praise: '这路，拌点葱花就能上桌。',
  },
  [thing('sign', [150, 0], 'construction', 210, { z: -1 }), hidden(thing('cracks', [0, -598], broken(1), GROUND))],
  {},
  { tick: [-60, 60] },
);
