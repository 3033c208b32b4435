import { nodes } from '../engine/bindings.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { onLoose } from './forms/drag.ts';
import { ConfirmNumber, counterKeys } from './forms/numbers.ts';
import { draggable, level, thing } from './forms/scene.ts';

/** Not all the money lies open: one note is below the OK button. */
export class velto_kfw_level165 extends ConfirmNumber {
  answer = 25;
  notes = nodes('money');

  /** Whoever looks under the notes may come to look under the rest. */
  override onLoad(): void {
    for (const note of this.notes) {
      onLoose(note, () => {
        if (this.free) this.crossOut(this.wrongNode, { on: note });
      });
    }
  }
}

const note = (i: number, at: Spot, yuan: number, fill: string): NodeData =>
  thing(
    `money${i}`,
    at,
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', radius: 8, fill, line: 4 }, size: [180, 84] },
        { look: { draw: 'text', lines: [`￥${yuan}`], size: 46 }, size: [180, 84] },
      ],
    },
    [180, 84],
  );
type Spot = readonly [number, number];

const keys = counterKeys(velto_kfw_level165).map((one) => (one.name === 'okBtn' ? { ...one, ...draggable } : one));

export default level(
  velto_kfw_level165,
  {
    ask: '小偷被抓了，他一共藏了多少钱？',
    hint: '有一张，藏在你手指底下。',
    answer: '看得见的有 23 元，“确定”底下还压着 2 元。加到 25，按“确定”。',
    praise: '藏到按钮底下都能翻出来，警徽给你戴。',
  },
  [
    thing('thief', [0, 150], 'ninja', 250, { ...draggable, z: 0 }),
    note(1, [-250, 300], 5, '#c9b3e6'),
    note(2, [250, 300], 2, '#b9dfa6'),
    note(3, [-260, 130], 1, '#ffe29a'),
    note(4, [260, 130], 10, '#a9d6f5'),
    note(5, [0, 14], 5, '#c9b3e6'),
    note(6, [120, -385], 2, '#b9dfa6'),
    ...keys,
  ],
  { tick: [110, -210] },
);
