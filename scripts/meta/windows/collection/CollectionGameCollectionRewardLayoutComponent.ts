import type { LayoutOptions } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import {
  type RewardsWindowContent,
  RewardsWindowLayoutComponent,
  type RewardsWindowOptions,
} from '../rewards/RewardsWindowLayoutComponent';
import type { CollectionContent } from './CollectionGameCollectionLayoutComponent';

interface Options extends RewardsWindowOptions {
  collection?: LayoutOptions;
}

/** A completed page of the album, and its rewards. */
@component('CollectionGameCollectionRewardLayoutComponent')
export class CollectionGameCollectionRewardLayoutComponent extends RewardsWindowLayoutComponent {
  _collectionRoot: Node | null = null;

  override setContent(content: RewardsWindowContent & { collection?: CollectionContent }): void {
    super.setContent(content);
    const { collection } = this.getOptions() as Options;
    if (collection && this._collectionRoot)
      this._instantiateLayout(this._collectionRoot, collection, content.collection);
  }
}
