import { type Bundle, bundles, type Node, SpriteFrame } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import {
  PrefabRenderDecorator,
  type PrefabRenderDecoratorOptions,
  SpriteEntityViewComponent,
  type SpritePathResolver,
} from '@quorvane/tesselix/view';
import { AccumulatorViewComponent } from '../AccumulatorViewComponent';

export interface AccumulatorOptions extends PrefabRenderDecoratorOptions {
  bundle: string;
  spritePathResolver?: SpritePathResolver | null;
}

/** Stage 0 is the item's own picture. */
export class AccumulatorRenderDecorator extends PrefabRenderDecorator {
  private readonly _bundle: string;
  private readonly _spritePathResolver: SpritePathResolver | null;

  constructor({ bundle, spritePathResolver = null, ...options }: AccumulatorOptions) {
    super(options);
    this._bundle = bundle;
    this._spritePathResolver = spritePathResolver;
  }

  protected override _prepareDecorator(_name: string, node: Node, entity: Entity, entityNode: Node): void {
    const view = node.getComponent(AccumulatorViewComponent);
    if (!view) return;
    view.stageSprites = this._getStages(entity);
    const own = entityNode.getComponent(SpriteEntityViewComponent);
    const ownFrame = own?.getSpriteFrame();
    if (ownFrame) view.stageSprites.set(0, ownFrame);
    if (own) view.setEntitySpriteNode(entityNode);
    view.updateState(entity);
  }

  private _getStages(entity: Entity): Map<number, SpriteFrame> {
    const path = this._spritePathResolver?.getSpritePath(entity);
    const bundle = bundles.get(this._bundle);
    if (path && !bundle) console.warn(`Bundle not found: ${this._bundle}`);
    return new Map(path && bundle ? stagesIn(bundle, path) : []);
  }
}

function* stagesIn(bundle: Bundle, path: string): Iterable<[stage: number, frame: SpriteFrame]> {
  for (let stage = 1; ; stage++) {
    const frame = bundle.get(`${path}_accumulator-${stage}`, SpriteFrame);
    if (!frame) return;
    yield [stage, frame];
  }
}
