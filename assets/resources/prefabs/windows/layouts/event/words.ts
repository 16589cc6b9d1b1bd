import { definePrefab, make, node } from '@quorvane/stage';
import { EventWordsLayoutComponent } from '#scripts/meta/windows/events/EventWordsLayoutComponent';
import { emblemAndWords } from '../../../../../kit/windows/emblemAndWords';
import { PAPER } from '../../../../../kit/windows/eventWindow';

/** The emblem of an event and some words about it, below the picture of where it takes place. */
export default definePrefab(() => {
  const { parts, fields } = emblemAndWords();
  return node({
    name: 'words',
    ...PAPER,
    components: [make(EventWordsLayoutComponent, fields)],
    children: parts,
  });
});
