import { level } from '../../../../../cbtx/game/define/level.ts';
import exchange from '../../../boards/exchange.ts';

/** With gas it is the other way round. */
export default level(exchange, {
  jars: { top: 'fire', deep: 'poison' },
  rooms: { west: 'bat, torch', east: 'girl, torch' },
  guide: ['west', 'b'],
});
