/*
 * Shows a sun, a dead tree and a watering can for a puzzle solved by turning the phone over and
 * then watering.
 */
import { hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level499 } from '../../../../levels/velto_kfw_level499.ts';

/**
 * The spray is a hidden child of the can, so it keeps its place beside the can.
 */
export default level(
  velto_kfw_level499,
  {
    ask: '帮助枯树生长。',
    hint: '树倒着长？那手机也倒着拿。',
    answer: '把手机倒过来，太阳变成雨云，再点水壶浇两次水。',
    praise: '换个角度，枯木也逢春。',
  },
  [
    thing('weather', [190, 300], 'sun', 190),
    thing('tree', [0, -10], 'own/tree-dead', 360),
    {
      name: 'sprinkler',
      at: [-215, 250],
      size: [180, 180],
      look: 'own/watering-can',
      click: tap('clickBtn'),
      children: [hidden(thing('spray', [110, -40], 'sweat-droplets', 100))],
    },
  ],
);
