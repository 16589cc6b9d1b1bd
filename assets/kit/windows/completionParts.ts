import { getAsset, instantiateFrom, Layout, make, type Node, node, Prefab } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';
import { GiftRow } from '../GiftRow';
import { GIFT } from '../gift';
import { localText } from '../localText';
import { MostWidthComponent } from '../MostWidthComponent';
import { sheet } from '../pictures';
import {
  awardsRays,
  besideGifts,
  GIFTS_WIDTH,
  MAIN_BUTTON_WIDTH,
  onLowerEdge,
  overButton,
} from './awardsParts';
import { emblem } from './emblems';

/** What the host of the celebration says. The bubble stays next to him, however wide the screen is. */
export function hostSpeech(key: TextKey | '' = '') {
  const message = localText('body', {
    name: 'message',
    key,
    x: 478,
    width: 780,
    height: 140,
    label: { fontSize: 50, overflow: 'shrink' },
  });
  const bubble = node({
    name: 'bubble',
    x: 330,
    anchorX: 0,
    width: 940,
    height: 210,
    components: [sheet('bubbles/left')],
    children: [message.node],
  });
  const place = node({ name: 'said', components: [besideGifts(570)], children: [bubble] });
  return { place, label: message.label };
}

/** The emblem of what has ended. With rays behind it, it would look like a gift. */
export function endedEmblem() {
  const shown = emblem(330);
  const place = node({ name: 'stage', components: [overButton()], children: [shown] });
  return { place, emblem: shown };
}

/** A row for gifts, filled by its `RewardsSetComponent`. `place` is hidden until there are any. */
export function celebratedGifts() {
  const row = instantiateFrom('resources/prefabs/interface/rewards');
  row.height = GIFT.size;
  row.attach(make(MostWidthComponent, { width: GIFTS_WIDTH })).attach(make(GiftRow));
  const rewards = row.getComponent(RewardsSetComponent)!;
  rewards._rewardPrefab = getAsset(Prefab, 'resources/prefabs/interface/gift-icon');
  rewards.setSpacingX(GIFT.step - GIFT.size);
  const place = node({
    name: 'gifts',
    active: false,
    components: [overButton()],
    children: [awardsRays(0), row],
  });
  return { place, row };
}

interface FooterButton {
  node: Node;
  control: ExtendedButtonControlComponent | null;
}

/**
 * Makes buttons for the lower edge. Returns the row that contains them, and each button by its name. Green
 * ones, which lead on, are wider. Buttons that a window hides take no room.
 */
export function footerButtons<Name extends string>(
  words: Readonly<Record<Name, readonly [style: string, label: TextKey]>>,
): { row: Node; buttons: Record<Name, FooterButton> } {
  const buttons = Object.entries<readonly [string, TextKey]>(words).map(([name, [style, label]]) => {
    const button = instantiateFrom('resources/prefabs/interface/button-large');
    const control = button.getComponent(ExtendedButtonControlComponent);
    button.name = name;
    control?.initialize({ style, label, width: style === 'green' ? MAIN_BUTTON_WIDTH : undefined });
    return [name, { node: button, control }] as const;
  });
  const row = node({
    name: 'buttons',
    height: 168,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 }), onLowerEdge()],
    children: buttons.map(([, button]) => button.node),
  });
  return { row, buttons: Object.fromEntries(buttons) as Record<Name, FooterButton> };
}
