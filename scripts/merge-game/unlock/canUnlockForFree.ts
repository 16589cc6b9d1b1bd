import { type Entity, LockComponent, type ResourceAdapter } from '@quorvane/tesselix/engine';
import { config } from '../../configs/config';
import { UnlockForFreeComponent } from './UnlockForFreeComponent';

const { experienceLevel, freeUnlock } = config.general.resources;

/** Whether one of the beginner's free unlocks is taken instead of the price. Panels and rules must agree on it. */
export const canUnlockForFree = (entity: Entity, resources: ResourceAdapter): boolean => {
  const lock = entity.getEnabledComponent(LockComponent.KEY);
  const free = entity.getEnabledComponent(UnlockForFreeComponent.KEY);
  return (
    Boolean(lock && free?.canUnlockType(lock.type)) &&
    resources.get(experienceLevel) < config.general.freeUnlockMaxLevel &&
    resources.get(freeUnlock) > 0
  );
};
