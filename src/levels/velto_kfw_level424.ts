import { call, moveByY, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Layer } from '../engine/look/shapes.ts';
import type { Look } from '../engine/look/textures.ts';
import { within } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { ground, level, since, tap, thing } from './forms/scene.ts';
import { sky } from './forms/scenery.ts';
import { saying } from './forms/speech.ts';

export class velto_kfw_level424 extends AutoLevel {
  bagArray = nodes('item');
  protected override readonly needsFlag = false;

  override onLoad(): void {
    const [cover] = this.bagArray;
    carry(this, cover, {
      step: within(-400, 400),
      lifted: (tap) => {
        if (tap) this.refuse(cover);
        else this.clickMusic();
      },
    });
  }

  /** Out of her warm seat, the hen beats her wings. */
  protected override right(): void {
    this.relook(this.bagArray[0], FLYING_UP);
    super.right();
  }

  override solve(): void {
    this.bagArray[0].run(
      sequence(
        moveByY(0.5, 200),
        call(() => this.accept()),
      ),
    );
  }
}

const FLYING_UP: Look = {
  draw: 'layers',
  layers: [
    { look: 'own/hen-sitting', size: [470, 470] },
    ...[-1, 1].map(
      (side): Layer => ({
        look: { draw: 'path', view: [60, 170], d: 'M40 6Q4 84 40 164M58 44Q34 84 58 126', fill: null, line: 9 },
        size: [60, 170],
        at: [side * 238, -40],
        flip: side > 0,
      }),
    ),
  ],
};

export default level(
  velto_kfw_level424,
  {
    ask: '小鸡在哪里。',
    hint: '谁的肚子底下最暖和？',
    answer: '把母鸡拖开，小鸡就躲在她肚子底下，点它。',
    praise: '母鸡：孩子怕冷，你还掀被子！',
  },
  [
    sky([
      [-260, 340],
      [260, 260],
      [-270, -430],
    ]),
    thing('bagLabel', [0, -138], 'front-facing-baby-chick', 140, { click: tap('onBtn', 2) }),
    thing('item3', [0, -10], { draw: 'layers', layers: [{ look: 'own/hen-sitting', size: [470, 470] }] }, [420, 360], {
      blocks: true,
    }),
    thing('nest', [0, -215], 'own/nest', [420, 200], { blocks: true }),
    ground('bough', -318, { draw: 'box', fill: '#8a5a3c', radius: 16 }, 50),
    since(saying([-215, -40], '好冷！', 0.8)),
  ],
  { tick: [240, -50] },
);
