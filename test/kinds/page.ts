import { openPage } from '../../src/engine/page.ts';
import { scenes } from '../../src/engine/scenes.ts';
import scene, { Kinds } from './scene.ts';

declare global {
  interface Window {
    done: () => string[] | undefined;
  }
}

const page = await openPage();
scenes.enter(scene);
page.start();
window.done = () => scenes.current?.get(Kinds)?.done;
