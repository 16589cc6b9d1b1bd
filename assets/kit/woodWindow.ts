import { Button, Layout, make, type Node, node } from '@quorvane/stage';
import type { SeasonTone } from '#scripts/configs/windows/emblems';
import { LocalWindowComponent } from '#scripts/meta/windows/LocalWindowComponent';
import { infoButton } from './infoButton';
import { callOnTap } from './merge/callOnTap';
import { sheet } from './pictures';
import { at, filling } from './place';
import { SizeOfComponent } from './SizeOfComponent';
import { closeButton, holders, outside } from './windowParts';

interface WoodLook {
  /** The folder of the frame's picture. */
  frame: `windows/${'wood' | 'woodSmall' | 'woodAdaptive'}` | `passes/${SeasonTone}`;
  width: number;
  height: number;
  /** From the edge to the paper. */
  border: number;
  /** The place of the button for the rules, which only windows with the option `buttonInfo` show. */
  info?: Parameters<typeof at>[0];
}

/** Between the edge of the paper and the content. */
const PADDING = 24;
const HEADER_ROOM = 70;
const FOOTER_ROOM = 60;

/** A carved frame around paper. The ribbon lies over its top, the buttons over its lower edge. */
export function woodWindow(look: WoodLook): Node {
  const margin = look.border + PADDING;
  const content = node({
    name: 'content',
    components: [
      filling({ left: margin, right: margin, top: margin + HEADER_ROOM, bottom: margin + FOOTER_ROOM }),
    ],
  });
  return framedWindow(look, [content], content);
}

/** A window as high as its content. */
export function adaptiveWoodWindow(look: Omit<WoodLook, 'height'>): Node {
  const { width, border } = look;
  const margin = border + PADDING;
  const content = node({
    name: 'content',
    width: width - 2 * margin,
    components: [make(Layout, { type: 'column', resize: 'container' })],
  });
  const body = node({
    name: 'body',
    width,
    components: [
      make(Layout, {
        type: 'column',
        resize: 'container',
        paddingTop: margin + HEADER_ROOM,
        paddingBottom: margin + FOOTER_ROOM,
      }),
    ],
    children: [content],
  });
  const window = framedWindow({ ...look, height: 0 }, [body], content);
  return window.attach(make(SizeOfComponent, { _source: body }));
}

/** A frame with `inside` in it. Layouts go into `places` and into the frame's own parts, such as `header`. */
export function framedWindow(
  { frame, width, height, border, info: infoPlace = { left: -4, top: -4 } }: WoodLook,
  inside: readonly Node[],
  ...places: readonly Node[]
): Node {
  // Catches the taps on the window itself, so that only those outside close it.
  const wood = node({
    name: 'frame',
    components: [sheet(`${frame}/frame`), filling(), make(Button)],
  });
  const closeArea = outside();
  const header = node({ name: 'header', height: 160, components: [at({ left: 0, right: 0, top: -36 })] });
  const character = node({ name: 'character', components: [at({ left: -40, bottom: border })] });
  const footer = node({ name: 'footer', components: [at({ horizontalCenter: 0, bottom: border / 2 + 4 })] });
  const purse = node({ name: 'purse', components: [at({ left: -56, top: 28 })] });
  const close = closeButton({ components: [at({ right: -34, top: -34 })] });
  const info = infoButton({ active: false, components: [at(infoPlace)] });
  const window = make(LocalWindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _hasButtonInfo: true,
    _buttonInfo: info,
    _layoutHolders: holders(header, character, footer, purse, ...places),
  });
  callOnTap(close, window, 'emitEventClose');
  callOnTap(closeArea, window, 'emitOuterClose');
  callOnTap(info, window, 'emitEventInfo');
  return node({
    name: 'window',
    width,
    height,
    components: [window],
    children: [closeArea, wood, ...inside, character, header, footer, purse, close, info],
  });
}
