import { moveTo, place, repeatForever, scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { isOn } from '../engine/seen.ts';
import { onScreen } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { level, tap, thing } from './forms/scene.ts';

/** It flies round and round; a finger is quicker than the net, and no flower holds it. */
export class velto_kfw_level322 extends AutoLevel {
  circleNode = node('item1');
  rectangleNode = node('item2');
  protected override readonly needsFlag = false;
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.circleNode);
    const { width } = this.rectangleNode;
    const half = screen.stage / 2;
    this.rectangleNode.run(
      repeatForever(moveTo(2, -half - width, 500), place(half + width, -100), moveTo(1, 121, 118)),
    );
    this.rectangleNode.run(repeatForever(scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
  }

  setUpTouch(net: Node): void {
    const caught = () => isOn(this.rectangleNode, net);
    carry(this, net, {
      step: onScreen,
      moved: caught,
      lifted: (tap) => {
        if (caught()) this.onBtn({ target: this.rectangleNode }, this.rightId);
        else if (!tap) this.onBtn({ target: net }, 1);
      },
    });
  }

  protected override right(target: Node = this.rectangleNode): void {
    this.rectangleNode.stopAllActions();
    this.playRightAction(target);
  }
}

const NET: Shape = {
  draw: 'layers',
  layers: [
    {
      look: {
        draw: 'line',
        points: [
          [90, -95],
          [10, -5],
        ],
        line: 12,
        stroke: '#a9745b',
      },
      size: [230, 230],
    },
    { look: { draw: 'circle', fill: 'rgba(155, 220, 255, 0.5)' }, size: [130, 130], at: [-35, 40] },
    {
      look: {
        draw: 'line',
        points: [
          [-40, 30],
          [40, -30],
        ],
        line: 2,
      },
      size: [120, 120],
      at: [-35, 40],
    },
    {
      look: {
        draw: 'line',
        points: [
          [-40, -30],
          [40, 30],
        ],
        line: 2,
      },
      size: [120, 120],
      at: [-35, 40],
    },
  ],
};

export default level(
  velto_kfw_level322,
  {
    ask: '抓住蝴蝶！',
    hint: '空手也能抓。',
    answer: '别管网子，趁蝴蝶飞过来，直接点它。',
    praise: '蝴蝶：花还没闻到，先被捕了。',
  },
  [
    thing('flower1', [-230, -300], 'sunflower', 170),
    thing('flower2', [220, -310], 'tulip', 150),
    thing('item1', [-60, -180], NET, 230),
    thing('item2', [121, 118], 'butterfly', 190, { click: tap('onBtn', 2) }),
  ],
);
