import type { PlainRecord } from '@quorvane/corebits';
import { component, Label } from '@quorvane/stage';
import { I18NComponent } from './I18NComponent';

/** Translates the label beside it. Without a key, the label's own text is the key. */
@component('I18NLabel', { requires: [Label], menu: 'I18N/Label' })
export class I18NLabel extends I18NComponent {
  _key = '';
  _params: PlainRecord = {};
  /** For the error message. */
  protected readonly _componentName: string = 'Label';

  set string(key: string) {
    this.setString(key);
  }

  /** The key of the text. */
  get originalString(): string {
    return this._key || (this.label?.string ?? '');
  }

  override onLoad(): void {
    const { label } = this;
    // The text is clipped to the node, which may cut off the underline.
    if (label?.underline && label.overflow === 'clamp') console.warn('Potential rendering issue');
    this._key = this.originalString;
    super.onLoad();
  }

  setString(key: string, params: PlainRecord = {}): void {
    if (!this.label) throw new Error(`Cannot find node with component '${this._componentName}'`);
    this._key = key;
    this._params = params;
    this.render();
  }

  /** Shows the same text with other values in it. */
  setParams(params: PlainRecord = {}): void {
    this.setString(this.originalString, params);
  }

  override render(): void {
    if (this.label) this.label.string = this.i18n.t(this._key, this._params);
  }

  private get label(): Label | null {
    return this.node?.getComponent(Label) ?? null;
  }
}
