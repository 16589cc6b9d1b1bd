import { component, type Node } from '@quorvane/stage';
import type { BattlePassEventGame } from '../../modules/events/event-games/BattlePassEventGame';
import { type EventInfo, EventInfoComponent } from './EventInfoComponent';

/**
 * Shows how far the player is in a battle pass, and marks rewards that can be taken. A safe replaces the
 * level if the next reward can be one.
 */
@component('BattlePassEventInfoComponent', {
  menu: 'Ruzid/Common/Components/EventInfo/BattlePassEventInfoComponent',
})
export class BattlePassEventInfoComponent extends EventInfoComponent {
  _battlePassLevelIcon: Node | null = null;
  _battlePassSafeIcon: Node | null = null;
  _battlePassAccentIcon: Node | null = null;

  /** Here `eventLevel` is the level that the player is working on, one above the level already reached. */
  override getEventInfo(): EventInfo {
    const info = super.getEventInfo();
    const isAccented = this.#pass?.hasAvailableRewards() === true;
    return { ...info, eventLevel: info.eventLevel + 1, isAccented };
  }

  override updateState(options?: { force?: boolean }): void {
    super.updateState(options);
    const pass = this.#pass;
    if (!pass || !this.node.active) return;
    const isSafe = pass.nextRewardCanBeSafe();
    if (this._battlePassLevelIcon) this._battlePassLevelIcon.active = !isSafe;
    if (this._battlePassSafeIcon) this._battlePassSafeIcon.active = isSafe;
    if (this._battlePassAccentIcon) this._battlePassAccentIcon.active = pass.hasAvailableRewards();
  }

  get #pass(): BattlePassEventGame | null {
    return this._eventGame as BattlePassEventGame | null;
  }
}
