import { moveBy, scaleTo, wobble } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { seen } from '../engine/seen.ts';
import { dropLevel, type Release } from './forms/drop.ts';
import { onUpturn } from './forms/fingers.ts';
import { VainHeldLevel } from './forms/posture.ts';
import { group, INK, thing, YELLOW } from './forms/scene.ts';

/** On its head, a sad mouth smiles; it only has to move below the eyes. */
export class velto_kfw_level395 extends VainHeldLevel {
  protected readonly rule = { drag: ['bottle', 'cake'], onto: ['face'] };
  face = node();
  mouth = node();
  /** A hand pulled it into a smile. */
  private raised = false;
  protected readonly gesture = 'HANDSTAND';

  override onLoad(): void {
    super.onLoad();
    onUpturn(
      this.face,
      () => this.onBtn({}, 9),
      () => !this.isEnd,
    );
  }

  protected override released(release: Release): void {
    const { item, places, start, end } = release;
    const pulled = seen(this.mouth).has(start) ? end.y - start.y : 0;
    // The corners make a smile on their way up, the middle on its way down.
    const smile = Math.abs(this.mouth.toLocal(start).x) < 45 ? -pulled : pulled;
    this.raised = smile > 50;
    if (this.raised) this.onBtn({}, 9);
    else if (smile < -50) this.say(this.face, '别这么拽，要哭了！');
    else if (item.name === 'face') this.onBtn({ target: this.mouth }, 1);
    else if (places.includes('face')) this.eat(item);
    else super.released(release);
  }

  /** It tastes, and he is as sad as before. */
  private eat(treat: Node): void {
    this.clickMusic();
    this.say(this.face, treat.name === 'cake' ? '蛋糕真甜！可嘴角还是朝下。' : '奶茶真香！可嘴角还是朝下。');
    treat.active = false;
    this.face.run(wobble());
  }

  protected eggOpenAniamtion(): void {
    this.mouth.run(this.raised ? scaleTo(0.3, 1, -1) : moveBy(0.4, 0, 150));
    this.after(0.9, () => this.playRightAction(this.node, { x: 25, y: -300 }));
  }
}

export default dropLevel(
  velto_kfw_level395,
  {
    ask: '让他开心！',
    hint: '嘴角朝哪边，看你怎么拿。',
    answer: '把手机倒过来，向下撇的嘴就笑起来了。',
    praise: '生活给你脸色看，你就换个方向看。',
  },
  [
    thing('bottle', [130, -290], 'bubble-tea', 180),
    thing('cake', [-90, -290], 'shortcake', 170),
    group(
      'face',
      [0, 80],
      [
        thing('head', [0, 0], { draw: 'circle', fill: YELLOW }, 440),
        ...[-85, 85].map((x, i) => thing(`eye${i}`, [x, 0], { draw: 'circle', fill: INK }, [40, 56])),
        thing(
          'mouth',
          [0, -75],
          {
            draw: 'line',
            round: true,
            line: 14,
            points: [
              [-80, -26],
              [-50, 30],
              [50, 30],
              [80, -26],
            ],
          },
          [190, 90],
        ),
      ],
      { size: [440, 440] },
    ),
  ],
);
