import type { Getter } from '@quorvane/corebits';
import { type Node, vec2 } from '@quorvane/stage';
import type { PlaceRecord, State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { itemNode, itemView } from '../toolkit/itemViews';
import type { PrefabAnimationBuilderHandler } from './PrefabAnimationBuilderHandler';

type Place = Partial<PlaceRecord>;

/** Plays a prefab over the cells of a state. */
export class PrefabAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _handler: PrefabAnimationBuilderHandler,
    private readonly _gridNodeGetter: Getter<Node | null> | null = null,
  ) {
    super({});
  }

  override build(state: State<Place | readonly Place[]> | null): AnimationData[][] {
    return [[state?.data ?? []].flat().flatMap((place) => this._playAt(place))];
  }

  private _playAt({ entity, cell, grid }: Place): AnimationData[] {
    const cellNode = itemNode(cell);
    const parentNode = itemNode(grid) ?? this._gridNodeGetter?.get() ?? cellNode?.parent;
    if (!entity || !cellNode || !parentNode) return [];
    const position = cellNode.toWorld(vec2(0, 0));
    return this._handler.handle({ entity, entityView: itemView(entity), parentNode, position });
  }
}
