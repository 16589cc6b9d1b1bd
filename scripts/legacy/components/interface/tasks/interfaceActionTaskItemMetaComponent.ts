import { component } from '@quorvane/stage';
import { baseInterfaceTaskItemMetaComponent } from './baseInterfaceTaskItemMetaComponent';

/** Looks as its prefab does, whatever the task. */
@component('interfaceActionTaskItemMetaComponent', {
  menu: 'Ruzid/Main/Interface/Tasks/InterfaceActionTaskItemMetaComponent',
})
export class interfaceActionTaskItemMetaComponent extends baseInterfaceTaskItemMetaComponent {}
