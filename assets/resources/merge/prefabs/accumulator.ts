import { definePrefab, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { AccumulatorViewComponent } from '#scripts/merge-game/presentation/marks/accumulator';

/** Marks an item that has to be filled with taps before it gives anything. */
export default definePrefab(() =>
  node({
    name: 'accumulator',
    components: [picture('decorators/accumulator'), make(AccumulatorViewComponent)],
  }),
);
