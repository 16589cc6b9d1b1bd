import { type Node, scaleTo, set } from '@quorvane/stage';
import type { Entity, ResourceAdapter, State, World } from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  type AnimationData,
  ChainAnimation,
  EntityViewComponent,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
  SpineAnimation,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import type { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';
import { AudioEffectsHelper } from '#scripts/merge-game/presentation/toolkit/sounds';
import { LevelComponent } from '../buildings';
import { multiplierOf } from '../dice/BoardGameDiceMultiplierComponent';
import type { DiceRoll } from '../dice/BoardGameDiceRollSystem';
import { areMultipliersUnlocked, type MultiplierOptions } from '../dice/multiplierHandlers';
import { entitiesWith } from '../graph/EntityRepositoryComponent';
import { VertexLinkComponent } from '../graph/links';
import { BoardGamePlayerComponent } from '../movement/BoardGameMovePlayerSystem';
import { BoardGameSkipPlayerAnimationComponent } from '../movement/skipAnimation';
import { type SkinChange, skinOf } from '../skins/SkinsSystem';
import { face, type PlayerResolvers, spineOf } from './PlayerLook';
import {
  type BoardGameMultiplierViewComponent,
  BoardGameMultiplierViewComponentState,
} from './views/BoardGameMultiplierViewComponent';
import type { BoardGameSkipPlayerAnimationViewComponent } from './views/BoardGameSkipPlayerAnimationViewComponent';
import { LevelViewComponent } from './views/levelViews';

/** A single animation that belongs to no entity. */
const once = (act: () => unknown): AnimationData[][] => [[{ animation: new FunctionAnimation(act) }]];

const vertexOf = (entity: Entity) => entity.getEnabledComponentByClass(VertexLinkComponent)?.vertex ?? null;

interface PlayersOptions extends PlayerResolvers {
  world: World;
}

/** Puts the player's piece where the saved board has it. */
export class UpdatePlayersPositionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: Pick<PlayersOptions, 'world' | 'playerCellPositionResolver'>) {
    super();
  }

  override build(): AnimationData[][] {
    const { world, playerCellPositionResolver } = this._options;
    return entitiesWith(world, BoardGamePlayerComponent).flatMap((target) => {
      const [node, vertex] = [viewNodeOf(target), vertexOf(target)];
      if (!node?.isValid || !vertex) return [];
      const place = set<Node>({ position: playerCellPositionResolver.getPosition(vertex) });
      return [[{ target, animation: new ActionAnimation(place, node) }]];
    });
  }
}

/** Shows the buildings at their current level. */
export class UpdateEntitiesLevelAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: { world: World; decorators: readonly string[] }) {
    super();
  }

  override build(): AnimationData[][] {
    const { world, decorators } = this._options;
    return entitiesWith(world, LevelComponent).flatMap((building) =>
      levelViewsOf(building, decorators).flatMap((view) =>
        once(() => view.setLevel(building.getComponent(LevelComponent.KEY)?.level ?? 0)),
      ),
    );
  }
}

export function levelViewsOf(building: Entity, decorators: readonly string[]): LevelViewComponent[] {
  const view = viewNodeOf(building)?.getComponent(EntityViewComponent);
  return decorators.flatMap((key) => view?.getDecorator(key)?.getComponent(LevelViewComponent) ?? []);
}

type SkinOptions = Omit<PlayersOptions, 'playerCellPositionResolver'>;

/** Shows the player's piece in its skin, with the looped animations of that skin. */
export class UpdatePlayersSkinAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: SkinOptions) {
    super();
  }

  override build(): AnimationData[][] {
    const { world, playerSkinResolver } = this._options;
    return entitiesWith(world, BoardGamePlayerComponent).flatMap((target) => {
      const spine = spineOf(viewNodeOf(target));
      if (!spine) return [];
      const { loopedAnimations = [] } = playerSkinResolver.getSkinConfig(skinOf(target)) ?? {};
      // The first track is for animations that play once.
      const loops = loopedAnimations.map(
        (animationName, index) => new SpineAnimation(spine, { animationName, loop: true, track: index + 1 }),
      );
      const animation = new GroupAnimation([face(target, vertexOf(target), this._options), ...loops]);
      return [[{ target, animation }]];
    });
  }
}

/** Seconds. */
const CHANGE_DURATION = 0.25;

/** Makes the player's piece leap out of its old skin and into the new one. */
export class ChangePlayersSkinAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: SkinOptions) {
    super();
  }

  override build(state: State<SkinChange[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ entity: target, from, to }) => {
      const node = viewNodeOf(target);
      const spine = spineOf(node);
      if (!node?.isValid || !spine) return [];
      const vertex = vertexOf(target);
      const [x, y] = this._options.playerDirectionResolver.getDirection(vertex).scale;
      const leap = (scaleX: number, scaleY: number) =>
        new GroupAnimation([
          new SpineAnimation(spine, { animationName: 'jump' }),
          new ActionAnimation(scaleTo(CHANGE_DURATION, scaleX, scaleY), node),
        ]);
      const wear = (skin: string) => face(target, vertex, this._options, skin);
      // `wear` also brings the piece back to its full size.
      const shrunk = new FunctionAnimation(() => node.setScale(0));
      return [
        [{ target, animation: new ChainAnimation([wear(from), leap(0, 0), wear(to), shrunk, leap(x, y)]) }],
      ];
    });
  }
}

/** In the scene, the two dice lie among three empty nodes. A rolling die moves to the top of the five. */
const SIBLING_INDEX = { rolling: 4, lying: 2 };

export class BoardGameDiceRollAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: { views: readonly SpineEntityViewComponent[] }) {
    super();
  }

  override build(state: State<DiceRoll> | null): AnimationData[][] {
    if (!state) return [];
    const { moves, multiplier } = state.data;
    const rolls = this._options.views.slice(0, moves.length).flatMap((view, index) => {
      const parent = view.isValid ? view.node.parent : null;
      if (!parent) return [];
      parent.siblingIndex = SIBLING_INDEX.rolling;
      const { type, value } = moves[index];
      const roll = new SpineAnimation(view.getSpine(), {
        // Such as "l_3": the left die shows three. Each view can play any of the three dice.
        animationName: `${type[0]}_${value}`,
        skin: multiplier === 1 ? 'standart' : 'gold',
      });
      const lie = (): void => {
        if (parent.isValid) parent.siblingIndex = SIBLING_INDEX.lying;
      };
      return [
        new ChainAnimation([new FunctionAnimation(() => view.show()), roll, new FunctionAnimation(lie)]),
      ];
    });
    return [[{ animation: new GroupAnimation([...rolls, AudioEffectsHelper.create('dices')]) }]];
  }
}

interface SkipOptions {
  world: World;
  skipPlayerAnimationView: BoardGameSkipPlayerAnimationViewComponent | null;
}

export class BoardGameSkipPlayerAnimationAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: SkipOptions) {
    super();
  }

  override build(): AnimationData[][] {
    const { world, skipPlayerAnimationView } = this._options;
    return once(() => skipPlayerAnimationView?.updateState({ isSkipEnabled: isSkipEnabled(world) }));
  }
}

export const isSkipEnabled = (world: World): boolean =>
  world.getComponent(BoardGameSkipPlayerAnimationComponent.KEY)?.isSkipEnabled ?? false;

interface MultiplierViewOptions extends MultiplierOptions {
  world: World;
  resourceAdapter: Pick<ResourceAdapter, 'get'>;
  multiplierView: BoardGameMultiplierViewComponent | null;
}

export class BoardGameMultiplierChangeAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: MultiplierViewOptions) {
    super();
  }

  override build(): AnimationData[][] {
    return once(() => {
      const multiplier = multiplierOf(this._options.world);
      this._options.multiplierView?.updateState({ multiplier, state: this._getState(multiplier) });
    });
  }

  private _getState(multiplier: number) {
    const { Disabled, Enabled, Active } = BoardGameMultiplierViewComponentState;
    const { resourceAdapter, movesResource, availableMultipliers } = this._options;
    if (multiplier > 1) return Active;
    const second = availableMultipliers[1] ?? Number.POSITIVE_INFINITY;
    const canChoose = areMultipliersUnlocked(this._options) && resourceAdapter.get(movesResource) >= second;
    return canChoose ? Enabled : Disabled;
  }
}
