/*
 * Shows four portrait cards, the first a bald man under a wig that can be pulled off.
 */
import { use } from '../../../../engine/scene-data.ts';
import { cards, group, optionLevel, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level189 } from '../../../../levels/velto_kfw_level189.ts';
import { velto_kfw_TouchDragger } from '../../../../script/velto_kfw_TouchDragger.ts';

/**
 * The wig is a separate group listed after the cards, so it covers the first face. Its touch box
 * is 90 high, which leaves the lower part of the card free for the tap that answers.
 */
export default optionLevel(
  velto_kfw_level189,
  {
    ask: '哪张图是男扮女装？',
    hint: '头发是真的吗？',
    answer: '把第一位的假发拖下来，露出光头，再点他。',
    praise: '假发可以摘，尊严不可以。',
  },
  [
    ...cards(
      2,
      [
        ['img1', 'man-bald', 1],
        ['img2', 'woman', 2],
        ['img3', 'woman-curly-hair', 3],
        ['img4', 'woman-red-hair', 4],
      ],
      { pic: 170 },
    ),
    // A finger takes the wig by its crown; the face below belongs to the card.
    group('img1-1', [-185, 165], [thing('hair', [0, -45], 'own/wig-long', 170)], {
      size: [170, 90],
      parts: [use(velto_kfw_TouchDragger)],
    }),
  ],
);
