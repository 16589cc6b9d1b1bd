import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, instantiateFrom, type Node, reportError } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { TabButtonComponent } from './TabButtonComponent';
import { TabsDropdownComponent } from './TabsDropdownComponent';

export interface TabOptions {
  [name: string]: unknown;
  button?: {
    /** A locale key, or the text itself. */
    label?: string;
    /** The key of one of the pictures in the button's prefab. */
    icon?: string;
    options?: object;
    accented?: boolean;
  };
  content?: LayoutOptions;
}

export interface TabsOptions extends LayoutOptions {
  tabs?: Readonly<Record<string, TabOptions>>;
  tabButton?: LayoutOptions;
  /** Creates a tab's content only when the tab is first opened. */
  tabsLazyInstantiate?: boolean;
  defaultActiveTab?: string;
  /** Overrides the options of every tab that comes with the content. */
  tabTemplate?: TabOptions;
}

export interface TabsContent {
  /** The content of each tab's page. */
  tabs?: Readonly<Record<string, unknown>>;
  /** Used if the layout's own options have no tabs. */
  options?: TabsOptions;
}

interface Tab {
  key: string;
  button: TabButtonComponent;
  layout: WindowLayoutComponent | null;
}

/** Several pages, of which one is visible. */
@component('TabsWindowLayoutComponent', { menu: 'Ruzid/Common/Windows/Common/TabsWindowLayoutComponent' })
export class TabsWindowLayoutComponent extends WindowLayoutComponent {
  _tabButtonsRoot: Node | null = null;
  _tabContentRoot: Node | null = null;
  protected readonly _tabs: Tab[] = [];
  protected _activeTab: string | null = null;
  #content: TabsContent = {};

  override initialize(options: TabsOptions = {}): void {
    super.initialize(options);
    for (const [key, tab] of Object.entries(this.#options.tabs ?? {})) {
      if (!this._tabs.some((known) => known.key === key)) this.#addTab(key, tab);
    }
  }

  override setContent(content: TabsContent): void {
    if (!this.#options.tabs && content.options) this.#takeTabs(content.options);
    this.#content = content;
    const { tabsLazyInstantiate, defaultActiveTab } = this.#options;
    if (!tabsLazyInstantiate) for (const { key, layout } of this._tabs) this.#fill(key, layout);
    if (defaultActiveTab) this._activate(String(defaultActiveTab));
  }

  setTabButtonAccented(key: string, accented: boolean): void {
    const tab = this._tabs.find((known) => known.key === key);
    if (tab) tab.button.accented = accented;
  }

  async collapseTabsDropdown(): Promise<void> {
    await this.#dropdown?.collapse();
  }

  protected _activate(key: string): void {
    for (const [index, tab] of this._tabs.entries()) {
      const isActive = tab.key === key;
      if (isActive) {
        if (!tab.layout) {
          tab.layout = this.#makeContent(tab.key);
          this.#fill(tab.key, tab.layout);
        }
        this.#dropdown?.setActiveTabIndex(index);
        this._activeTab = key;
      } else
        for (const inner of tab.layout?.getComponentsInChildren(TabsDropdownComponent) ?? [])
          inner.collapse().catch(reportError);
      if (tab.layout) tab.layout.node.active = isActive;
      tab.button.toggled = isActive;
    }
  }

  get #options(): TabsOptions {
    return this.getOptions() as TabsOptions;
  }
  get #dropdown(): TabsDropdownComponent | null {
    return this._tabButtonsRoot?.getComponent(TabsDropdownComponent) ?? null;
  }

  #takeTabs(options: TabsOptions): void {
    const { tabTemplate } = this.#options;
    const tabs = Object.entries(options.tabs ?? {}).map(([key, tab]) => [key, { ...tab, ...tabTemplate }]);
    this.initialize(options.tabs ? { ...options, tabs: Object.fromEntries(tabs) } : options);
  }

  #addTab(key: string, { button = {} }: TabOptions): void {
    const { tabButton, tabsLazyInstantiate } = this.#options;
    const node = instantiateFrom(tabButton?.prefab ?? '');
    const control = node.getComponent(TabButtonComponent);
    if (!control) {
      node.destroy();
      throw new Error(`The button prefab of the tab "${key}" has no TabButtonComponent`);
    }
    const { label = '', icon, options, accented = false } = button;
    control.label = String(service('languageHelper').get(label, label));
    if (icon) control.icon = icon;
    control.setOptions(options);
    control.events.on(TabButtonComponent.EVENT_CLICK, () => this.#handleClick(key));
    control.autoInteractable = !this.#dropdown;
    control.accented = accented;
    this._tabButtonsRoot?.addChild(node);
    this._tabs.push({ key, button: control, layout: tabsLazyInstantiate ? null : this.#makeContent(key) });
  }

  #makeContent(key: string): WindowLayoutComponent | null {
    const { content } = this.#options.tabs?.[key] ?? {};
    return content && this._tabContentRoot ? this._instantiateLayout(this._tabContentRoot, content) : null;
  }

  #fill(key: string, layout: WindowLayoutComponent | null): void {
    const content = this.#content.tabs?.[key];
    if (layout && content !== undefined) layout.setContent(content);
  }

  /** While the list is folded, a tap on its only visible tab unfolds it. */
  async #handleClick(key: string): Promise<void> {
    const dropdown = this.#dropdown;
    if (dropdown?.isAnimated()) return;
    if (dropdown && !dropdown.isExpanded()) {
      await dropdown.expand();
      return;
    }
    this._activate(key);
    await dropdown?.collapse();
  }
}
