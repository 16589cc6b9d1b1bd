import type { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { type Cell, type Entity, TimerComponent } from '@quorvane/tesselix/engine';
import type { config } from '#scripts/configs/config';
import { ReduceTimerComponent } from '#scripts/merge-game/timers/ReduceTimerComponent';
import { ReduceTimerInputHandler } from '#scripts/merge-game/timers/ReduceTimerInputHandler';
import { ConfirmItemSaleWindowLayoutComponent } from '../../windows/item-sale/ConfirmItemSaleWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowBreakBubbleConfirmationWindowActionOptions extends BaseWindowActionOptions {
  config: Pick<typeof config, 'general'>;
  /** The bubble. */
  mergeItem: Entity;
  cell: Cell;
  /** What is inside. */
  mergeItemId: number;
}

/** Percent by which the timer is reduced: all of it. */
const FULL_REDUCTION = 100;

/** Asks whether the player really wants to burst a bubble. */
export class ShowBreakBubbleConfirmationWindowAction extends BaseWindowAction<ShowBreakBubbleConfirmationWindowActionOptions> {
  static readonly CALLER_MERGE_INPUT = Symbol('ShowBreakBubbleConfirmationWindowAction.CALLER_MERGE_INPUT');
  static readonly EVENT_SUCCESS = 'success';

  protected override _configureWindow(window: WindowComponent): void {
    window.events.once(ShowBreakBubbleConfirmationWindowAction.EVENT_SUCCESS, async () => {
      this.endTimer();
      await this.closeWindow(window);
    });
    const { config, mergeItemId } = this.options;
    const reward = { type: Number(config.general.resources['mergeItem']), amount: 1, mergeItemId };
    window.getLayout('content', ConfirmItemSaleWindowLayoutComponent)?.setContent({ resource: { reward } });
  }

  /** Ends the bubble's timer, unless it has burst by itself meanwhile. */
  private endTimer(): void {
    const { mergeItem: entity, cell, config } = this.options;
    const timer = entity.getEnabledComponent(TimerComponent.KEY);
    if (!timer || cell.getEntity(entity.layer) !== entity) return;
    // This reduction costs the player nothing.
    const resource = Number(config.general.resources['freeUnlock']);
    const reduceTimer = new ReduceTimerComponent({ resource, reduceBy: [FULL_REDUCTION] });
    entity.addComponent(ReduceTimerComponent.KEY, reduceTimer);
    const options = {
      data: { entity, cell, timer, reduceTimer, noAnim: true },
      inputType: ReduceTimerInputHandler.INPUT_TYPE,
    };
    this.caller?.run(ShowBreakBubbleConfirmationWindowAction.CALLER_MERGE_INPUT, options).catch(reportError);
  }
}
