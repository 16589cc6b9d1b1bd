import { Component, component } from '@quorvane/stage';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';

/** One event's widget in the bar. Widgets with a higher priority come first. */
@component('EventBarElementComponent', { menu: 'MergeGame/EventBarElementComponent' })
export class EventBarElementComponent extends Component {
  startPriority = 0;
  #priority: number | null = null;

  get currentPriority(): number {
    return this.#priority ?? this.startPriority;
  }
  set currentPriority(priority: number) {
    this.#priority = priority;
  }

  get interfaceItem(): interfaceItemComponent | null {
    return this.getComponent<interfaceItemComponent>('interfaceItemComponent');
  }

  /** Several widgets may have the same key. */
  get key(): string {
    return this.interfaceItem?.id ?? '';
  }

  resetPriority(): void {
    this.#priority = null;
  }
}
