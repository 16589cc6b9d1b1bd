import { definePrefab, make, node } from '@quorvane/stage';
import { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';

/** The interface of the merge board. `InterfacePresenter` adds its items, which are in rows of the scene. */
export default definePrefab(() =>
  node({ name: 'InterfaceComponent', components: [make(interfaceComponent, { _initOnLoad: false })] }),
);
