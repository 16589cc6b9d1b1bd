import { instantiateFrom, type Node, type Prefab, reportRejection, tween, type Vec2 } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import {
  AnimationControllerComponent,
  type EntityViewComponent,
  FunctionAnimation,
} from '@quorvane/tesselix/view';

export interface PrefabAnimationContext {
  entity: Entity;
  entityView: EntityViewComponent | null;
  /** Where the prefab hangs while it plays. */
  parentNode: Node;
  /** On the screen. */
  position: Vec2 | readonly Vec2[];
}

/** Makes a prefab say what it is about before it plays. */
export interface PrefabConfigurator {
  configure(node: Node, context: PrefabAnimationContext): void;
}

export interface PrefabAnimationOptions {
  /** A loaded one, or its address. */
  prefab: Prefab | Node | string;
  animationKey: string;
  prefabConfigurator?: PrefabConfigurator | null;
  /** Seconds that others wait, however long it plays. */
  resolveDelay?: number;
  scaleFactor?: number;
}

/** Something that shows up, plays once and is gone. */
export class PrefabAnimationCreator {
  constructor(private readonly _options: PrefabAnimationOptions) {}

  create(context: PrefabAnimationContext): FunctionAnimation {
    const { resolveDelay = 0 } = this._options;
    return new FunctionAnimation(async () => {
      for (const point of [context.position].flat()) reportRejection(this._play(context, point));
      if (resolveDelay > 0) await tween(context.parentNode).delay(resolveDelay).start().finished;
    });
  }

  private async _play(context: PrefabAnimationContext, point: Vec2): Promise<void> {
    const { prefab, animationKey, prefabConfigurator, scaleFactor = 1 } = this._options;
    const { parentNode } = context;
    const node = instantiateFrom(prefab);
    const controller = node.getComponent(AnimationControllerComponent);
    if (!controller || !parentNode.isValid) return;
    parentNode.addChild(node);
    node.position = parentNode.toLocal(point);
    node.setScale(node.scaleX * scaleFactor, node.scaleY * scaleFactor);
    prefabConfigurator?.configure(node, context);
    await controller.run(animationKey);
    node.destroy();
  }
}
