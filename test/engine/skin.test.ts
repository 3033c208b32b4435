import '../../src/engine/environment.ts';

import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { Node } from '../../src/engine/node.ts';

test('a node without a picture can change its size while it is drawn', () => {
  const stage = new Container({ isRenderGroup: true });
  const holder = new Node('holder');
  stage.addChild(holder.skin);
  // As a drawn frame leaves it.
  holder.skin.didViewUpdate = false;
  holder.width = 50;
  expect(stage.renderGroup.childrenRenderablesToUpdate.index).toBe(0);
});
