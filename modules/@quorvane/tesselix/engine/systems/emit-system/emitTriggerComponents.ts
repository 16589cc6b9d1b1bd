import { type ComponentKey, ComponentKeys } from '../../keys';
import { EmitComponent } from './EmitComponent';

/** Each trigger has a table of its own, found under the key that names the trigger. */
export class EmitOnTapComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitOnTapComponent> = ComponentKeys.emitOnTap;
}

/** Emits whenever there may be room for it. */
export class EmitAutoComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitAutoComponent> = ComponentKeys.emitAuto;
}

export class EmitOnMergeComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitOnMergeComponent> = ComponentKeys.emitOnMerge;
}

export class EmitWithProbabilityOnMergeComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitWithProbabilityOnMergeComponent> =
    ComponentKeys.emitWithProbabilityOnMerge;
}

/** What the owner leaves behind. */
export class EmitOnRemoveComponent extends EmitComponent {
  static override readonly KEY: ComponentKey<EmitOnRemoveComponent> = ComponentKeys.emitOnRemove;
}
