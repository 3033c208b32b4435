import { openPage } from './engine/page.ts';
import { scenes } from './engine/scenes.ts';
import { openChannel } from './script/startup/channels.ts';

const page = await openPage();
const asked = new URLSearchParams(location.search);
const drawn = asked.get('draw');

if (drawn) {
  const { drawOnce } = await import('./draw.ts');
  await drawOnce(page, drawn);
} else {
  openChannel().finally(() => scenes.load('cogito_splash'));
  page.start();
}
