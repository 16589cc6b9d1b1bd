import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

interface Options extends LayoutOptions {
  infoTile?: LayoutOptions;
}

type Drops = readonly { id: string }[];

const TILE_SCALE = 0.6;

/** Shows everything that an item can make, or that a chest can contain. */
@component('MergeItemDropsLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Common/MergeItemDropsLayoutComponent',
})
export class MergeItemDropsLayoutComponent extends WindowLayoutComponent {
  _tilesRoot: Node | null = null;
  _countLabel: LocalisedLabel | null = null;

  /** `maxCount` is how many things come out of the item before it is empty. */
  override setContent(content: Drops | { drop: Drops; maxCount?: number }): void {
    const { infoTile } = this.getOptions() as Options;
    const { drop, maxCount } = 'drop' in content ? content : { drop: content };
    for (const { id } of drop) {
      if (!this._tilesRoot || !infoTile) break;
      const sprite = service('metaHelper').getMergeItemView(Number(config.merge.items[id]));
      this._instantiateLayout(this._tilesRoot, infoTile, { sprite, scale: TILE_SCALE });
    }
    this._countLabel?.setString('itemsInsideCount', [maxCount]);
  }

  /** Called by the button beside the item. */
  show(): void {
    this.node.active = true;
  }

  /** Called by a tap on this node, by name. */
  hide(): void {
    this.node.active = false;
  }
}
