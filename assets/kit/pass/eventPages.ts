import { type LayoutOptions, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { Button, component, Layout, make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { filling } from '../place';
import { ZoomComponent } from './ZoomComponent';

/** A page that is only read. If it has no button, a tap anywhere closes it, even outside the window. */
@component('PageToReadComponent')
export class PageToReadComponent extends WindowLayoutComponent {
  _closesOnTap = true;

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    if (this._closesOnTap) this.window?.setOuterClose(true);
  }

  handleTap(): void {
    this.tellWindow(WindowComponent.EVENT_CLOSE);
  }
}

const STEP = { width: 470, height: 560 };

function step([sign, key]: Step, index: number): Node {
  const words = localText('body', {
    name: 'words',
    key,
    y: -136,
    width: STEP.width - 50,
    height: 220,
    label: { fontSize: 42, overflow: 'shrink' },
  });
  const number = localText('amount', {
    name: 'number',
    y: 2,
    label: { string: String(index + 1), fontSize: 44, wrap: false },
  });
  const badge = node({
    name: 'badge',
    x: 36 - STEP.width / 2,
    y: STEP.height / 2 - 36,
    components: [picture('passes/level-reached')],
    children: [number.node],
  });
  return node({
    name: 'step',
    ...STEP,
    components: [sheet('panels/parchment')],
    children: [
      node({ name: 'glow', y: 108, scale: 1.3, components: [picture('board/glow')] }),
      node({ name: 'sign', y: 108, width: 220, height: 220, components: [picture(sign)] }),
      words.node,
      badge,
    ],
  });
}

type Step = readonly [sign: string, key: TextKey];

/** Explains how an event is played, in a few pictures. */
export function steps(words: readonly Step[], closesOnTap = true): Node {
  const row = node({
    name: 'steps',
    height: STEP.height,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 })],
    children: words.map(step),
  });
  const zoom = make(ZoomComponent, { _width: words.length * (STEP.width + 40), _height: STEP.height + 40 });
  const layout = make(PageToReadComponent, { _closesOnTap: closesOnTap });
  const content = node({ name: 'zoom', components: [zoom], children: [row] });
  if (!closesOnTap) return node({ name: 'page', components: [filling(), layout], children: [content] });
  const touched = make(Button, { transition: 'none' });
  const page = node({ name: 'page', components: [filling(), layout, touched], children: [content] });
  callOnTap(page, layout, 'handleTap');
  return page;
}
