import { Component } from '../engine/component.ts';
import { scenes } from '../engine/scenes.ts';
import { fw } from '../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { state } from './common/state.ts';
import { comeBack, Route, tellLoss } from './routes.ts';

/** Seconds until a scene that did not come is asked for again. */
const AGAIN = 3;

/** Every way between the scenes leads through here: whoever leaves one writes down where to. */
export class cogito_splash extends Component {
  override onLoad(): void {
    console.log('## 总入口');
  }

  override start(): void {
    comeBack();
    const scene = nextScene();
    if (scene) scenes.preload(scene);
    this.after(0.2, () => this.changeScene());
  }

  changeScene(): void {
    const scene = nextScene();
    if (state.previousSceneIndex === Route.START) console.log('## 直接进入');
    if (!scene) return;
    scenes.load(scene, (error) => {
      if (!error) return;
      tellLoss();
      this.after(AGAIN, () => this.changeScene());
    });
  }
}

function nextScene(): string | undefined {
  if (allCollected()) state.previousSceneIndex = Route.CHOSEN_LEVEL;
  const levels = fw.isRedbagPlayer ? 'cogito_start' : 'cogito_level';
  return ['cogito_start', 'cogito_game', levels, levels, 'cogito_game', 'cogito_start'][state.previousSceneIndex];
}

/** The sea game has given all that a level of the main game had sent the player for. */
function allCollected(): boolean {
  const trip = globalThis.cp?.collectMode;
  return !!trip?.level && trip.item1 && trip.item2 && trip.item3;
}
