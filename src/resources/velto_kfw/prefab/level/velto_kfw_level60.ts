/*
 * Sets a car, a ramp and a stone on a road, where tossing the phone up makes the car fly over. The
 * nodes flyPos and middlePos draw nothing and just mark positions.
 */
import { thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { carLevel, stone } from '../../../../levels/sets/car.ts';
import { velto_kfw_level60 } from '../../../../levels/velto_kfw_level60.ts';

/**
 * Positions run left to right: start -215, ramp 6, stone 95, stop 300. Moving the stone or ramp
 * also calls for moving the dotted arc, which is drawn separately.
 */
export default carLevel(
  velto_kfw_level60,
  {
    ask: '前面有个跳台，\n怎样让车飞过石头？',
    hint: '车自己飞不起来，你帮帮它。',
    answer: '车头碰到跳台时，把手机轻轻往上一抛，记得接住。',
    praise: '车没事。手机呢？手机没事吧？',
  },
  [
    { name: 'flyPos', at: [-145, -192] },
    { name: 'middlePos', at: [100, 420] },
    thing(
      'ramp',
      [6, -264],
      {
        draw: 'polygon',
        points: [
          [-34, -24],
          [34, -24],
          [34, 24],
        ],
        fill: YELLOW,
      },
      [80, 60],
    ),
    thing(
      'way',
      [30, 40],
      {
        draw: 'line',
        points: [
          [-170, -110],
          [-90, 60],
          [30, 110],
          [130, 60],
          [190, -60],
        ],
        round: true,
        line: 7,
        dash: [6, 20],
      },
      [420, 300],
    ),
  ],
  { start: -215, back: 10, stop: 300, stone: stone([95, -246], { size: [124, 124] }) },
);
