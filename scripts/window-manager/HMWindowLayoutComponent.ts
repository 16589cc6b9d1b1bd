import type { PlainRecord } from '@quorvane/corebits';
import {
  type ControlComponent,
  type ControlOptions,
  type LayoutOptions,
  WindowLayoutComponent,
} from '@quorvane/playrig';
import { type Component, component, type Node, record } from '@quorvane/stage';
import { type LabelText, type LocalisedLabel, localisedLabelOn } from '#scripts/common/LocalisedLabel';

/** A named place in a layout. */
@record
export class HMWindowLayoutComponentHolder {
  constructor(
    public key = '',
    public node: Node | null = null,
  ) {}
}

type OneOrMany<T> = T | readonly T[];
type ByHolder<T> = Readonly<Record<string, T>>;

/** What a window's configuration says about the holders, by their keys. */
export interface HMWindowLayoutOptions extends LayoutOptions {
  layouts?: ByHolder<OneOrMany<LayoutOptions>>;
  controls?: ByHolder<OneOrMany<ControlOptions>>;
  labels?: ByHolder<LabelText>;
  /** Which holders are shown. */
  activity?: ByHolder<boolean>;
  /** Layouts that are created only when their first content comes. */
  contentLayouts?: ByHolder<LayoutOptions>;
}

/** What the window shows, keyed by holder. Subclasses read further entries. */
export interface HMWindowLayoutContent extends PlainRecord {
  layouts?: ByHolder<unknown>;
  labels?: ByHolder<LabelText>;
  activity?: ByHolder<boolean>;
}

type Items<T> = Map<string, T | T[]>;

/** The game's general layout: its prefab names places, and the window's configuration fills them. */
@component('HMWindowLayoutComponent')
export class HMWindowLayoutComponent extends WindowLayoutComponent {
  _holders: HMWindowLayoutComponentHolder[] = [];
  protected _content: HMWindowLayoutContent = {};
  readonly #nodes = new Map<string, Node>();
  readonly #layouts: Items<WindowLayoutComponent> = new Map();
  readonly #controls: Items<ControlComponent> = new Map();
  readonly #labels = new Map<string, LocalisedLabel>();

  override initialize(options: HMWindowLayoutOptions = {}): void {
    super.initialize(options);
    for (const { key, node } of this._holders) if (key && node) this.#nodes.set(key, node);
    const { layouts = {}, controls = {}, labels = {}, activity } = this._options as HMWindowLayoutOptions;
    fill(this.#layouts, layouts, (key, entry) => this._instantiateLayout(this.getHolder(key), entry));
    fill(this.#controls, controls, (key, entry) => this._instantiateControl(this.getHolder(key), entry));
    for (const [key, text] of Object.entries(labels)) {
      const label = localisedLabelOn(this.getHolder(key));
      if (!label) throw new Error(`No LanguageTranslator for label ${key}`);
      this.#labels.set(key, label);
      label.setStringFromConfig(text);
    }
    if (activity) this._setHoldersActivity(activity);
  }

  override setContent(content: HMWindowLayoutContent): void {
    this._content = content;
    const { layouts = {}, labels = {}, activity } = content;
    for (const [key, value] of Object.entries(layouts)) this.#setLayoutContent(key, value);
    for (const [key, text] of Object.entries(labels)) {
      const label = this.#labels.get(key);
      if (!label) throw new Error(`No label for set content ${key}`);
      label.setStringFromConfig(text);
    }
    if (activity) this._setHoldersActivity(activity);
  }

  getHolder(key: string): Node {
    const node = this.#nodes.get(key);
    if (!node) throw new Error(`No holder with key ${key}`);
    return node;
  }

  /**
   * Returns the holder's layout, or else its control or label. With `index`, returns one of several items.
   */
  getItem<T extends Component = Component>(key: string, index?: number): T {
    if (index !== undefined) {
      const item = this.getItems<T>(key)[index];
      if (!item) throw new Error(`No item with key ${key} by index ${index}`);
      return item;
    }
    const item = this.#layouts.get(key) ?? this.#controls.get(key) ?? this.#labels.get(key);
    if (!item) throw new Error(`No item with key ${key}`);
    if (Array.isArray(item)) {
      throw new Error(`Item with key ${key} is not single. Use getItems to get array.`);
    }
    return item as Component as T;
  }

  getItems<T extends Component = Component>(key: string): readonly T[] {
    const items = this.#layouts.get(key) ?? this.#controls.get(key);
    if (!items) throw new Error(`No items with key ${key}`);
    if (!Array.isArray(items)) throw new Error(`Item with key ${key} is single`);
    return items as Component[] as T[];
  }

  protected _setHoldersActivity(activity: ByHolder<boolean>): void {
    for (const [key, isActive] of Object.entries(activity)) this.getHolder(key).active = Boolean(isActive);
  }

  #setLayoutContent(key: string, content: unknown): void {
    const existing = this.#layouts.get(key);
    if (!existing) this.#makeFromTemplate(key, content);
    else if (Array.isArray(existing)) {
      if (!Array.isArray(content)) throw new Error('Trying to set single content to layout array');
      // The number of layouts stays: surplus content is dropped, and surplus layouts keep what they show.
      for (const [index, layout] of existing.entries()) {
        if (index < content.length) layout.setContent(content[index]);
      }
    } else {
      if (Array.isArray(content)) throw new Error('Trying to set content array to single layout');
      existing.setContent(content);
    }
  }

  /** Creates layouts for the first content. Without content, nothing is created yet. */
  #makeFromTemplate(key: string, content: unknown): void {
    const { contentLayouts = {} } = this._options as HMWindowLayoutOptions;
    const template = Object.hasOwn(contentLayouts, key) ? contentLayouts[key] : null;
    if (!template) throw new Error(`No layout for set content ${key}`);
    const makeOne = (part: unknown) => this._instantiateLayout(this.getHolder(key), template, part);
    if (Array.isArray(content)) this.#layouts.set(key, content.map(makeOne));
    else if (content !== undefined && content !== null && content !== false) {
      this.#layouts.set(key, makeOne(content));
    }
  }
}

function fill<Entry, Item>(
  items: Items<Item>,
  entries: ByHolder<OneOrMany<Entry>>,
  makeOne: (key: string, entry: Entry) => Item,
): void {
  for (const [key, entry] of Object.entries(entries)) {
    const isList = Array.isArray(entry);
    items.set(key, isList ? entry.map((one: Entry) => makeOne(key, one)) : makeOne(key, entry as Entry));
  }
}
