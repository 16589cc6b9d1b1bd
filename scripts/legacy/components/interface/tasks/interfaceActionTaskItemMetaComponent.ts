import { component } from '@quorvane/stage';
import { baseInterfaceTaskItemMetaComponent } from './baseInterfaceTaskItemMetaComponent';

/** A row that always looks as in its prefab, whatever the task. */
@component('interfaceActionTaskItemMetaComponent', {
  menu: 'Ruzid/Main/Interface/Tasks/InterfaceActionTaskItemMetaComponent',
})
export class interfaceActionTaskItemMetaComponent extends baseInterfaceTaskItemMetaComponent {}
