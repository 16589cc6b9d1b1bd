import type { World } from '../../entities/World';
import { InputComponent } from '../input-system/InputComponent';
import { type ConditionRecord, TutorialStepCondition } from './TutorialStepCondition';

interface InputRecord extends ConditionRecord {
  entity?: { type?: string; components?: string[] };
}

/** The player is touching an entity of this kind. A locked input counts as no input. */
export class InputTutorialStepCondition extends TutorialStepCondition {
  override check({ entity: wanted }: InputRecord, world: World): boolean {
    const touched = world.getEnabledComponent(InputComponent.KEY)?.currentInput?.data.entity;
    if (!touched || (wanted?.type && wanted.type !== touched.type)) return false;
    return (wanted?.components ?? []).every((key) => touched.hasEnabledComponent(key));
  }
}
