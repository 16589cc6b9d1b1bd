import { WindowComponent } from '@quorvane/playrig';
import type { SelectEntityProbabilityRecord } from '@quorvane/tesselix/engine';
import { ComponentKeys, type GridComponent, type State, type World } from '@quorvane/tesselix/engine';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { HeaderWindowLayoutComponent } from '../../windows/common/HeaderWindowLayoutComponent';
import {
  type SelectableItem,
  SelectItemCardComponent,
} from '../../windows/select-item/SelectItemCardComponent';
import { SelectItemWindowLayoutComponent } from '../../windows/select-item/SelectItemWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

interface CallerOptions {
  customPayload?: { data?: object; [name: string]: unknown };
}

export interface ShowSelectItemWindowActionOptions extends BaseWindowActionOptions {
  /** The board's states that opened the window. The first one says what can be chosen. */
  states: readonly (State<SelectEntityProbabilityRecord> | null)[];
  world?: Pick<World, 'getComponent'> | null;
  /** What is added to the options of each caller slot. Nothing sets this yet. */
  callerOptions?: Readonly<Record<symbol, CallerOptions | undefined>>;
}

const { EVENT_SELECTED } = SelectItemCardComponent;
const { EVENT_SELECT_CONFIRMED } = SelectItemWindowLayoutComponent;

const toSelectableItem = (mergeItemId: string): SelectableItem => ({
  type: resourcesEnum.mergeItem,
  amount: 1,
  mergeItemId,
});

/** Lets the player choose what an item makes. The board is told of every selection in the window. */
export class ShowSelectItemWindowAction extends BaseWindowAction<ShowSelectItemWindowActionOptions> {
  static readonly CALLER_SELECT_ITEM = Symbol('ShowSelectItemWindowAction.CALLER_SELECT_ITEM');
  static readonly CALLER_SELECT_CONFIRMED = Symbol('ShowSelectItemWindowAction.CALLER_SELECT_CONFIRMED');
  static readonly CALLER_CLOSE_CURRENT_WINDOW = Symbol(
    'ShowSelectItemWindowAction.CALLER_CLOSE_CURRENT_WINDOW',
  );

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_SELECT_ITEM, CALLER_SELECT_CONFIRMED, CALLER_CLOSE_CURRENT_WINDOW } =
      ShowSelectItemWindowAction;
    const request = this.options.states[0]?.data;
    if (!request) return;
    const { entity, entities, preselectEntity } = request;
    const name = String(entity.type);
    const select = (selectedItem: string) => this.tell(CALLER_SELECT_ITEM, { selectedItem });
    const confirm = async () => {
      await this.tell(CALLER_SELECT_CONFIRMED);
      await this.caller?.run(CALLER_CLOSE_CURRENT_WINDOW);
    };
    window.getLayout('header', HeaderWindowLayoutComponent)?.setTitle(name);
    window.events.on(EVENT_SELECTED, select);
    window.events.once(EVENT_SELECT_CONFIRMED, confirm);
    window.events.once(WindowComponent.EVENT_CLOSE, () => {
      window.events.remove(EVENT_SELECTED, select);
      window.events.remove(EVENT_SELECT_CONFIRMED);
    });
    window.getLayout('content', SelectItemWindowLayoutComponent)?.setContent({
      initiator: toSelectableItem(name),
      entities: entities.map(toSelectableItem),
      preselect: preselectEntity ?? undefined,
    });
  }

  private async tell(slot: symbol, extra: object = {}): Promise<void> {
    const { states, world, callerOptions } = this.options;
    const { entity, cell } = states[0]!.data;
    const grid = world?.getComponent<GridComponent>(ComponentKeys.tiles)?.grid;
    const { data, ...payload } = callerOptions?.[slot]?.customPayload ?? {};
    await this.caller?.run(slot, { ...payload, data: { ...extra, entity, cell, grid, ...data } });
  }
}
