import {
  BlockInput,
  Button,
  definePrefab,
  EditBox,
  Label,
  Layout,
  make,
  type Node,
  node,
} from '@quorvane/stage';
import { callOnTap, clickHandlerFor } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { text } from '#assets/kit/texts';
import { scrollArea } from '#assets/kit/windows/scrollArea';
import {
  ExtendedDevConsoleComponent,
  ExtendedDevConsoleItemComponent,
} from '#scripts/devconsole/ExtendedDevConsoleComponent';
import { SpinnerProgressComponent } from '#scripts/meta/components/loaders/SpinnerProgressComponent';

const WIDTH = 1240;
const HEIGHT = 1000;
const ROW = 96;

export const row = definePrefab(() =>
  text('body', {
    name: 'item',
    width: WIDTH - 120,
    height: ROW,
    label: { fontSize: 46, overflow: 'shrink', wrap: false, align: 'left' },
    components: [make(ExtendedDevConsoleItemComponent)],
    children: [
      node({
        name: 'line',
        y: -ROW / 2,
        width: WIDTH - 120,
        height: 4,
        opacity: 90,
        components: [sheet('panels/wood')],
      }),
    ],
  }),
);

const button = (name: string, caption: string, paint: string, place: Parameters<typeof at>[0]): Node =>
  node({
    name,
    width: 300,
    height: 116,
    components: [sheet(`buttons/${paint}`), make(Button, { transition: 'scale' }), at(place)],
    children: [text('button', { y: 6, label: { string: caption, fontSize: 46, wrap: false } })],
  });

function input(ok: Node, cancel: Node): EditBox {
  const words = (name: string, opacity: number): Node =>
    text('body', {
      name,
      opacity,
      width: WIDTH - 120,
      height: 110,
      label: { overflow: 'shrink', wrap: false },
    });
  const [written, placeholder] = [words('text', 255), words('placeholder', 120)];
  const box = make(EditBox, {
    // "Placeholder". Each command that asks for a text replaces it.
    placeholder: 'Плейсхолдер',
    textLabel: written.getComponent(Label),
    placeholderLabel: placeholder.getComponent(Label),
  });
  node({
    // In the upper half, because a phone's keyboard covers the lower one.
    name: 'input',
    y: 300,
    width: WIDTH - 60,
    height: 130,
    components: [sheet('panels/parchment'), box],
    children: [written, placeholder, ok, cancel],
  });
  return box;
}

/** The whole console: one menu at a time, and a line to write on. */
export default definePrefab(() => {
  const ok = button('ok', 'OK', 'green', { left: 240, bottom: -150 });
  const cancel = button('cancel', 'Отмена', 'red', { right: 240, bottom: -150 });
  const close = button('close', 'Закрыть', 'red', { right: 30, top: 30 });
  const box = input(ok, cancel);
  const content = node({
    name: 'content',
    width: WIDTH - 120,
    components: [make(Layout, { type: 'column', resize: 'container' })],
  });
  const wheel = node({ name: 'wheel', scale: 2, components: [picture('buttons/spinner')] });
  const loader = node({
    name: 'loader',
    components: [make(SpinnerProgressComponent, { _spinnerNode: wheel })],
    children: [wheel],
  });
  const panel = make(ExtendedDevConsoleComponent, {
    _content: content,
    _itemPrefab: row,
    _editbox: box,
    _loader: loader,
    _closeButton: close,
  });
  const paper = node({
    name: 'paper',
    width: WIDTH,
    height: HEIGHT,
    components: [sheet('panels/cream')],
  });
  const root = node({
    name: 'developer-tool',
    group: 'topCamera',
    components: [panel, make(BlockInput)],
    children: [
      // Larger than the screen, so that its round corners don't show.
      node({ name: 'shade', opacity: 160, components: [sheet('panels/dark'), filling(-40)] }),
      paper,
      scrollArea({ name: 'scroll', width: WIDTH - 60, height: HEIGHT - 60 }, content),
      box.node,
      loader,
      close,
    ],
  });
  callOnTap(ok, panel, 'onEditboxReturn');
  callOnTap(cancel, panel, 'onEditboxCancel');
  callOnTap(close, panel, 'hide');
  box.editingReturn.push(clickHandlerFor(panel, 'onEditboxReturn'));
  return root;
});
