import { EditBox, Label, make, type Node, node } from '@quorvane/stage';
import { MobileInputFixComponent } from '#scripts/meta/components/interface/MobileInputFixComponent';
import { clickHandlerFor } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { text } from '../texts';

interface FieldLook {
  width: number;
  maxLength: number;
  inputMode?: EditBox['inputMode'];
  y?: number;
}

const HEIGHT = 132;
const PENCIL = 72;
/** Left free on both sides of the text, so that it stays centred beside the pencil. */
const MARGIN = 108;

/** Adds a text field, with paper behind it, to the content of a window. */
export function textField(
  content: Node,
  { width, maxLength, inputMode = 'text', y = 0 }: FieldLook,
): EditBox {
  const place = { width: width - 2 * MARGIN, height: HEIGHT - 30 };
  const words = (name: string, opacity: number): Node =>
    text('body', {
      ...place,
      name,
      opacity,
      label: { fontSize: 48, overflow: 'shrink', wrap: false },
    });
  const [written, placeholder] = [words('text', 255), words('placeholder', 120)];
  const box = make(EditBox, {
    maxLength,
    inputMode,
    textLabel: written.getComponent(Label),
    placeholderLabel: placeholder.getComponent(Label),
  });
  const field = node({ name: 'field', ...place, y, components: [box], children: [written, placeholder] });
  const pencil = node({
    name: 'pencil',
    x: (width - PENCIL) / 2 - 30,
    width: PENCIL,
    height: PENCIL,
    components: [picture('icons/pencil')],
  });
  const paper = node({
    name: 'paper',
    y,
    width,
    height: HEIGHT,
    components: [sheet('panels/cream')],
    children: [pencil],
  });
  for (const part of [paper, field]) content.addChild(part);
  // A phone's keyboard would hide the field.
  const lift = make(MobileInputFixComponent, { _editBox: box, _editBoxBg: paper });
  content.attach(lift);
  box.editingBegan.push(clickHandlerFor(lift, 'onEditingDidBegan'));
  box.editingEnded.push(clickHandlerFor(lift, 'onEditingDidEnded'));
  return box;
}
