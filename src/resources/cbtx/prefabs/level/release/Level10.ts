import { level } from '../../../../../cbtx/game/define/level.ts';
import exchange from '../../../boards/exchange.ts';

/** Who has no fire needn't fear gas. */
export default level(exchange, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { west: 'bat, pit', east: 'girl, pit' },
  guide: ['west', 'b'],
});
