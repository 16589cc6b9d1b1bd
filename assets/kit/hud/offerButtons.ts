import type { ActionId } from '@quorvane/playrig';
import { Button, Mask, make, type Node, node, Sprite } from '@quorvane/stage';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { roomPacks } from '#scripts/configs/general/roomPacks';
import { battlePassOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/battlePassOpenInterfaceMetaComponent';
import { eventOfferOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventOfferOpenInterfaceMetaComponent';
import { eventWithFreeOfferOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventWithFreeOfferOpenInterfaceMetaComponent';
import { limitedPacksOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/limitedPacksOpenInterfaceMetaComponent';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { RoomPreviewComponent } from '#scripts/meta/components/interface/RoomPreviewComponent';
import {
  RoomPackBadgeComponent,
  RoomPackBadgeConfig,
} from '#scripts/meta/components/offers/RoomPackBadgeComponent';
import { SingleShopOfferInterfaceComponent } from '#scripts/meta/components/offers/SingleShopOfferInterfaceComponent';
import { callOnTap } from '../merge/callOnTap';
import { interfaceItem } from '../panels/interfaceItem';
import { picture } from '../pictures';
import { alertSign, tag } from './eventButton';
import { eventOffers, type OfferPicture } from './offerPictures';
import { faceOf, ROUND_BUTTON_SIZE, ROUND_PICTURE_SIZE, roundButton } from './roundButton';

/** How far the plate with the time that is left hangs over the button's lower edge. */
const OVERHANG_BELOW = 24;
/** How far the sign that something waits sticks out at the top. */
const OVERHANG_ABOVE = 10;
/** The width of the plate with the time that is left. */
const OFFER_WIDTH = 168;
/** Four of them fit between the counters and the button that leads to the board. */
export const OFFER_HEIGHT = ROUND_BUTTON_SIZE + OVERHANG_BELOW + OVERHANG_ABOVE;

/** The battle passes with a button at the side of the screen. */
const PASSES = [
  'springBattlePass',
  'summerBattlePass',
  'autumnBattlePass',
  'winterBattlePass',
  'midSeasonBattlePass',
  'newYearBattlePass',
  'cashDashBattlePass',
] as const satisfies readonly (keyof typeof EventIds)[];

/** Passes whose ticket has a picture of its own. */
const TICKETS: { readonly [Pass in (typeof PASSES)[number]]?: string } = {
  cashDashBattlePass: 'emerald-ticket',
};

/** Offers that are bought link by link, some of them for free. */
const CHAINS: readonly string[] = ['endlessAdventure', 'adsAdventure', 'adsCinema'];

const look = (name: string, scale = 0.78): Node =>
  node({ name: 'look', y: 8, scale, components: [picture(name)] });

function passButton(event: (typeof PASSES)[number]): Node {
  const [timer, alert] = [tag('timer'), alertSign()];
  const baseAttentionIndicator = make(BaseAttentionIndicator, { _indicator: alert });
  const control = make(battlePassOpenInterfaceMetaComponent, {
    event: EventIds[event],
    showOnlyIfEventActive: true,
    baseAttentionIndicator,
    timerBg: timer.plate,
    timer: timer.label,
  });
  return roundButton(event, {
    paint: 'orange',
    control,
    handler: 'onClick',
    components: [
      baseAttentionIndicator,
      interfaceItem(event),
      // The lesson about this pass finds the button by its number: see `passLessons.ts`.
      ...(event === 'newYearBattlePass' ? [make(tutorialTargetMetaComponent, { ids: [1000] })] : []),
    ],
    children: [look(`passes/${TICKETS[event] ?? 'ticket'}`, 0.36), timer.plate, alert],
  });
}

function eventOfferButton([event, sign]: [string, OfferPicture]): Node {
  const [timer, accentIcon] = [tag('timer'), alertSign()];
  const fields = {
    event: EventIds[event as keyof typeof eventOffers],
    showOnlyIfEventActive: true,
    timerBg: timer.plate,
    timer: timer.label,
  };
  const control = CHAINS.includes(event)
    ? make(eventWithFreeOfferOpenInterfaceMetaComponent, { ...fields, accentIcon })
    : make(eventOfferOpenInterfaceMetaComponent, fields);
  return roundButton(`${event}Offer`, {
    paint: 'purple',
    control,
    handler: 'onEventOfferClick',
    children: [look(`offers/${sign}`), timer.plate, accentIcon],
  });
}

/** The two packs for beginners follow each other. The shop itself doesn't list them. */
const STARTERS = {
  starteroffer1: ACTIONS.SHOW_STARTER_PACK_1_WINDOW,
  starteroffer2: ACTIONS.SHOW_STARTER_PACK_2_WINDOW,
} as const;

function starterButton([_offerId, _openAction]: [string, ActionId]): Node {
  const timer = tag('timer');
  const control = make(SingleShopOfferInterfaceComponent, { _offerId, _openAction, _timer: timer.label });
  return roundButton(_offerId, {
    paint: 'green',
    control,
    handler: 'handleClick',
    children: [look('offers/starter'), timer.plate],
  });
}

function limitedPacksButton(): Node {
  const timer = tag('timer');
  const control = make(limitedPacksOpenInterfaceMetaComponent, { timer: timer.label });
  const button = roundButton('limitedPacks', {
    paint: 'blue',
    control,
    handler: 'onClick',
    children: [look('offers/limited'), timer.plate],
  });
  control.button = button;
  return button;
}

/** Leads to the pack for the player's latest room, and shows that room in the middle. */
function roomPackBadge(): Node {
  const sprite = make(Sprite);
  const preview = make(RoomPreviewComponent, { _sprite: sprite });
  const glass = node({
    name: 'glass',
    y: 8,
    width: 88,
    height: 88,
    components: [make(Mask, { type: 'ellipse' })],
    children: [node({ name: 'room', width: 240, height: 120, components: [sprite, preview] })],
  });
  const icon = node({
    name: 'icon',
    active: false,
    children: [
      faceOf('yellow'),
      glass,
      node({
        name: 'ring',
        y: 8,
        scale: ROUND_BUTTON_SIZE / ROUND_PICTURE_SIZE,
        components: [picture('offers/ring')],
      }),
      node({ name: 'sign', x: 40, y: -32, scale: 0.5, components: [picture('offers/starter')] }),
    ],
  });
  const button = make(Button, { transition: 'scale' });
  const tappable = node({
    name: 'button',
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    components: [button],
    children: [icon],
  });
  const badge = make(RoomPackBadgeComponent, {
    _config: Object.keys(roomPacks).map((room) => new RoomPackBadgeConfig(Number(room), icon)),
    _button: button,
    _preview: preview,
  });
  const root = node({
    name: 'roomPack',
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    components: [badge],
    children: [tappable],
  });
  callOnTap(tappable, badge, 'handleClick');
  return root;
}

/** Everything that is sold outside the shop itself; what isn't on sale is hidden. */
export function offerButtons(): Node[] {
  const buttons = [
    ...PASSES.map(passButton),
    ...Object.entries(eventOffers).map(eventOfferButton),
    ...Object.entries(STARTERS).map(starterButton),
    roomPackBadge(),
    limitedPacksButton(),
  ];
  for (const button of buttons) {
    button.setSize(OFFER_WIDTH, OFFER_HEIGHT);
    button.anchorY = (ROUND_BUTTON_SIZE / 2 + OVERHANG_BELOW) / OFFER_HEIGHT;
  }
  return buttons;
}
