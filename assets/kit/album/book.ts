import { make, type Node, node } from '@quorvane/stage';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';
import { picture } from '../pictures';
import { filling } from '../place';
import { holders } from '../windowParts';
import { albumSheet } from './parts';

/** The size of the album, which fits any screen. */
export const BOOK = { width: 1820, height: 1000 };
const BORDER = 34;

/** A window in which the album lies on a table. */
export function bookWindow(cover: string, table?: Node['color']): Node {
  const cloth = node({
    name: 'table',
    color: table,
    components: [picture('windows/fullscreen/frame'), filling()],
  });
  const leather = node({ name: 'cover', ...BOOK, y: -20, components: [albumSheet(cover)] });
  const content = node({ name: 'content', components: [filling()] });
  return node({
    name: 'window',
    components: [make(MetaFullscreenWindowComponent, { _layoutHolders: holders(content) })],
    children: [cloth, leather, content],
  });
}

/** The paper of the pages, on top of the window's cover. */
export const paper = (): Node =>
  node({
    name: 'paper',
    y: -20,
    width: BOOK.width - 2 * BORDER,
    height: BOOK.height - 2 * BORDER,
    components: [albumSheet('book/paper')],
  });
