import { addFrameStep, Phase } from '../frame';
import { colorToHex } from '../geometry';
import type { Node } from '../nodes';
import type { EditBox, WebView } from '../widgets';
import { fontOf } from './canvasMeasurer';
import { view } from './view';

/** The keyboard that phones show for each input mode. */
const KEYBOARDS = { text: 'text', numeric: 'numeric', email: 'email', password: 'text' } as const;

/** The code of all keys that go to an input method, such as one for Japanese. */
const COMPOSING_KEY_CODE = 229;

/**
 * Puts an input element of the page over the box and gives it the focus, so that phones show their keyboard.
 * Returns a function that removes it.
 */
export function openTextField(box: EditBox): () => void {
  const field = document.createElement('input');
  const label = box.textLabel;
  field.type = box.inputMode === 'password' ? 'password' : 'text';
  field.inputMode = KEYBOARDS[box.inputMode];
  field.value = box.string;
  if (box.maxLength > 0) field.maxLength = box.maxLength;
  Object.assign(field.style, { background: 'none', border: 'none', outline: 'none', padding: '0' });
  // Browsers that darken pages would make the text pale, but not the paper behind it, which the game draws.
  field.style.colorScheme = 'only light';
  field.style.textAlign = label?.align ?? 'left';
  field.addEventListener('input', () => box.typed(field.value));
  field.addEventListener('blur', () => box.blur());
  field.addEventListener('keydown', (event) => {
    // Typing must not reach the game's own keys.
    event.stopPropagation();
    // These keys choose Japanese characters, not an end of the editing. Safari only tells by the code.
    if (event.isComposing || event.keyCode === COMPOSING_KEY_CODE) return;
    if (event.key === 'Enter') box.returned();
    if (event.key !== 'Escape') return;
    // Otherwise the browser would also ask the game to close something.
    event.preventDefault();
    box.blur();
  });

  // The field shows the text itself, with its cursor.
  if (label) label.enabled = false;
  const remove = keepOver(field, box.node, (scale) => {
    if (!label) return;
    field.style.font = fontOf(label.fontFamily, label.fontSize * scale, label.bold);
    // "important" keeps extensions from doing the same.
    field.style.setProperty('color', colorToHex(label.node.color), 'important');
  });
  field.focus();
  // So that a new name replaces the old one. Another tap places the cursor.
  field.select();
  // The game keeps touches from the page, so the field wouldn't notice a tap somewhere else.
  const onPointerDown = (event: PointerEvent): void => {
    if (event.target !== field) box.blur();
  };
  document.addEventListener('pointerdown', onPointerDown);
  return () => {
    document.removeEventListener('pointerdown', onPointerDown);
    remove();
    if (label?.isValid) label.enabled = true;
  };
}

/** Shows the address in a frame over the web view's node. Returns a function that removes the frame. */
export function openWebFrame(web: WebView): () => void {
  const frame = document.createElement('iframe');
  const { href, protocol } = new URL(web.url, document.baseURI);
  // An address that is a script would run with all the rights of the game's own page.
  if (!/^https?:$/.test(protocol)) throw new Error(`Expected an http or https address, not "${web.url}"`);
  frame.src = href;
  frame.style.border = 'none';
  return keepOver(frame, web.node, () => {});
}

/**
 * Keeps an element of the page over a node's box. `onPlaced` is called in every frame, with the page's units
 * per unit of the node. Returns a function that removes the element.
 */
function keepOver(element: HTMLElement, node: Node, onPlaced: (scale: number) => void): () => void {
  element.style.position = 'fixed';
  element.style.boxSizing = 'border-box';
  const place = (): void => {
    // The node's own box: children may reach beyond it.
    const box = node.ownBox();
    const low = node.toWorld(box);
    const high = node.toWorld({ x: box.x + box.width, y: box.y + box.height });
    // The page's units per design unit.
    const unit = view.scaleX / view.pixelRatio;
    element.style.left = `${Math.min(low.x, high.x) * unit}px`;
    element.style.top = `${view.frameSize.height - Math.max(low.y, high.y) * unit}px`;
    element.style.width = `${Math.abs(high.x - low.x) * unit}px`;
    element.style.height = `${Math.abs(high.y - low.y) * unit}px`;
    onPlaced(box.height > 0 ? (Math.abs(high.y - low.y) / box.height) * unit : unit);
  };
  place();
  document.body.append(element);
  const stop = addFrameStep(Phase.AfterUpdate, place);
  return () => {
    stop();
    element.remove();
  };
}
