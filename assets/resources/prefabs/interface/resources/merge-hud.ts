import { definePrefab, make, node } from '@quorvane/stage';
import { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';

/** The merge board's interface. `InterfacePresenter` adds its items, which lie elsewhere in the scene. */
export default definePrefab(() =>
  node({ name: 'InterfaceComponent', components: [make(interfaceComponent, { _initOnLoad: false })] }),
);
