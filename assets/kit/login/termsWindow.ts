import { Button, Label, make, type Node, node, ScrollView } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { CheckboxComponent } from '#scripts/meta/windows/terms/CheckboxComponent';
import { TermsWindowConfirmationComponent } from '#scripts/meta/windows/terms/confirmations';
import { TermsAcceptButtonComponent } from '#scripts/meta/windows/terms/TermsAcceptButtonComponent';
import { TermsHelpMessageComponent } from '#scripts/meta/windows/terms/TermsHelpMessageComponent';
import { TermsWindowComponent } from '#scripts/meta/windows/terms/TermsWindowComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { filling } from '../place';
import { scrollArea } from '../windows/scrollArea';
import { consentButton, consentPanel, words } from './consent';

const SIZE = { width: 1300, height: 780 };
const TEXT = { width: 1120, height: 290 };
const BOX = 84;

/** A checkbox with its text. It is faint and can't be ticked until the terms have been read. */
function condition(key: TextKey, y: number): { node: Node; box: CheckboxComponent } {
  const [ticked, unticked, off] = [
    picture('toggles/check-on'),
    picture('toggles/check-off'),
    picture('toggles/check-off'),
  ];
  const box = make(CheckboxComponent, {
    _tickedSprite: ticked,
    _untickedSprite: unticked,
    _disabledSprite: off,
  });
  const looks = [ticked!, unticked!, off!].map((sprite, index) =>
    node({ name: `look${index}`, opacity: index === 2 ? 110 : 255, components: [sprite, filling()] }),
  );
  const square = node({
    name: 'box',
    x: -TEXT.width / 2 + BOX / 2,
    width: BOX,
    height: BOX,
    components: [make(Button, { transition: 'scale' }), box],
    children: looks,
  });
  callOnTap(square, box, 'toggleValue');
  const place = { x: -TEXT.width / 2 + BOX + 24, anchorX: 0, width: TEXT.width - BOX - 24, height: 70 };
  const text = words(key, place, 42);
  text.getComponent(Label)!.align = 'left';
  return { node: node({ name: key, y, children: [square, text] }), box };
}

/** Appears for a moment when the player taps something too early. */
function help(key: TextKey): { node: Node; message: TermsHelpMessageComponent } {
  const message = make(TermsHelpMessageComponent, { _animated: true, _duration: 3 });
  const text = localText('button', { name: 'text', key, label: { fontSize: 40, wrap: false } });
  const shown = node({
    name: 'help',
    y: -240,
    width: 900,
    height: 96,
    components: [sheet('bubbles/tooltip'), message],
    children: [text.node],
  });
  return { node: shown, message };
}

/** The full terms, which have to be read to the end before they can be accepted. */
export function termsWindow(): Node {
  const text = localText('body', {
    name: 'text',
    key: 'termsPanelText',
    width: TEXT.width,
    label: { fontSize: 42, overflow: 'resizeHeight' },
  });
  const scroll = scrollArea({ name: 'terms', ...TEXT, y: 160 }, text.node);
  const conditions = [condition('acceptTerms', -50), condition('acceptPolicy', -148)];
  const accept = consentButton('accept', { y: -SIZE.height / 2 + 20 });
  const [active, off] = [sheet('buttons/green'), sheet('buttons/disabled')];
  const button = make(TermsAcceptButtonComponent, { _activeSprite: active, _disabledSprite: off });
  // Two pictures replace that of the button: `TermsAcceptButtonComponent` shows one of them.
  accept.removeComponent(accept.getComponent('Sprite')!);
  for (const look of [active, off]) {
    accept.insertChild(node({ name: 'look', components: [look, filling()] }), 0);
  }
  accept.attach(button);
  const [readAll, acceptAll] = [help('termsReadAll'), help('termsAcceptAll')];
  const window = consentPanel(TermsWindowConfirmationComponent, {
    name: 'termsWindow',
    size: SIZE,
    accept,
    parts: [scroll, ...conditions.map((one) => one.node)],
  });
  for (const message of [readAll, acceptAll]) window.addChild(message.node);
  return window.attach(
    make(TermsWindowComponent, {
      _scrollView: scroll.getComponent(ScrollView),
      _acceptButton: button,
      _conditions: conditions.map(({ box }) => box),
      _mustReadAllMessage: readAll.message,
      _mustAcceptAllMessage: acceptAll.message,
    }),
  );
}
