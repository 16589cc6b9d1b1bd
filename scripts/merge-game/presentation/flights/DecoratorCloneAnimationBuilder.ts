import { cloneNode, reportRejection } from '@quorvane/stage';
import type { EntityRecord, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder, SpineAnimation } from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from '../items/effects';
import { itemNode, markOf } from '../toolkit/itemViews';

export interface DecoratorCloneOptions {
  animationName: string;
  decoratorName: string;
  /** Starts the effect at once, instead of together with its stage of animations. */
  instantRun?: boolean;
  zIndex?: number;
}

type EntityData = Partial<EntityRecord>;

/**
 * Copies one of an item's decorators, which has an effect, and plays the effect above all other items. If the
 * state lists several items, only the first plays it.
 */
export class DecoratorCloneAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: DecoratorCloneOptions) {
    super();
  }

  override build(state: State<EntityData | readonly EntityData[]> | null): AnimationData[][] {
    const [first] = [state?.data ?? []].flat();
    const play = this._prepare(first?.entity);
    if (!play) return [];
    if (!this._options.instantRun) return [[new AnimationData(null, new FunctionAnimation(play))]];
    play();
    return [];
  }

  private _prepare(item: EntityData['entity']): (() => void) | null {
    const { animationName, decoratorName, zIndex = 999 } = this._options;
    const node = itemNode(item);
    const original = markOf(item, decoratorName, SpineEntityViewComponent);
    if (!node?.parent || !original?.getSpine()) return null;
    const copy = cloneNode(original.node);
    const view = copy.getComponent(SpineEntityViewComponent);
    copy.scale = original.node.scale * node.scale;
    node.parent.addChild(copy, zIndex);
    copy.position = node.position;
    const play = async (): Promise<void> => {
      view?.show();
      await new SpineAnimation(view?.getSpine() ?? null, { animationName }).run();
      copy.destroy();
    };
    return () => reportRejection(play());
  }
}
