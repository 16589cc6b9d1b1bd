import type { Getter } from '@quorvane/corebits';
import { globalEvents, type Node, Skeleton, tween, type Vec2, vec2 } from '@quorvane/stage';
import {
  ComponentKeys,
  type DestroyRecord,
  type Entity,
  type GridComponent,
  type State,
  type World,
} from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { HudEvents } from '#scripts/common/HudEvents';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type {
  PrefabAnimationContext,
  PrefabConfigurator,
} from '#scripts/merge-game/presentation/flights/prefabs';
import { itemNode } from '#scripts/merge-game/presentation/toolkit/itemViews';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';
import type { CharacterBubbleAnimatedCharacterLayoutComponent } from '#scripts/meta/windows/common/CharacterBubbleAnimatedCharacterLayoutComponent';
import { DataComponent } from '../engine/balloonComponents';
import { bodyOf, COLOURS, partOf, STAR } from './balloonParts';

/** Makes the character say that there are no darts left. */
export class NoResourceBubbleAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _character: Getter<CharacterBubbleAnimatedCharacterLayoutComponent | null>) {
    super();
  }

  override build(): AnimationData[][] {
    void this._character.get()?.showBubble();
    globalEvents.emit(HudEvents.WIGGLE_COUNTER, resourcesEnum.preciseThrowDarts);
    return [];
  }
}

/** Makes the balloon burst in its own colour. */
export class BalloonPopPrefabAnimationConfigurator implements PrefabConfigurator {
  configure(popNode: Node, { entity }: Pick<PrefabAnimationContext, 'entity'>): void {
    const holders = entity.getComponent(DataComponent.KEY)?.data.holders ?? [];
    const colour = COLOURS.find((each) => holders.includes(each));
    const burst = popNode.getComponent(TargetComponent)?.getHolder('popAnim')?.getComponent(Skeleton);
    popNode.group = itemNode(entity)?.group ?? null;
    // Hides all of the balloon but the cloud behind it, which stays until the shreds have flown.
    for (const part of [bodyOf(entity), partOf(entity, STAR)]) if (part) part.active = false;
    if (colour && burst) burst.setSkin(colour);
    else popNode.destroy();
  }
}

const TILES = ComponentKeys.tiles;
/** On the board, the usual `zIndex` is an entity's layer, which is less than this. */
const ABOVE_TOYS = 10;

/** Makes the other balloons jump away from one that bursts, and come back. */
export class BalloonsShakeAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _type: string,
    private readonly _world: World,
  ) {
    super();
  }

  override build(state: State<readonly DestroyRecord[]> | null): AnimationData[][] {
    const popped = (state?.data ?? []).filter(({ entity }) => entity.type === this._type);
    return popped.flatMap(({ entity }) => this._shakeAround(entity));
  }

  private _shakeAround(popped: Entity): AnimationData[][] {
    const centre = itemNode(popped)?.toWorld(vec2());
    const grid = this._world.getComponent<GridComponent>(TILES)?.grid;
    if (!centre || !grid) return [];
    const others = grid.cells.flat().flatMap((cell) => {
      const balloon = cell.getEntity();
      const body = balloon && balloon !== popped ? bodyOf(balloon) : null;
      if (!balloon || !body) return [];
      const place = body.toWorld(vec2());
      const toBurst = vec2(centre.x - place.x, centre.y - place.y);
      return [{ balloon, body, toBurst, distance: Math.hypot(toBurst.x, toBurst.y) }];
    });
    // Nearer balloons are drawn above the others.
    others.sort((a, b) => b.distance - a.distance);
    return others.map(({ balloon, body, toBurst, distance }, index) => {
      const node = itemNode(balloon);
      if (node) node.zIndex = ABOVE_TOYS + index;
      const pull = pullAlong(toBurst, distance);
      // Seconds. Farther balloons mostly jump later.
      const wait = 0.00025 * distance + 0.1 * Math.random() - 0.05;
      const star = partOf(balloon, STAR);
      const start = (): void => {
        for (const part of [body, star]) if (part?.isValid) shake(part, pull, wait);
      };
      return [new AnimationData(popped, new FunctionAnimation(start))];
    });
  }
}

/** Returns a vector towards the burst, of random length and turned a little aside. */
function pullAlong(direction: Vec2, distance: number): Vec2 {
  const strength = (10 + 20 * Math.random()) / (distance || 1);
  const turn = ((50 * Math.random() - 25) * Math.PI) / 180;
  const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
  return vec2(
    (direction.x * cos - direction.y * sin) * strength,
    (direction.x * sin + direction.y * cos) * strength,
  );
}

/** Makes the node jump away from the burst and back, and then a little once more. */
function shake(node: Node, { x, y }: Vec2, wait: number): void {
  tween(node)
    .delay(Math.max(0, wait))
    .to(0.1, { x: -x, y: -y })
    .to(0.1, { x: 0, y: 0 })
    .to(0.06, { x: -0.2 * x, y: -0.2 * y })
    .to(0.06, { x: 0, y: 0 })
    .start();
}
