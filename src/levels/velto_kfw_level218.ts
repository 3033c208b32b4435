import { call, moveTo, repeatForever } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { counterLevel } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { floor } from './forms/places.ts';
import { group, tap, thing } from './forms/scene.ts';

export class velto_kfw_level218 extends ConfirmLevel {
  btnNode = node('snail');
  answer = 1;

  override onLoad(): void {
    const turn = call((snail) => {
      snail.scaleX *= -1;
    });
    this.btnNode.run(repeatForever(moveTo(8, -120, -20), turn, moveTo(16, 120, -20), turn, moveTo(8, -28, -20)));
  }
}

const people = (x: number, looks: string[]): NodeData[] =>
  looks.map((look, i) => thing(`person${x}${i}`, [x + i * 62, 195], look, 210));

export default counterLevel(
  velto_kfw_level218,
  {
    ask: '从前面数，蜗牛排第 4；从后面数，\n还是第 4。一共有几只蜗牛？',
    hint: '别急着算队伍有多长。',
    answer: '排队的有 7 位，其中 6 位是人，蜗牛只有 1 只。加到 1，按“确定”。',
    praise: '蜗牛：排到我，超市都关门了。',
  },
  [
    floor(94),
    ...people(-332, ['man-standing', 'woman-standing', 'person-standing']),
    ...people(208, ['woman-standing', 'man-standing', 'person-standing']),
    group('road', [0, 166], [thing('snail', [-28, -20], 'snail', 110, { click: tap('playWrongAction') })]),
  ],
);
