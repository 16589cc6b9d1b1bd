import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export class EntityCountLimitComponent extends Component {
  static override readonly KEY: ComponentKey<EntityCountLimitComponent> = ComponentKeys.entityCountLimit;

  limits: unknown[] = [];
}
