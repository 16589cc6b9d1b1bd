import { definePrefab, Layout, Mask, make, node, ScrollView } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { at, filling } from '#assets/kit/place';
import { FRIEND_ROW } from '#assets/kit/windows/friendRow';
import { FriendsListComponent } from '#scripts/meta/windows/friends/FriendsListComponent';

/** Rows that scroll vertically, and a place for what stands below them. */
export default definePrefab(() => {
  const rows = node({
    name: 'rows',
    width: FRIEND_ROW.width,
    anchorY: 1,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 14, paddingBottom: 24 })],
  });
  const scroll = make(ScrollView, { content: rows });
  const widget = filling();
  const list = node({ name: 'list', components: [make(Mask), scroll, widget], children: [rows] });
  const empty = localText('body', {
    name: 'empty',
    y: 60,
    width: 900,
    height: 200,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const footer = node({ name: 'footer', components: [at({ horizontalCenter: 0, bottom: 0 })] });
  const available = node({
    name: 'available',
    components: [filling()],
    children: [list, empty.node, footer],
  });
  // Holds what is shown instead of the list, such as `invite-placeholder`.
  const unavailable = node({ name: 'unavailable', active: false, components: [filling()] });
  const layout = make(FriendsListComponent, {
    _itemsLayoutNode: rows,
    _itemsScrollView: scroll,
    _itemsListWidget: widget,
    _containerNode: footer,
    _emptyMessage: empty.label,
    _availableRootNode: available,
    _unavailableRootNode: unavailable,
  });
  return node({ name: 'tab', components: [filling(), layout], children: [available, unavailable] });
});
