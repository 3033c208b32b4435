import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { guideType } from './define/GameDefine.ts';
import type { SkarnGame } from './SkarnGame.ts';

/** Part of a level that the player taps or drags in some steps of the guide (the level's solution). */
export class BaseComponent extends Component {
  /** First guide step of this part; 0: none. */
  guideTag = 0;
  guideType = guideType.out;
  /** Further guide steps, and the action for each. */
  guideTags: number[] = [];
  guideTypes: guideType[] = [];
  /** The guide step that is due next on this part. */
  curGuideTag = 0;
  curGuideType = guideType.out;
  isFinishGuide = false;
  game: SkarnGame | null = null;
  onGuideStepFinish: (step: number) => void = () => {};
  onGuideEnd: () => void = () => {};
  private customGuideNode: Node | null = null;

  /** Node at which the guide's hand points. */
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
