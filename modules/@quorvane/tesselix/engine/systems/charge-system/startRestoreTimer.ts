import type { Entity } from '../../entities/Entity';
import type { Clock } from '../../models/Clock';
import { TimerComponent } from '../timer-system/TimerComponent';
import type { ChargeComponent } from './ChargeComponent';

/** Replaces any other timer. Without missing parts, or any way to get them back, there is nothing to wait for. */
export const startRestoreTimer = (entity: Entity, charge: ChargeComponent, clock: Clock): void => {
  if (!charge.canRestore || charge.needToRestore <= 0) return;
  const timer = new TimerComponent({ duration: charge.currentPartRestoreDuration }, clock);
  entity.addComponent(TimerComponent.KEY, timer);
};
