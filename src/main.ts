// First, since a host may speak before anything else is there.
import './script/sdk/h5_ks/player.ts';
import { openPage } from './engine/page/page.ts';

/** Says it where the page says that it loads. */
const fail = (detail?: string) =>
  document.querySelector('[type=module]')?.dispatchEvent(new CustomEvent('error', { detail }));

// The graphics card gets ready while the game itself is still on its way.
openPage().then(
  (page) =>
    import('./begin.ts').then(
      ({ begin }) => begin(page),
      () => fail(),
    ),
  (error) => {
    console.warn(error);
    fail('这个浏览器画不出画面（缺少 WebGL），请换一个浏览器，或点这里再试一次');
  },
);
