import {
  type Entity,
  LockComponent,
  type MergeRecord,
  type State,
  TagComponent,
} from '@quorvane/tesselix/engine';
import { SoundDecoratorActionBuilder } from './SoundDecoratorActionBuilder';

/** There are seven chimes, each higher than the one before. */
const CHIMES = 7;

const isInWeb = (item: Entity): boolean => item.getEnabledComponent(LockComponent.KEY)?.type === 'web';

/** The better the items, the higher the chime. */
export class MergeSoundDecoratorActionBuilder extends SoundDecoratorActionBuilder {
  protected override _getSound(state: State<Partial<MergeRecord>> | null): string {
    const merged: readonly Entity[] = state?.data?.mergedEntities ?? [];
    if (merged.some(isInWeb)) return 'removeWeb';
    const level = Number(merged[0]?.getComponent(TagComponent.KEY)?.value) || 0;
    return `merge${1 + (Math.max(0, level - 1) % CHIMES)}`;
  }
}
