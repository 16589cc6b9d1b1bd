import { component } from '@quorvane/stage';
import type { Grid } from '../../engine';
import { ViewComponent } from './ViewComponent';

/** Adds something to a grid view after each render. */
@component('GridViewDecoratorComponent')
export class GridViewDecoratorComponent extends ViewComponent {
  render(_grid: Grid): void {}
}
