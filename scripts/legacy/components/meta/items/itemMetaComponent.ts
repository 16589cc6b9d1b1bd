import { component } from '@quorvane/stage';
import { baseItemMetaComponent } from './baseItemMetaComponent';

/** Furniture. */
@component('itemMetaComponent', { menu: 'Ruzid/Main/Items/ItemComponent' })
export class itemMetaComponent extends baseItemMetaComponent {}
