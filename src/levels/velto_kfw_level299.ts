import { call, delay, fadeOut, fadeTo, moveBy, moveTo, repeatForever, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import { isOn } from '../engine/seen.ts';
import { onScreen } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { host } from './forms/host.ts';
import { person } from './forms/people.ts';
import { meadow } from './forms/places.ts';
import { BLUE, level, tap, thing } from './forms/scene.ts';

/** Water that is seen from afar is none. */
export class velto_kfw_level299 extends AutoLevel {
  sunNode = node('bottle');
  mountainNode = node('man');
  mirage = node();

  override onLoad(): void {
    super.onLoad();
    const { mirage } = this;
    mirage.run(repeatForever(moveBy(1.2, 12, 0), moveBy(1.2, -12, 0)));
    mirage.on('touch-start', () => mirage.run(sequence(fadeOut(0.3), delay(2.5), fadeTo(0.8, 150))));
    carry(this, this.sunNode, {
      step: onScreen,
      moved: () => {
        this.isFinsh = isOn(this.sunNode, this.mountainNode);
        return this.isFinsh;
      },
      lifted: (tap) => {
        if (this.isFinsh) this.autoSolve();
        else if (tap) this.onBtn({ target: this.sunNode }, 2);
      },
    });
  }

  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        moveTo(0.3, x - 10, y - 10),
        delay(0.2),
        call(() => {
          this.tickBy(this.mountainNode, -160, 90);
          host.vibrate();
        }),
      ),
    );
  }
}

const BOTTLE: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 5, fill: BLUE }, size: [36, 26], at: [0, 84] },
    { look: { draw: 'box', radius: 22, fill: '#d9f2ff' }, size: [84, 160], at: [0, -8] },
    { look: { draw: 'box', radius: 4, fill: BLUE, line: 3 }, size: [84, 50], at: [0, -20] },
  ],
};

export default level(
  velto_kfw_level299,
  {
    ask: '我好渴，请给我一瓶水。',
    hint: '沙漠里，眼见不一定为实。',
    answer: '天上那瓶是海市蜃楼。真的埋在仙人掌旁边，把它拖到他嘴边！',
    praise: '滴水之恩，他记你一辈子。',
  },
  [
    thing('mirage', [-150, 240], BOTTLE, [100, 200], { scale: 1.3, opacity: 150 }),
    thing('bottle', [-95, -258], BOTTLE, [100, 200], { rotation: 18 }),
    meadow(-195, '#f5d9a0'),
    thing('cactus', [-240, -110], 'cactus', 230, { click: tap('onBtn', 1) }),
    person('man', [185, 10], 'hot-face', 440, { shirt: '#f4a261' }),
  ],
);
