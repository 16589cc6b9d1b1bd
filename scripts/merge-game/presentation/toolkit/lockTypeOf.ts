import { type Entity, LockComponent } from '@quorvane/tesselix/engine';

/** What holds the item closed now, if anything does. */
export const lockTypeOf = (item: Entity | null | undefined): string | null =>
  item?.getEnabledComponent(LockComponent.KEY)?.type ?? null;
