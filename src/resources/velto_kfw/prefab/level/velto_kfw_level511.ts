/*
 * Sets a rabbit on the grass and a carrot hanging out of reach, with a jump button as the decoy;
 * the solution drags the carrot down.
 */
import { GREEN, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level511 } from '../../../../levels/velto_kfw_level511.ts';

/**
 * The rope's lower end at y 270 falls inside the carrot's box, which reaches up to 305, so the two
 * look joined.
 */
export default level(
  velto_kfw_level511,
  {
    ask: '兔子要吃胡萝卜。',
    hint: '谁说一定要兔子动？',
    answer: '兔子跳不到，就把胡萝卜拖下来喂它。',
    praise: '山不过来，胡萝卜过来。',
  },
  [
    thing('grass', [0, -350], { draw: 'waves', fill: GREEN, height: 12 }, [1400, 200]),
    thing('rope', [200, 345], { draw: 'path', view: [20, 150], d: 'M10 145V5', fill: null, line: 5 }, [20, 150]),
    thing('target1', [-200, -190], 'rabbit', 200),
    thing('piece', [200, 230], 'carrot', 150),
    key('jumpBtn', [180, -370], '跳！', tap('jumpBtn'), [220, 100], YELLOW),
  ],
);
