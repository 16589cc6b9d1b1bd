import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { JournalRoomChaptersComponent } from '#scripts/meta/windows/journal/JournalRoomChaptersComponent';

/** The chapters' tabs stand on the sheet with the rooms of the open chapter. */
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
    components: [sheet('windows/wood/panel'), filling({ left: -14, right: -14, top: 70, bottom: -14 })],
  });
  const chapters = make(JournalRoomChaptersComponent, { _tabButtonsRoot: tabs, _tabContentRoot: rooms });
  return node({ name: 'content', components: [filling(), chapters], children: [row, rooms] });
});
