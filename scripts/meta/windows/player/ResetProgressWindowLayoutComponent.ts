import {
  type ControlComponent,
  FooterWindowLayoutComponent,
  type LayoutOptions,
  WindowLayoutComponent,
} from '@quorvane/playrig';
import { Button, component, type EditBox, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { LocalWindowComponent } from '../LocalWindowComponent';

interface ResetProgressContent {
  /** Has to be typed before anything is deleted. */
  code: string;
  /** Hidden after the warning. */
  character: WindowLayoutComponent | null;
}

const DIMMED_OPACITY = 200;

/** The steps of deleting a game: a warning, the code, and the result. */
@component('ResetProgressWindowLayoutComponent')
export class ResetProgressWindowLayoutComponent extends WindowLayoutComponent {
  _enterPhraseLabel: LocalisedLabel | null = null;
  _warning: Node | null = null;
  _codeCheck: Node | null = null;
  _restartDialog: Node | null = null;
  _connectionError: Node | null = null;
  /** Holds the button of the current step. */
  _footer: Node | null = null;
  _confirmField: EditBox | null = null;
  #code = '';
  #character: WindowLayoutComponent | null = null;
  #reset: ControlComponent | null = null;

  override setContent({ code, character }: ResetProgressContent): void {
    this.#code = code;
    this.#character = character;
    this._enterPhraseLabel?.setString('confirmDeletion', [code]);
    this.#showFooter('confirm');
  }

  onConfirm(): void {
    this.#showStep(this._codeCheck);
    if (this.#character) this.#character.node.active = false;
    this.#reset = this.#showFooter('reset')?.getControl('reset') ?? null;
    this.#toggleReset(false);
  }

  /** The field calls it by name, also after each digit. */
  onEditingDidEnded(): void {
    this.#toggleReset(this._confirmField?.string === this.#code);
  }

  /** Shows that the game has been deleted. */
  onReset(showCloseGameButton = false): void {
    this.#showStep(this._restartDialog);
    this.#showFooter(showCloseGameButton ? 'close' : null);
  }

  onResetError(): void {
    this.#showStep(this._connectionError);
    this.#showFooter(null);
  }

  setCloseOnClick(on: boolean): void {
    if (this.window instanceof LocalWindowComponent) this.window.setCloseOnClick(on);
  }

  #showStep(step: Node | null): void {
    const steps = [this._warning, this._codeCheck, this._restartDialog, this._connectionError];
    for (const node of steps) if (node) node.active = node === step;
  }

  #showFooter(name: 'confirm' | 'reset' | 'close' | null): FooterWindowLayoutComponent | null {
    if (!this._footer) return null;
    this._clearRoot(this._footer);
    const options = name && (this.getOptions()[name] as LayoutOptions | undefined);
    if (!options) return null;
    const footer = this._instantiateLayout(this._footer, options);
    return footer instanceof FooterWindowLayoutComponent ? footer : null;
  }

  #toggleReset(on: boolean): void {
    const control = this.#reset;
    if (!control?.isValid) return;
    control.setInteractable(on);
    const button = control.getComponent(Button);
    if (button) button.enabled = on;
    control.node.opacity = on ? 255 : DIMMED_OPACITY;
  }
}
