import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import { BattlePassMainWindowLayoutComponent, showPrice } from './BattlePassMainWindowLayoutComponent';

export interface BattlePassTicketContent {
  endDate: Date;
  /** The pass can be bought now. */
  offerIsAvailable: boolean;
}

/** Sells the pass beside its rewards, to players who haven't got it. */
@component('BattlePassTicketComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassTicketComponent',
})
export class BattlePassTicketComponent extends WindowLayoutComponent {
  _timer: CountdownTimerComponent | null = null;
  _buyPassButtonLabel: Node | null = null;
  _buyPassButtonSpinner: Node | null = null;
  _buyButtonNode: Node | null = null;
  #offerIsAvailable = false;

  override setContent({ endDate, offerIsAvailable }: BattlePassTicketContent): void {
    this.#offerIsAvailable = offerIsAvailable;
    showPrice(this, offerIsAvailable);
    this._timer?.setTargetDate(endDate);
  }

  handleBuyClick(): void {
    if (!this.#offerIsAvailable) return;
    const { EVENT_BUY_CLICK } = BattlePassMainWindowLayoutComponent;
    this.tellWindow(EVENT_BUY_CLICK);
  }

  getBuyButton(): Node | null {
    return this._buyButtonNode;
  }
}
