import type { ComponentClass } from '../../../../engine/component.ts';
import { type ClickData, type NodeData, press, use } from '../../../../engine/scene-data.ts';
import { Confetti } from '../../../../script/ui/Confetti.ts';
import type { GainPanel, KeptGainPanel } from '../../../../script/ui/panel/GainPanel.ts';
import * as kit from '../../../kit.ts';

interface Words {
  heading: string;
  line: string;
}

/** Something gained, in the light. */
export const gain = (
  name: string,
  type: ComponentClass<GainPanel>,
  { heading, line }: Words,
  close: ClickData,
  more: NodeData[] = [],
): NodeData =>
  kit.panel(name, type, [
    kit.rays('guang2', [0, 70], 980, 'rgba(255, 224, 130, 0.45)'),
    kit.sheet('sheet', [600, 750], [], { at: [0, -15] }),
    kit.ribbon('heading', [0, 352], heading, 440),
    kit.picture('guang1', [0, 100], { draw: 'circle', fill: '#ffe9ae', stroke: null }, 330),
    kit.picture('picture', [0, 100], 'school', 240),
    kit.words('subLabel', [0, -70], '', 38),
    kit.words('titleLabel', [0, -134], '', 60, { ink: kit.ORANGE }),
    kit.words('line', [0, -204], line, 34),
    ...more,
    kit.closeButton('btnClose', [282, 342], close),
    { name: 'confetti', at: [0, 200], parts: [use(Confetti)] },
  ]);

/** With a button that leads home, where what was gained waits. */
export const keptGain = (name: string, type: ComponentClass<KeptGainPanel>, words: Words): NodeData =>
  gain(name, type, words, press(type, 'btnClick_close'), [
    kit.button('btnHome', [0, -288], '回首页', press(type, 'btnClick_home'), {
      icon: 'house',
      fill: kit.GREEN,
      size: [300, 100],
      letters: 42,
    }),
    kit.button('btnOK', [0, -288], '确 定', press(type, 'btnClick_close'), {
      fill: kit.GREEN,
      size: [300, 100],
      letters: 44,
    }),
  ]);
