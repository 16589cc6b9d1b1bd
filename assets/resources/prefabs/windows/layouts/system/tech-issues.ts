import { definePrefab, Label, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { TemporaryVisibleComponent } from '#scripts/meta/components/interface/TemporaryVisibleComponent';
import { TapCopyTextClipboardComponent } from '#scripts/meta/windows/system/TapCopyTextClipboardComponent';
import { TechIssuesWindowLayoutComponent } from '#scripts/meta/windows/system/TechIssuesWindowLayoutComponent';

/** Asks the player to come back later. A tap copies the id by which support knows them. */
export default definePrefab(() => {
  const text = localText('body', {
    name: 'text',
    key: 'techIssuesWindowText',
    y: 50,
    width: 800,
    height: 260,
    label: { overflow: 'shrink' },
  });
  const copied = localText('button', { name: 'words', key: 'copied', label: { fontSize: 36, wrap: false } });
  const confirmation = make(TemporaryVisibleComponent, { _animated: true });
  const popup = node({
    name: 'copy-success-popup',
    y: -76,
    width: 260,
    height: 80,
    components: [sheet('bubbles/tooltip'), confirmation],
    children: [copied.node],
  });
  const id = localText('body', { name: 'id', label: { fontSize: 36, wrap: false } });
  const tap = make(TapCopyTextClipboardComponent, {
    _label: id.node.getComponent(Label),
    _confirmation: confirmation,
  });
  const plate = node({
    name: 'plate',
    y: -130,
    width: 620,
    height: 80,
    components: [sheet('panels/cream'), tap],
    children: [id.node, popup],
  });
  return node({
    name: 'content',
    components: [filling(), make(TechIssuesWindowLayoutComponent, { _idLabel: id.label })],
    children: [text.node, plate],
  });
});
