import { definePrefab, make, node } from '@quorvane/stage';
import { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';

/**
 * Knows the counters and buttons around the merge board. They stand in the rows of the scene, and are added
 * from there.
 */
export default definePrefab(() =>
  node({ name: 'InterfaceComponent', components: [make(interfaceComponent, { _initOnLoad: false })] }),
);
