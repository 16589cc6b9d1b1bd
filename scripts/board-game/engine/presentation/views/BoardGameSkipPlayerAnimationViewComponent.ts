import { Component, component, type Node } from '@quorvane/stage';

/** The switch between hopping from cell to cell and skipping to the end. */
@component('BoardGameSkipPlayerAnimationViewComponent', {
  menu: 'BoardGame/BoardGameSkipPlayerAnimationViewComponent',
})
export class BoardGameSkipPlayerAnimationViewComponent extends Component {
  _checkmark: Node | null = null;

  updateState({ isSkipEnabled }: { isSkipEnabled: boolean }): void {
    if (this._checkmark) this._checkmark.active = isSkipEnabled;
  }
}
