// How an item gets its look.

import {
  BLACK,
  bundles,
  Component,
  component,
  Label,
  LabelOutline,
  make,
  type Node,
  node,
  SkeletonData,
  SpriteFrame,
  WHITE,
} from '@quorvane/stage';
import type { CellRecord, Entity, State } from '@quorvane/tesselix/engine';
import {
  EntityRenderDecorator,
  EntityViewComponent,
  GridRenderer,
  SpriteEntityViewComponent,
  SpriteGroupHelper,
  SpritePathResolver,
} from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import { SpineEntityViewComponent } from './effects';

/** Returns the path of an item's picture or skeleton, which is in the folder of its line. */
export class MergeSpriteGroupPathResolver extends SpritePathResolver {
  private readonly _basePath: string;

  constructor({ basePath = '' }: { basePath?: string } = {}) {
    super();
    this._basePath = basePath;
  }

  override getSpritePath({ type }: Entity): string {
    const link = service('metaHelper').getMergeItemSpriteLink(type);
    const path = `${SpriteGroupHelper.getSpriteGroup(link)}/${link}`;
    return this._basePath ? `${this._basePath}/${path}` : path;
  }
}

export interface CompositeRenderOptions {
  bundle: string;
  spritePathResolver?: SpritePathResolver | null;
  spinePathResolver?: SpritePathResolver | null;
}

/** Shows an item as a skeleton if it has one, or else as a picture. Both must already be loaded. */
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

const LABEL_SHARE = 0.75;

/** Shows a placeholder with the item's type if it has neither a picture nor a skeleton. */
@component('EmptySpriteEntityViewComponent', { menu: 'MergeGame/EmptySpriteEntityViewComponent' })
export class EmptySpriteEntityViewComponent extends Component {
  _spriteFrame: SpriteFrame | null = null;

  override onLoad(): void {
    const entity = this.getComponent(EntityViewComponent)?.entity;
    const sprite = this.getComponent(SpriteEntityViewComponent);
    const skeleton = this.getComponent(SpineEntityViewComponent);
    if (!entity || !sprite || !skeleton || sprite.getSpriteFrame() || skeleton.getSpine()) return;
    sprite.setSpriteFrame(this._spriteFrame);
    const { width, height } = this.node;
    const label = make(Label, {
      string: entity.type,
      fontSize: 30,
      bold: true,
      wrap: true,
      overflow: 'shrink',
      align: 'center',
      verticalAlign: 'center',
    });
    this.node.addChild(
      node({
        name: 'name',
        width: LABEL_SHARE * width,
        height: LABEL_SHARE * height,
        color: WHITE,
        components: [label, make(LabelOutline, { color: BLACK, width: 2 })],
      }),
    );
  }
}

type Newcomer = Partial<CellRecord>;

/** Adds newly created items to the view of the grid. */
export class GridEntityRenderer extends GridRenderer {
  override render({ data }: State<unknown>): void {
    for (const { entity, cell } of [data as Newcomer | readonly Newcomer[]].flat()) {
      if (entity) this._gridView.renderEntity(entity, this._entityRenderer, cell);
    }
  }
}
