import type { AbstractComponentClass, Component } from '@quorvane/stage';
import type { Entity, InputState, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { markOf } from '../toolkit/itemViews';
import { type TouchAnswerOptions, touchedItem } from './touchedItem';

interface TellingMark extends Component {
  updateState(item: Entity): void;
  hide(fade?: boolean): unknown;
}

/** A touched item tells how it is doing; while something is dragged over it, it is silent. */
export abstract class TouchedMarkAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _options: TouchAnswerOptions,
    private readonly _decorator: string,
    private readonly _view: AbstractComponentClass<TellingMark>,
  ) {
    super({});
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const touched = touchedItem(state, this._options);
    const mark = markOf(touched?.item, this._decorator, this._view);
    if (!touched || !mark) return [];
    const { item, type } = touched;
    // Drags come with every move of the finger.
    if (type === 'drag' && !mark.node.active) return [];
    const answer = (): void => {
      if (type === 'drag') mark.hide(true);
      else mark.updateState(item);
    };
    return [[new AnimationData(item, new FunctionAnimation(answer))]];
  }
}
