// First, since a host may speak before anything else is there.
import './script/sdk/h5_ks/player.ts';
import { openPage } from './engine/page.ts';

// The graphics card gets ready while the game itself is still on its way.
const page = await openPage();
import('./begin.ts').then(
  ({ begin }) => begin(page),
  () => document.querySelector('[type=module]')?.dispatchEvent(new Event('error')),
);
