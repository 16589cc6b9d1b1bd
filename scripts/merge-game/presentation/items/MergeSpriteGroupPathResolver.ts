import type { Entity } from '@quorvane/tesselix/engine';
import { SpriteGroupHelper, SpritePathResolver } from '@quorvane/tesselix/view';
import { service } from '../../../common/services';

/** Pictures lie in a folder for each line of items. */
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
