import { color, LabelOutline, make, type Node, node } from '@quorvane/stage';
import type { SeasonTone } from '#scripts/configs/windows/emblems';
import { HeaderWindowLayoutComponent } from '#scripts/meta/windows/common/HeaderWindowLayoutComponent';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { at, edge, filling } from '../place';
import { seasonRibbon } from '../seasonRibbon';
import { closeButton, holders } from '../windowParts';

/**
 * The paper's distances from the top and the bottom of the screen, and the width of its frame. Tabs stand on
 * its upper edge, the pass's buy button on the lower one.
 */
export const PAPER = { top: 244, bottom: 84, border: 44 };

const place = (name: string): Node => node({ name, components: [filling(PAPER.border)] });

/** A full screen in the colours of a pass, with a page for each tab. */
export function passWindow(tone: SeasonTone): Node {
  const wallpaper = node({ name: 'wallpaper', components: [picture(`passes/${tone}/wallpaper`), filling()] });
  const [rewards, tasks] = [place('rewardsContent'), place('tasksContent')];
  const paper = node({
    name: 'paper',
    components: [
      sheet(`passes/${tone}/frame`),
      filling({ left: 28, right: 28, top: PAPER.top, bottom: PAPER.bottom }),
    ],
    children: [rewards, tasks],
  });
  const content = node({ name: 'content', components: [filling()] });
  const header = node({
    name: 'header',
    height: 160,
    components: [at({ left: 0, right: 0, top: 4 })],
    children: [seasonRibbon(tone)],
  });
  const character = node({ name: 'character', components: [at({ left: 0, bottom: 0 })] });
  const footer = node({ name: 'footer', components: [at({ horizontalCenter: 0, bottom: PAPER.bottom })] });
  const close = closeButton({ components: [at({ right: 28, top: 14 })] });
  // The part of the screen that is clear of the notch.
  const free = node({
    name: 'free',
    components: [filling(edge())],
    children: [paper, content, character, header, footer, close],
  });
  const window = make(MetaFullscreenWindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _layoutHolders: holders(header, content, character, footer, rewards, tasks),
  });
  callOnTap(close, window, 'emitEventClose');
  return node({
    name: 'window',
    components: [window],
    children: [wallpaper, free],
  });
}

/** The name of a pass; the ribbon belongs to the window. */
export function passHeader(): Node {
  const title = localText('title', {
    name: 'title',
    y: 13,
    width: 540,
    height: 96,
    label: { overflow: 'shrink', wrap: false },
  });
  title.node.getComponent(LabelOutline)!.color = color('#4d2a3c');
  return node({
    name: 'header',
    width: 760,
    height: 160,
    components: [at({ horizontalCenter: 0 }), make(HeaderWindowLayoutComponent, { _title: title.label })],
    children: [title.node],
  });
}
