import { Button, Component, component, type Node } from '@quorvane/stage';
import { setGray } from './GrayscaleComponent';

/** Turns the parts of a button gray. */
@component('GrayscaleButtonComponent', {
  requires: [Button],
  menu: 'Ruzid/Common/Components/GrayscaleButtonComponent',
})
export class GrayscaleButtonComponent extends Component {
  _grayscaleItems: Node[] = [];
  _grayscale = false;

  override onLoad(): void {
    if (this._grayscale) this.grayscale = true;
  }

  get grayscale(): boolean {
    return this._grayscale;
  }
  set grayscale(on: boolean) {
    this._grayscale = on;
    setGray(this._grayscaleItems, on ? 'gray' : 'normal');
  }
}
