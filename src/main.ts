// First, since a host may speak before anything else is there.
import './script/sdk/h5_ks/player.ts';
import { later } from './engine/clock.ts';
import { openPage } from './engine/page.ts';
import { scenes } from './engine/scenes.ts';
import { openChannel } from './script/startup/channels.ts';

const page = await openPage();
const waiting = document.getElementById('waiting');

const begin = (): void =>
  scenes.load('cogito_splash', (error) => {
    if (error) later(3000, begin);
    else waiting?.remove();
  });

const drawn = new URLSearchParams(location.search).get('draw');
if (drawn !== null) {
  waiting?.remove();
  const { offerDrawing } = await import('./draw.ts');
  await offerDrawing(page, drawn);
} else {
  openChannel().then(begin, (error) => {
    if (waiting) waiting.textContent = error.message;
  });
  page.start();
}
