import { Component } from '../engine/component.ts';
import { Manager } from './manager/Manager.ts';

export class PreloadRes extends Component {
  pathList: string[] = [];

  override onLoad(): void {
    for (const path of this.pathList) Manager.Assets.loadPrefab(path, () => {});
  }
}
