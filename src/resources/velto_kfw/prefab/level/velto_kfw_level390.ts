/*
 * Builds a live stream that is waiting for sunset; the answer drags the sun behind the mountains
 * to start the show.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level390 } from '../../../../levels/velto_kfw_level390.ts';

/**
 * List order is drawing order here. The stage and the screen share the centre [0, 60], and the
 * screen comes later, so its notice covers the singer at first. The sun comes before both
 * mountains, so they hide it when it is dragged onto them; listed after them it would stay in
 * front. The left hand uses the rightwards look and the right hand the leftwards one, so both
 * point at the centre.
 */
export default level(
  velto_kfw_level390,
  {
    ask: '继续看直播！',
    hint: '主播说了，太阳下山再唱。',
    answer: '把屏幕里的太阳拖到山后面，天一黑就开播。',
    praise: '主播：感谢榜一大哥送来的日落！',
  },
  [
    thing('frame', [0, 60], { draw: 'box', fill: '#4b4f75', radius: 40 }, [640, 520]),
    thing(
      'stage',
      [0, 60],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: ['#3a2f6b', '#8a4f9e'], radius: 12 }, size: [580, 440] },
          { look: 'woman-singer', size: [290, 290], at: [0, -40] },
          { look: 'musical-notes', size: [90, 90], at: [-190, 110] },
          { look: 'sparkling-heart', size: [80, 80], at: [190, 100] },
          { look: 'sparkling-heart', size: [54, 54], at: [220, 0] },
        ],
      },
      [590, 450],
    ),
    thing(
      'screen',
      [0, 60],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: ['#bfe9fb', '#fff3d6'], radius: 12 }, size: [580, 440] },
          { look: { draw: 'text', lines: ['日落以后', '准时开播'], size: 46 }, size: [300, 130], at: [-110, 130] },
        ],
      },
      [580, 440],
    ),
    thing('sun', [190, 200], 'sun', 120),
    thing('mountain1', [-160, -60], 'mountain', [230, 190]),
    thing('mountain2', [130, -70], 'mountain', [210, 170]),
    thing('leftHand', [-230, -320], 'rightwards-hand', 170),
    thing('rightHand', [230, -320], 'leftwards-hand', 170),
    thing('play', [0, -320], 'play-button', 130, { click: tap('onBtn', 2) }),
  ],
);
