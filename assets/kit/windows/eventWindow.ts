import { type Node, node } from '@quorvane/stage';
import type { Emblem, Scene, SeasonTone } from '#scripts/configs/windows/emblems';
import { localText } from '../localText';
import { picture } from '../pictures';
import { seasonRibbon } from '../seasonRibbon';
import { adaptiveWoodWindow, woodWindow } from '../woodWindow';
import { gameWindow } from './gameWindow';
import { timerPill } from './timerPill';

const BORDER = 34;
export const STAGE = { width: 1124, height: 376 };

/** How large somebody stands on it, and where, from its middle. */
export const EMBLEM = 340;
export const ON_STAGE = -6;

/** From the lower edge of the content down to the middle of the buttons. */
export const TO_BUTTONS = 97;

/** Where the middle of the stage is for content of that height. */
export const onStageAbove = (height: number): number => (height + STAGE.height) / 2;

/** Two lines below it. */
export const stageWords = (fields: Parameters<typeof localText>[1] = {}) =>
  localText('body', {
    name: 'message',
    width: 1040,
    height: 150,
    ...fields,
    label: { overflow: 'shrink' },
  });

/** Hangs on the lower edge of the stage. */
export function stageTimer(height: number) {
  const timer = timerPill('timer');
  timer.node.y = height / 2 - 12;
  return timer;
}

/** What an event is about stands on a stage, in its colours; below it there is room for words. */
export function eventWindow(tone: SeasonTone): Node {
  const stage = node({ name: 'stage', ...STAGE });
  const look = { frame: `passes/${tone}`, width: STAGE.width + 116, border: BORDER } as const;
  return withRibbon(adaptiveWoodWindow(look, stage), tone);
}

/** In the colours of an event, with room for what it sells. */
export const offerWindow = (tone: SeasonTone): Node =>
  withRibbon(woodWindow({ frame: `passes/${tone}`, width: 1760, height: 880, border: BORDER }), tone);

function withRibbon(plain: Node, tone: SeasonTone): Node {
  const window = gameWindow(plain);
  window.child('header')!.addChild(seasonRibbon(tone));
  return window;
}

/** For pages that always show the same. */
export function eventStage(scene: Scene, emblem?: Emblem): Node {
  const children = emblem
    ? [
        node({
          name: 'emblem',
          y: ON_STAGE,
          width: EMBLEM,
          height: EMBLEM,
          components: [picture(`emblems/${emblem}`)],
        }),
      ]
    : [];
  return node({ name: 'stage', ...STAGE, components: [picture(`passes/${scene}/stage`)], children });
}
