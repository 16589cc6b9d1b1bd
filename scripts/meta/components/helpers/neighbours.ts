import type { EventEmitter } from '@quorvane/corebits';
import type { Component, Node } from '@quorvane/stage';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';

/** What the kit's widgets ask of parts of the game that are found by name. */

export interface Languages {
  readonly inited: boolean;
  getCurrentLocale(): string | null | undefined;
  /** Resources have a list of forms under their name and "Plural". */
  get(key: string, fallback?: string): string | readonly string[];
  pluralize(amount: number, forms: readonly string[]): string | undefined;
}

export interface GameHelper {
  generateResetFunc(nodes: readonly Node[]): () => void;
}

export interface Tasks {
  userCanCompleteAnyTask(room: RoomState): boolean;
}

/** An item of the interface that can be shown by its name. */
export interface InterfaceItem extends Component {
  id: string;
  isItemAvailable(): boolean;
}
export const INTERFACE_ITEM = 'interfaceItemComponent';

/** Owns the interface items of a scene. */
export interface SceneInterface extends Component {
  init(): void;
  addItem(item: Node): void;
  addLastShowedItem(id: string): void;
}

export interface Boards {
  getCurrentGameKey(): string;
}

/** A timed event as widgets show it. */
export interface TimedEvent {
  readonly eventName: string;
  readonly isActive: boolean;
  readonly isAvailable?: boolean;
  readonly isAwaitingExtension?: boolean;
  /** Milliseconds, or false when there is no end to show. */
  readonly timeLeftForEnd?: number | false;
  readonly config?: TimedEventConfig;
  getParam?(name: string): unknown;
}

/** An event whose levels pay rewards that the player takes himself. */
export interface BattlePassEvent extends TimedEvent {
  hasAvailableRewards(): boolean;
  nextRewardCanBeSafe(): boolean;
}

export interface TimedEventConfig {
  readonly levelResourceType?: number;
  readonly pointsResourceType?: number;
  readonly relatedRoomConfigId?: number;
  readonly showEventWindowAction?: string;
  readonly showEventExtensionWindowAction?: string;
}

export interface TimedEvents {
  getEventByName(name: string): TimedEvent | null | undefined;
  getEventsByGroup(group: string): readonly TimedEvent[];
  getActiveEvents(): readonly TimedEvent[];
}

export type Emitter = Pick<EventEmitter, 'on' | 'remove' | 'emit'>;
