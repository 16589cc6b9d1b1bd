import {
  type LayoutOptions,
  type ScrollViewStickyItemComponent,
  WindowLayoutComponent,
} from '@quorvane/playrig';
import { component, instantiateFrom, Layout, type Node, type ScrollView } from '@quorvane/stage';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import {
  ChampionshipListItemComponent,
  type ChampionshipListItemContent,
} from './ChampionshipListItemComponent';

export interface ChampionshipLeaderboardContent {
  endDate?: Date;
  items?: readonly ChampionshipListItemContent[];
  loading?: boolean;
}

/** The standings. The player's own row stays in sight. */
@component('ChampionshipLeaderboardWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Championship/ChampionshipWindowLayoutComponent',
})
export class ChampionshipLeaderboardWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_INFO = 'eventButtonInfo';

  _itemsNode: Node | null = null;
  _timer: CountdownTimerComponent | null = null;
  _spinner: Node | null = null;
  _scrollView: ScrollView | null = null;
  _stickyItemComponent: ScrollViewStickyItemComponent | null = null;
  #isShown = false;
  #ownRow: Node | null = null;

  override setContent({ endDate, items, loading }: ChampionshipLeaderboardContent): void {
    if (endDate) this._timer?.setTargetDate(endDate);
    if (loading === undefined || !items) return;
    if (this._spinner) this._spinner.active = loading;
    const list = this._itemsNode;
    if (!list?.isValid) return;
    for (const row of [...list.children]) row.destroy();
    this.#ownRow = null;
    if (!loading) {
      for (const item of items) this.#addRow(list, item);
      list.getComponent(Layout)?.refresh();
    }
    this.#stick();
  }

  onShown(): void {
    this.#isShown = true;
    this.#stick();
  }

  onInfoButtonClick(): void {
    this.tellWindow(ChampionshipLeaderboardWindowLayoutComponent.EVENT_INFO);
  }

  #addRow(list: Node, item: ChampionshipListItemContent): void {
    const { listItem } = this.getOptions() as { listItem?: LayoutOptions };
    if (!listItem?.prefab) return;
    const row = instantiateFrom(String(listItem.prefab));
    row.getComponent(ChampionshipListItemComponent)?.setContent(item);
    list.addChild(row);
    if (item.isActive) this.#ownRow = row;
  }

  /** Does nothing before the window is shown, as the rows have no place yet. */
  #stick(): void {
    if (!this._stickyItemComponent || !this.#isShown) return;
    this._stickyItemComponent.setItemToStick(this.#ownRow);
    // So short that the player sees a jump.
    this._scrollView?.scrollToTop(0.01);
  }
}
