import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { guideType } from './define/GameDefine.ts';
import type { SkarnGame } from './SkarnGame.ts';

/** Base class for objects in a level that can be part of the solution (the guide). */
export class BaseComponent extends Component {
  /** Number of the first guide step with this object; 0 if there is none. */
  guideTag = 0;
  guideType = guideType.out;
  /** Numbers of the object's guide steps after `guideTag`, and the player's actions in them. */
  guideTags: number[] = [];
  guideTypes: guideType[] = [];
  /** Number of the object's latest guide step so far. */
  curGuideTag = 0;
  curGuideType = guideType.out;
  isFinishGuide = false;
  game: SkarnGame | null = null;
  onGuideStepFinish: (step: number) => void = () => {};
  onGuideEnd: () => void = () => {};
  private customGuideNode: Node | null = null;

  /** Node that the guide's hand points at. */
  get guideNode(): Node {
    return this.customGuideNode ?? this.node;
  }
  set guideNode(node: Node) {
    this.customGuideNode = node;
  }

  init(game: SkarnGame): void {
    this.game = game;
  }
}
