import { definePrefab, make, node } from '@quorvane/stage';
import { emblemAndWords } from '#assets/kit/windows/emblemAndWords';
import { PAPER } from '#assets/kit/windows/eventWindow';
import { EventWordsLayoutComponent } from '#scripts/meta/windows/events/EventWordsLayoutComponent';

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
