import { bundles, type Node, SkeletonData, SpriteFrame } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import {
  EntityRenderDecorator,
  SpriteEntityViewComponent,
  type SpritePathResolver,
} from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from './SpineEntityViewComponent';

export interface CompositeRenderOptions {
  bundle: string;
  spritePathResolver?: SpritePathResolver | null;
  spinePathResolver?: SpritePathResolver | null;
}

/** Gives an item its look: a skeleton where it has one, else a picture. Nothing is loaded here. */
export class CompositeRenderDecorator extends EntityRenderDecorator {
  constructor(private readonly _options: CompositeRenderOptions) {
    super();
  }

  override decorate(_name: string, entity: Entity, entityNode: Node): void {
    const { bundle: name, spritePathResolver, spinePathResolver } = this._options;
    const bundle = bundles.get(name);
    if (!bundle) {
      console.warn(`Bundle not found: ${name}`);
      return;
    }
    const spinePath = spinePathResolver?.getSpritePath(entity) ?? entity.type;
    const skeleton = entityNode.getComponent(SpineEntityViewComponent);
    const skeletonData = skeleton?.getSpine() && bundle.get(spinePath, SkeletonData);
    if (skeletonData) {
      skeleton?.setSkeletonData(skeletonData);
      return;
    }
    const spritePath = spritePathResolver?.getSpritePath(entity) ?? entity.type;
    const sprite = entityNode.getComponent(SpriteEntityViewComponent);
    const frame = bundle.get(spritePath, SpriteFrame);
    if (sprite && frame) sprite.setSpriteFrame(frame);
    else console.warn(`view not found: ${spritePath}, ${spinePath}`);
  }
}
