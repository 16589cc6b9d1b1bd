import { definePrefab, Layout, make, type Node, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { at, filling } from '#assets/kit/place';
import { CloseUpComponent } from '#assets/kit/windows/CloseUpComponent';
import { WideLastComponent } from '#assets/kit/windows/WideLastComponent';
import { GridLayout } from '#scripts/meta/components/GridLayout';
import { SettingsWindowLayoutComponent } from '#scripts/meta/windows/settings/SettingsWindowLayoutComponent';

const place = (name: string, y: number): Node => node({ name, y });
/** From the middle of the content to its upper and lower edge, when it has all rows. */
const HALF_HEIGHT = 351;

/**
 * Switches, buttons and links, and below them the player's id. Without the row for the player's account
 * (`progress`), the window is less high.
 */
export default definePrefab(() => {
  // Keeps the rows in the middle, however many there are.
  const grid = make(GridLayout, { _changeContainerHeight: true });
  const top = node({
    name: 'buttons',
    y: 20,
    width: 1180,
    height: 280,
    components: [grid, make(WideLastComponent, { column: 500, gap: 24 })],
  });
  const [small, progress, links] = [place('switches', 280), place('progress', -198), place('links', -312)];
  const label = (name: string) => localText('body', { name, label: { fontSize: 32, wrap: false } });
  const caption = localText('body', {
    name: 'caption',
    key: 'playerId',
    label: { fontSize: 32, wrap: false },
  });
  const [version, id] = [label('version'), label('id')];
  const about = node({
    name: 'about',
    y: -384,
    height: 40,
    opacity: 190,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 24 })],
    children: [version.node, caption.node, id.node],
  });
  const layout = make(SettingsWindowLayoutComponent, {
    _version: version.label,
    _sdkId: id.label,
    _topControlsGrid: grid,
    _smallButtons: small,
    _progressFooter: progress,
    _privacyAndTermsBlock: links,
  });
  // When the window gets less high, these keep their distance from the upper and the lower edge.
  const upper = node({
    name: 'upper',
    components: [at({ top: HALF_HEIGHT })],
    children: [small, top, progress],
  });
  const lower = node({ name: 'lower', components: [at({ bottom: HALF_HEIGHT })], children: [links, about] });
  return node({
    name: 'content',
    components: [filling(), layout, make(CloseUpComponent, { _row: progress, height: 104 })],
    children: [upper, lower],
  });
});
