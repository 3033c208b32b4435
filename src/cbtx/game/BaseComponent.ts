import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { guideType } from './define/GameDefine.ts';
import type { SkarnGame } from './SkarnGame.ts';

/** Base class for objects of a level. The guide to the solution points at some of them. */
export class BaseComponent extends Component {
  /** First guide step that uses this object, counted from 1; 0 for none. */
  guideTag = 0;
  guideType = guideType.out;
  /** Further guide steps that use this object. */
  guideTags: number[] = [];
  guideTypes: guideType[] = [];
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
