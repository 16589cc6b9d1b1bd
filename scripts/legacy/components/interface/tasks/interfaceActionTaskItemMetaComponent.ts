import { component } from '@quorvane/stage';
import { baseInterfaceTaskItemMetaComponent } from './baseInterfaceTaskItemMetaComponent';

/** A row of the task list that shows nothing of its task, only what is in its prefab. Not used yet. */
@component('interfaceActionTaskItemMetaComponent', {
  menu: 'Ruzid/Main/Interface/Tasks/InterfaceActionTaskItemMetaComponent',
})
export class interfaceActionTaskItemMetaComponent extends baseInterfaceTaskItemMetaComponent {}
