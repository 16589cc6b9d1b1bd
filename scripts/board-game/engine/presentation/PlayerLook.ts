import type { Node, Skeleton, Vec2 } from '@quorvane/stage';
import { Entity } from '@quorvane/tesselix/engine';
import { type Animation, EntityViewComponent, FunctionAnimation, viewNodeOf } from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';
import type { SimpleOrientedGraphVertex } from '../graph/Graph';
import { GraphLinkComponent, VectorComponent } from '../graph/links';
import { skinOf } from '../skins/SkinsSystem';
import { BoardGamePlayerPositionComponent } from './views/BoardGamePlayerPositionComponent';
import { GraphViewComponent } from './views/GraphViewComponent';

/** Which side of the player's piece is seen, and whether it is mirrored. */
export interface Facing {
  skin: 'front' | 'back';
  scale: readonly [x: number, y: number];
}

/** Finds where the player's piece stands when it is on a vertex: in the middle of the vertex's node. */
export class BoardGamePlayerCellPositionResolver {
  getPosition(vertex: SimpleOrientedGraphVertex): Vec2 {
    const { x = 0, y = 0 } = this._getVertexNode(vertex) ?? {};
    return { x, y };
  }

  protected _getVertexNode(vertex: SimpleOrientedGraphVertex): Node | null {
    const graph = vertex.getEnabledComponentByClass(GraphLinkComponent)?.graph;
    const board = graph && viewNodeOf(graph)?.getComponent(GraphViewComponent);
    return board?.getVertexNode(vertex.id) ?? null;
  }
}

/** Beside a building, uses the spot that the cell has marked for the player's piece. */
export class DecoratorBoardGamePlayerCellPositionResolver extends BoardGamePlayerCellPositionResolver {
  private readonly _decorator: string;
  private readonly _cellLayer: number;

  constructor({ decorator = 'player-position', cellLayer = Entity.LAYER_LOWER } = {}) {
    super();
    this._decorator = decorator;
    this._cellLayer = cellLayer;
  }

  override getPosition(vertex: SimpleOrientedGraphVertex): Vec2 {
    const cell = vertex.getEntity(this._cellLayer);
    const view = cell && viewNodeOf(cell)?.getComponent(EntityViewComponent);
    const mark = view?.getDecorator(this._decorator)?.getComponent(BoardGamePlayerPositionComponent)?.target;
    const space = this._getVertexNode(vertex)?.parent;
    return mark && space ? space.toLocal(mark.toWorld({ x: 0, y: 0 })) : super.getPosition(vertex);
  }
}

export class BoardGamePlayerDirectionResolver {
  getDirection(_vertex: SimpleOrientedGraphVertex | null): Facing {
    return { skin: 'front', scale: [1, 1] };
  }
}

const FACINGS: Readonly<Record<string, Facing>> = {
  '0,1': { skin: 'back', scale: [1, 1] },
  '1,0': { skin: 'front', scale: [1, 1] },
  '0,-1': { skin: 'front', scale: [-1, 1] },
  '-1,0': { skin: 'back', scale: [-1, 1] },
};

/** Makes the player's piece face the way it will go next. */
export class VectorBoardGamePlayerDirectionResolver extends BoardGamePlayerDirectionResolver {
  override getDirection(vertex: SimpleOrientedGraphVertex | null): Facing {
    const vector = vertex?.getEnabledComponentByClass(VectorComponent)?.vector;
    return FACINGS[String(vector)] ?? super.getDirection(vertex);
  }
}

export interface SkinLook {
  /** Skins of the skeleton. */
  skins: Readonly<Record<Facing['skin'], string>>;
  loopedAnimations?: readonly string[];
}

export class BoardGamePlayerSkinResolver {
  constructor(private readonly _options: { skins: Readonly<Record<string, SkinLook>> }) {}

  getSkinConfig(name: string): SkinLook | undefined {
    return this._options.skins[name];
  }
}

export interface PlayerResolvers {
  playerCellPositionResolver: BoardGamePlayerCellPositionResolver;
  playerDirectionResolver: BoardGamePlayerDirectionResolver;
  playerSkinResolver: BoardGamePlayerSkinResolver;
}

export const spineOf = (node: Node | null | undefined): Skeleton | null =>
  node?.getComponent(SpineEntityViewComponent)?.getSpine() ?? null;

/** Makes the player's piece face the way it will leave the place, in the skin it wears. */
export function face(
  player: Entity,
  vertex: SimpleOrientedGraphVertex | null,
  resolvers: Pick<PlayerResolvers, 'playerDirectionResolver' | 'playerSkinResolver'>,
  skinName = skinOf(player),
): Animation {
  const { skin, scale } = resolvers.playerDirectionResolver.getDirection(vertex);
  const look = resolvers.playerSkinResolver.getSkinConfig(skinName);
  const node = viewNodeOf(player);
  return new FunctionAnimation(() => {
    if (look) spineOf(node)?.setSkin(look.skins[skin]);
    node?.setScale(...scale);
  });
}
