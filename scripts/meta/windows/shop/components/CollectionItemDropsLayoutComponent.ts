import { component } from '@quorvane/stage';
import {
  CollectionGameInfoMessageLayoutComponent,
  type PackInfo,
} from '../../collection/CollectionGameInfoMessageLayoutComponent';

/** Shows what is in a pack of cards that the shop sells. */
@component('CollectionItemDropsLayoutComponent')
export class CollectionItemDropsLayoutComponent extends CollectionGameInfoMessageLayoutComponent {
  override setContent(content: PackInfo): void {
    if (content.pack) super.setContent(content);
    else console.warn('[CollectionItemDropsLayoutComponent] possibleDrops.pack is missing or invalid');
  }
}
