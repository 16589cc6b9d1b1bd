import {
  Component,
  component,
  type EditBox,
  instantiate,
  type Node,
  NodeEvent,
  type Prefab,
  tween,
  type Vec2,
} from '@quorvane/stage';
import { I18NLabel } from '../i18n';
import { DevConsoleItemComponent } from './DevConsoleItemComponent';
import { type DevConsoleItem, type DevConsoleMenu, DevConsoleMenuGenerator } from './DevConsoleMenu';

interface Question {
  answer(text: string): void;
  cancel(): void;
}

const join = (...keys: string[]): string => keys.filter(Boolean).join('/');
const parentOf = (path: string): string => path.split('/').slice(0, -1).join('/');

function menuOf({ items = {} }: DevConsoleItem): DevConsoleMenu {
  return items instanceof DevConsoleMenuGenerator ? items.generate() : items;
}

/** Slides in over the scene and shows one menu at a time. */
@component('DevConsoleComponent', { menu: 'Playrig/DevConsole/Content' })
export class DevConsoleComponent extends Component {
  /** Holds the rows. */
  _content!: Node;
  /** The prefab of a row; its root has a `DevConsoleItemComponent`. */
  _itemPrefab!: Prefab;
  _editbox!: EditBox;
  /** Shown instead of the rows between `showLoader` and `hideLoader`, which no command calls yet. */
  _loader!: Node;
  _closeButton: Node | null = null;
  /** Title of the row that leads to the menu above: "back" in Russian. */
  _backString = '< Назад';
  #menu: Record<string, DevConsoleItem> = {};
  #path = '';
  #question: Question | null = null;

  override onLoad(): void {
    this._editbox.node.active = false;
    this._loader.active = false;
    this.node.active = false;
  }

  override onDestroy(): void {
    this.#question?.cancel();
  }

  /** Completes when the panel has slid in. */
  async show(path = ''): Promise<void> {
    const { node } = this;
    const { size } = node.parent!;
    this._renderMenu(path);
    node.size = size;
    node.opacity = 255;
    node.setPosition(0, size.height);
    node.active = true;
    await tween(node).to(0.3, this._placeIn(node.parent!)).start().finished;
  }

  /** Can also be called when the panel is already hidden. */
  async hide(): Promise<void> {
    if (!this.isValid || !this.node.parent) return;
    await tween(this.node).to(0.1, { opacity: 0 }).start().finished;
    if (this.isValid) this.node.removeFromParent();
  }

  addItems(menu: DevConsoleMenu): void {
    Object.assign(this.#menu, menu);
  }

  /** Returns what the tester types. Rejects without a reason on cancel, or when the panel is destroyed. */
  showEditbox(placeholder = '', text = ''): Promise<string> {
    const box = this._editbox;
    this._content.active = false;
    box.node.active = true;
    box.string = text;
    const translated = box.placeholderLabel?.getComponent(I18NLabel);
    if (translated) translated.string = placeholder;
    else box.placeholder = placeholder;
    box.focus();
    return new Promise((answer, fail) => {
      this.#question = { answer, cancel: () => fail() };
    });
  }

  hideEditbox(): void {
    this._content.active = true;
    this._editbox.node.active = false;
  }

  onEditboxReturn(): void {
    this.#question?.answer(this._editbox.string);
    this.hideEditbox();
  }

  onEditboxCancel(): void {
    this.#question?.cancel();
    this.hideEditbox();
  }

  showLoader(): void {
    this._content.active = false;
    this._loader.active = true;
    this.hideCloseButton();
  }

  hideLoader(): void {
    this._content.active = true;
    this._loader.active = false;
    this.showCloseButton();
  }

  showCloseButton(): void {
    if (this._closeButton) this._closeButton.active = true;
  }

  hideCloseButton(): void {
    if (this._closeButton) this._closeButton.active = false;
  }

  updateMenu(): void {
    this._renderMenu(this.#path);
  }

  goBack(): void {
    this._renderMenu(parentOf(this.#path));
  }

  /** Returns where the panel slides to, if its anchor is its lower left corner. */
  protected _placeIn({ position, size }: Node): Vec2 {
    return { x: position.x - size.width / 2, y: position.y - size.height / 2 };
  }

  protected _getItemsByParent(path: string): DevConsoleMenu {
    let menu: DevConsoleMenu = this.#menu;
    for (const key of path.split('/').filter(Boolean)) {
      // A `Map` finds the keys of lists and records alike.
      menu = menuOf(new Map(Object.entries(menu)).get(key) ?? {});
    }
    return menu;
  }

  /** A menu without rows is never entered. */
  protected _renderMenu(path: string): void {
    const entries = Object.entries(this._getItemsByParent(path));
    if (entries.length === 0) return;
    this._content.destroyAllChildren();
    if (path) {
      this._addRow(this._backString, () => this._renderMenu(parentOf(path)));
      this._addRow('');
    }
    for (const [key, item] of entries) {
      if (!item.items || Object.keys(menuOf(item)).length > 0) this._renderMenuItem(path, key, item);
    }
    this.#path = path;
  }

  protected _renderMenuItem(parent: string, key: string, item: DevConsoleItem): void {
    const { command } = item;
    command?.setDevConsoleComponent(this);
    this._addRow(
      this._titleOf(item),
      command ? () => this._execute(item) : () => this._renderMenu(join(parent, key)),
    );
  }

  protected _titleOf({ title = '', items }: DevConsoleItem): string {
    return items ? `${title} >` : title;
  }

  protected async _execute({ command, closeBefore, closeAfter }: DevConsoleItem): Promise<void> {
    if (closeBefore) await this.hide();
    await command?.execute();
    if (closeAfter) await this.hide();
  }

  protected _addRow(title: string, onTap?: () => unknown): void {
    const row = instantiate(this._itemPrefab);
    row.getComponent(DevConsoleItemComponent)?.setTitle(title);
    if (onTap) row.on(NodeEvent.TOUCH_END, onTap);
    this._content.addChild(row);
  }
}
