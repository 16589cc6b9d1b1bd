import {
  type Entity,
  LockComponent,
  type MergeRecord,
  type State,
  TagComponent,
} from '@quorvane/tesselix/engine';
import type { EffectName } from '#scripts/configs/general/sounds';
import { SoundDecoratorActionBuilder } from './SoundDecoratorActionBuilder';

/** Each higher than the one before. */
const CHIMES = ['merge1', 'merge2', 'merge3', 'merge4', 'merge5', 'merge6', 'merge7'] as const;

const isInWeb = (item: Entity): boolean => item.getEnabledComponent(LockComponent.KEY)?.type === 'web';

/** The better the items, the higher the chime. */
export class MergeSoundDecoratorActionBuilder extends SoundDecoratorActionBuilder {
  protected override _getSound(state: State<Partial<MergeRecord>> | null): EffectName {
    const merged: readonly Entity[] = state?.data?.mergedEntities ?? [];
    if (merged.some(isInWeb)) return 'removeWeb';
    const level = Number(merged[0]?.getComponent(TagComponent.KEY)?.value) || 0;
    return CHIMES[Math.max(0, level - 1) % CHIMES.length]!;
  }
}
