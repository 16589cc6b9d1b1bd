import { NodeEvent } from '../events';
import { Component, component, Node } from '../nodes';
import { type ClickHandler, callAll } from './ClickHandler';
import { watched } from './fields';
import { Label } from './Label';
import { pageParts } from './pageParts';

export type InputMode = 'text' | 'numeric' | 'email' | 'password';

/** The placeholder is paler than the text. */
const PLACEHOLDER_OPACITY = 140;

let focused: EditBox | null = null;

/** A line of text that the player can edit. A tap on its node starts the editing. */
@component('EditBox')
export class EditBox extends Component {
  @watched string = '';
  /** Shown while there is no text. */
  @watched placeholder = '';
  /** The maximum number of characters; 0 means no limit. */
  maxLength = 0;
  inputMode: InputMode = 'text';
  /** Made when missing. */
  textLabel: Label | null = null;
  /** Made when missing. */
  placeholderLabel: Label | null = null;
  // What to call, each with the box; `textChanged` also passes the new text.
  editingBegan: ClickHandler[] = [];
  textChanged: ClickHandler[] = [];
  editingEnded: ClickHandler[] = [];
  /** The player has confirmed the text; the editing ends after it. */
  editingReturn: ClickHandler[] = [];
  #close: (() => void) | null = null;

  get isFocused(): boolean {
    return focused === this;
  }

  focus(): void {
    if (this.isFocused || !this.isRunning) return;
    focused?.blur();
    focused = this;
    this.#close = pageParts().openTextField(this);
    callAll(this.editingBegan, this);
  }

  blur(): void {
    if (!this.isFocused) return;
    focused = null;
    this.#close?.();
    this.#close = null;
    callAll(this.editingEnded, this);
  }

  /** The player has changed the text. */
  typed(text: string): void {
    const letters = [...text];
    const next = this.maxLength > 0 ? letters.slice(0, this.maxLength).join('') : text;
    if (next === this.string) return;
    this.string = next;
    callAll(this.textChanged, this, next);
  }

  /** The player has pressed the key that confirms. */
  returned(): void {
    callAll(this.editingReturn, this);
    this.blur();
  }

  override $joined(): void {
    this.fieldChanged();
  }

  override onLoad(): void {
    this.textLabel ??= this.makeLabel('text');
    this.placeholderLabel ??= this.makeLabel('placeholder', PLACEHOLDER_OPACITY);
    this.fieldChanged();
  }

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_END, this.focus, this);
  }
  override onDisable(): void {
    this.node.off(NodeEvent.TOUCH_END, this.focus, this);
    this.blur();
  }

  fieldChanged(): void {
    const { textLabel, placeholderLabel } = this;
    if (textLabel)
      textLabel.string = this.inputMode === 'password' ? '•'.repeat(this.string.length) : this.string;
    if (!placeholderLabel) return;
    placeholderLabel.string = this.placeholder;
    if (placeholderLabel.node) placeholderLabel.node.active = this.string === '';
  }

  private makeLabel(name: string, opacity = 255): Label {
    const holder = new Node(name);
    holder.opacity = opacity;
    holder.setSize(this.node.width, this.node.height);
    holder.color = this.node.color;
    const label = holder.addComponent(Label);
    Object.assign(label, { overflow: 'clamp', wrap: false, align: 'left' });
    this.node.addChild(holder);
    return label;
  }
}
