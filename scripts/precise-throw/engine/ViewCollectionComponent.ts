import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

type ViewClass<View> = abstract new (...args: never[]) => View;

/** The parts of the window that the end of a level changes, found by their class. */
export class ViewCollectionComponent extends Component {
  static override readonly KEY: ComponentKey<ViewCollectionComponent> = 'viewCollection';

  private _views: readonly unknown[] = [];

  setViewCollection(views: readonly unknown[]): void {
    this._views = views;
  }

  getView<View>(type: ViewClass<View>): View | null {
    return (this._views.find((view) => view instanceof type) as View | undefined) ?? null;
  }
}
