import { make } from '@quorvane/stage';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';

/** Lets rewards and lessons find a part of the scene by its id. The part never slides off the screen. */
export const interfaceItem = (id: string): interfaceItemComponent =>
  make(interfaceItemComponent, { id, highlightOnly: true });
