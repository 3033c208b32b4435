import { openPage } from './engine/page.ts';
import { scenes } from './engine/scenes.ts';

const page = await openPage();
const asked = new URLSearchParams(location.search);
const drawn = asked.get('draw');

if (drawn) {
  const { drawOnce } = await import('./draw.ts');
  await drawOnce(page, drawn);
} else {
  scenes.load('cogito_splash');
  page.start();
}
