import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { clickHandlerFor } from '#assets/kit/merge/callOnTap';
import { at, filling } from '#assets/kit/place';
import { textField } from '#assets/kit/windows/textField';
import type { TextKey } from '#assets/locales/TextKey';
import { ResetProgressWindowLayoutComponent } from '#scripts/meta/windows/player/ResetProgressWindowLayoutComponent';

/** Leaves room for the character on the left, who disappears when the code has to be typed. */
const WARNING = { x: 190, y: 40, width: 740, height: 300 };
const MIDDLE = { y: 40, width: 1000, height: 300 };
/** From the lower edge of the content to the middle of the buttons. */
const FOOTER_BOTTOM = -99;

const words = (key: TextKey, place: object) =>
  localText('body', { name: key, key, ...place, label: { fontSize: 50, overflow: 'shrink' } });

/** The steps of deleting a game, one at a time: a warning, a code to type, and the result. */
export default definePrefab(() => {
  const warning = words('resetProgressWarning', WARNING).node;
  const ask = words('confirmDeletion', { y: 110, width: 1000, height: 150 });
  const codeCheck = node({ name: 'codeCheck', active: false, children: [ask.node] });
  const field = textField(codeCheck, { width: 560, maxLength: 5, inputMode: 'numeric', y: -50 });
  const restart = words('resetProgressDone', MIDDLE).node;
  const error = words('connectionErrorText', MIDDLE).node;
  for (const later of [restart, error]) later.active = false;
  const footer = node({ name: 'step', components: [at({ horizontalCenter: 0, bottom: FOOTER_BOTTOM })] });
  const layout = make(ResetProgressWindowLayoutComponent, {
    _enterPhraseLabel: ask.label,
    _confirmField: field,
    _footer: footer,
    _warning: warning,
    _codeCheck: codeCheck,
    _restartDialog: restart,
    _connectionError: error,
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [warning, codeCheck, restart, error, footer],
  });
  // The last digit enables the button at once, not only when the player ends the input.
  field.textChanged.push(clickHandlerFor(layout, 'onEditingDidEnded'));
  field.editingEnded.push(clickHandlerFor(layout, 'onEditingDidEnded'));
  return content;
});
