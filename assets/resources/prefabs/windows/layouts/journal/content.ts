import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { JournalRoomChaptersComponent } from '#scripts/meta/windows/journal/JournalRoomChaptersComponent';
import { localText } from '../../../../../kit/localText';
import { at, filling } from '../../../../../kit/place';

/** The chapters along the upper edge of the paper, and the rooms of the open one. */
export default definePrefab(() => {
  const tabs = node({
    name: 'tabs',
    height: 122,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 4 })],
  });
  const word = localText('body', {
    name: 'word',
    key: 'journalChapters',
    height: 80,
    label: { fontSize: 46, wrap: false },
  });
  const row = node({
    name: 'chapters',
    height: 122,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 20 }),
      at({ top: -46, horizontalCenter: 0 }),
    ],
    children: [word.node, tabs],
  });
  const rooms = node({
    name: 'rooms',
    components: [filling({ left: -40, right: -40, top: 76, bottom: -44 })],
  });
  const chapters = make(JournalRoomChaptersComponent, { _tabButtonsRoot: tabs, _tabContentRoot: rooms });
  return node({ name: 'content', components: [filling(), chapters], children: [rooms, row] });
});
