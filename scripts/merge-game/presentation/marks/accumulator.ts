// Items that look fuller as they fill up.

import { type Bundle, bundles, component, type Node, SpriteFrame } from '@quorvane/stage';
import { AccumulateComponent, type CellRecord, type Entity, type State } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  PrefabRenderDecorator,
  type PrefabRenderDecoratorOptions,
  SpriteEntityViewComponent,
  type SpritePathResolver,
  ViewComponent,
} from '@quorvane/tesselix/view';
import { markOf } from '../toolkit/itemViews';

/** Changes the item's picture with each step of filling up. */
@component('AccumulatorViewComponent', { menu: 'MergeGame/AccumulatorViewComponent' })
export class AccumulatorViewComponent extends ViewComponent {
  stageSprites = new Map<number, SpriteFrame>();
  #item: Node | null = null;

  setEntitySpriteNode(node: Node | null): void {
    this.#item = node;
  }

  show(): void {
    this.node.active = true;
  }

  hide(): void {
    this.node.active = false;
  }

  /** Past the last stage, the item keeps the picture that it has. */
  updateState(entity: Entity): void {
    const filling = entity.getEnabledComponent(AccumulateComponent.KEY);
    const frame = filling && this.stageSprites.get(filling.currentValue);
    if (frame && this.#item?.isValid)
      this.#item.getComponent(SpriteEntityViewComponent)?.setSpriteFrame(frame);
  }
}

export interface AccumulatorOptions extends PrefabRenderDecoratorOptions {
  bundle: string;
  spritePathResolver?: SpritePathResolver | null;
}

/** Gives the view a picture for each stage. Stage 0 is the item's own picture. */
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
    const picture = entityNode.getComponent(SpriteEntityViewComponent);
    const emptyFrame = picture?.getSpriteFrame();
    if (emptyFrame) view.stageSprites.set(0, emptyFrame);
    if (picture) view.setEntitySpriteNode(entityNode);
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

/** Updates the picture of an item that has been filled further or emptied. */
export class AccumulatorAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly Partial<CellRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ cell, entity }) => {
      // `isFill` is about the cell: the item may have left it.
      const view = cell?.isFill ? markOf(entity, 'accumulator', AccumulatorViewComponent) : null;
      if (!view || !entity) return [];
      return [[new AnimationData(entity, new FunctionAnimation(() => view.updateState(entity)))]];
    });
  }
}
