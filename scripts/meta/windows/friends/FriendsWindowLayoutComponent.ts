import { type IconComponent, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, instantiateFrom, type Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { service } from '#scripts/common/services';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import type { HintComponent } from '../../components/HintComponent';
import { TabButtonComponent } from '../common/TabButtonComponent';
import type { FriendsListContent } from './FriendsListComponent';

interface TabOptions {
  /** A text key and the key of a picture. */
  button: { label: TextKey; icon: string };
  content: LayoutOptions;
  /** The key of the character's face beside the page. */
  sidebar?: { icon: string };
}

interface FriendsWindowOptions extends LayoutOptions {
  tabButton: LayoutOptions;
  tabs: Readonly<Record<string, TabOptions>>;
  defaultActiveTab: string;
}

export interface FriendsWindowContent {
  loading?: boolean;
  /** The friends can't be reached; the player may try again. */
  failed?: boolean;
  /** The numbers shown on the tabs' buttons, keyed by tab. */
  counters?: Readonly<Record<string, number>>;
  tabs?: Readonly<Record<string, FriendsListContent>>;
}

interface Tab {
  button: TabButtonComponent;
  content: WindowLayoutComponent;
  sidebarIcon: string;
}

/** Friends on one page, their letters on the other. */
@component('FriendsWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/FriendsWindowLayoutComponent',
})
export class FriendsWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_TAB_CHANGE = Symbol('FriendsWindowLayoutComponent.EVENT_TAB_CHANGE');
  static readonly EVENT_RETRY_CLICK = Symbol('FriendsWindowLayoutComponent.EVENT_RETRY_CLICK');

  _tabButtonsNode: Node | null = null;
  _tabButtonsVerticalOffset = 0;
  _tabButtonsVerticalSpacing = 30;
  /** The paper behind the open tab. It lies over the buttons of closed ones. */
  _tabContentNode: Node | null = null;
  _sidebarIcon: IconComponent | null = null;
  _spinnerNode: Node | null = null;
  /** Holds the contents of all tabs. */
  _tabsNode: Node | null = null;
  _failedNode: Node | null = null;
  _retryButton: ExtendedButtonControlComponent | null = null;
  _hint: HintComponent | null = null;
  readonly #tabs = new Map<string, Tab>();

  get hintComponent(): HintComponent | null {
    return this._hint;
  }

  override initialize(options?: LayoutOptions): void {
    super.initialize(options);
    const { tabs, tabButton, defaultActiveTab } = this.getOptions() as FriendsWindowOptions;
    for (const [key, tab] of Object.entries(tabs)) this.#tabs.set(key, this.#makeTab(key, tab, tabButton));
    this.#placeButtons();
    this._retryButton?.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () =>
      this.window?.events.emit(FriendsWindowLayoutComponent.EVENT_RETRY_CLICK),
    );
    this.setActiveTab(defaultActiveTab);
  }

  setActiveTab(active: string): void {
    let layer = 1;
    for (const [key, { button, content, sidebarIcon }] of this.#tabs) {
      const isActive = key === active;
      button.toggled = isActive;
      content.node.active = isActive;
      button.node.zIndex = isActive ? this.#tabs.size + 1 : layer++;
      if (isActive && this._sidebarIcon) this._sidebarIcon.icon = sidebarIcon;
    }
    if (this._tabContentNode) this._tabContentNode.zIndex = this.#tabs.size;
    this.tellWindow(FriendsWindowLayoutComponent.EVENT_TAB_CHANGE);
  }

  override setContent({ loading, failed, counters = {}, tabs = {} }: FriendsWindowContent): void {
    if (loading !== undefined || failed) {
      this.#toggle(this._spinnerNode, loading === true);
      this.#toggle(this._tabsNode, loading === false && !failed);
      this.#toggle(this._failedNode, failed === true);
    }
    for (const [key, count] of Object.entries(counters)) this.#tab(key).button.counter = count;
    for (const [key, content] of Object.entries(tabs)) this.#tab(key).content.setContent(content);
  }

  #makeTab(key: string, { button, content, sidebar }: TabOptions, prefab: LayoutOptions): Tab {
    const tabButton = instantiateFrom(prefab.prefab ?? '').getComponent(TabButtonComponent);
    if (!tabButton || !this._tabsNode)
      throw new Error(`The friends window cannot show a button for the tab "${key}"`);
    tabButton.label = service('languageHelper').get(button.label);
    tabButton.icon = button.icon;
    tabButton.counter = 0;
    tabButton.events.on(TabButtonComponent.EVENT_CLICK, () => this.setActiveTab(key));
    const layout = this._instantiateLayout(this._tabsNode, content);
    return { button: tabButton, content: layout, sidebarIcon: sidebar?.icon ?? '' };
  }

  /** Places the buttons below each other, around the middle. */
  #placeButtons(): void {
    const nodes = [...this.#tabs.values()].map(({ button }) => button.node);
    const spacing = this._tabButtonsVerticalSpacing;
    const height = nodes.reduce((sum, node) => sum + node.height + spacing, -spacing);
    let top = height / 2 + this._tabButtonsVerticalOffset;
    for (const node of nodes) {
      node.y = top - node.height / 2;
      top -= node.height + spacing;
      this._tabButtonsNode?.addChild(node);
    }
  }

  #tab(key: string): Tab {
    const tab = this.#tabs.get(key);
    if (!tab) throw new Error(`The friends window has no tab "${key}"`);
    return tab;
  }

  #toggle(node: Node | null, isOn: boolean): void {
    if (node) node.active = isOn;
  }
}
