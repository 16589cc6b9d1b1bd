import { instantiateFrom, make, type Node, node, Sprite } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { rooms } from '#scripts/configs/meta/rooms';
import { eventChampionshipOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventChampionshipOpenInterfaceMetaComponent';
import { toyShopEventOpenButtonMetaComponent } from '#scripts/legacy/components/interface/events/toyShopEventOpenButtonMetaComponent';
import { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import type { metaSceneComponent } from '#scripts/legacy/components/room-scene/metaSceneComponent';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { ButtonHintComponent } from '#scripts/meta/components/ButtonHintComponent';
import { CounterBadgeComponent } from '#scripts/meta/components/CounterBadgeComponent';
import { GrayscaleButtonComponent } from '#scripts/meta/components/GrayscaleButtonComponent';
import { HintComponent } from '#scripts/meta/components/HintComponent';
import { GroupSubscriptionController } from '#scripts/meta/components/interface/GroupSubscriptionController';
import { MakeOverStatusMetaComponent } from '#scripts/meta/components/interface/MakeOverStatusMetaComponent';
import { RoomScreenshotButton } from '#scripts/meta/components/interface/RoomScreenshotButton';
import { RoomScreenshotController } from '#scripts/meta/components/interface/RoomScreenshotController';
import { ViralController } from '#scripts/meta/components/interface/ViralController';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { interfaceItem } from '../panels/interfaceItem';
import { picture, sheet } from '../pictures';
import { alertSign, tag } from './eventButton';
import { ROUND_BUTTON_SIZE, roundButton, roundTool } from './roundButton';
import { slides } from './slides';

/** From one button in a row to the next. */
const STEP = ROUND_BUTTON_SIZE + 12;
/** From the screen's edge: leaves room for the journal on the left, and for the shop on the right. */
export const SIDE_OFFSET = 438;
const SIZE = { width: ROUND_BUTTON_SIZE, height: ROUND_BUTTON_SIZE };

export function championshipButton(): Node {
  const timer = tag('timer');
  const control = make(eventChampionshipOpenInterfaceMetaComponent, {
    event: EventIds.championship,
    timerBg: timer.plate,
    timer: timer.label,
  });
  const cup = node({ name: 'look', y: 8, scale: 0.4, components: [picture('medals/cup-gold')] });
  return roundButton('championship', {
    paint: 'yellow',
    control,
    handler: 'onClick',
    components: [interfaceItem('championship')],
    children: [cup, timer.plate],
  });
}

/** Sells decorations for the winter fair. */
export function toyShopButton(): Node {
  const alert = alertSign();
  const iconNew = make(BaseAttentionIndicator, { _indicator: alert });
  const button = roundTool('button', 'pink', 'bag');
  // The story of the winter fair leads the player to the button by this number.
  const target = make(tutorialTargetMetaComponent, { ids: [16] });
  button.addChild(alert).attach(iconNew).attach(target);
  // The control hides the button, so it stands on another node to keep running.
  const control = make(toyShopEventOpenButtonMetaComponent, { event: EventIds.newYear, iconNew, button });
  callOnTap(button, control, 'onClick');
  const id = 'newYearToyShopOpenButton';
  const slideParts = slides(
    id,
    'bottom',
    20,
    { availableInRooms: [rooms.christmasCourtyard] },
    // Between it and the journal is the button that leads home.
    { left: SIDE_OFFSET + STEP },
  );
  return node({ name: id, ...SIZE, components: [control, ...slideParts], children: [button] });
}

/** Shows a star for each completed episode of a makeover. A tap tells what they pay. */
function makeoverButton(
  series: 'makeover' | 'makeoverRudur',
  availableInRooms: number[],
  control: Partial<Pick<MakeOverStatusMetaComponent, '_eventsNames' | '_action'>> = {},
): Node {
  const stars = [-38, 0, 38].map((x, index) =>
    node({
      name: `star-${index + 1}`,
      x,
      y: x ? -34 : -42,
      scale: 0.42,
      active: false,
      components: [picture(`resources/${series}1Level`)],
    }),
  );
  return roundButton('makeoverStatus', {
    paint: 'pink',
    icon: 'person',
    handler: 'onClick',
    control: make(MakeOverStatusMetaComponent, { _stars: stars, ...control }),
    // The third button at the top: in these rooms the next task takes the place at the bottom.
    components: slides('makeoverStatus', 'top', 14, { availableInRooms }, { left: 24 + 2 * STEP }),
    children: stars,
  });
}

/** A button for each of the two series of makeovers, in the series' own rooms. */
export const makeoverButtons = (): Node[] => [
  makeoverButton('makeover', [rooms.makeoverRoom1, rooms.makeoverRoom2, rooms.makeoverRoom3]),
  makeoverButton(
    'makeoverRudur',
    [rooms.makeoverRudurRoom1, rooms.makeoverRudurRoom2, rooms.makeoverRudurRoom3],
    {
      _eventsNames: [EventNames.MAKEOVER_RUDUR_1, EventNames.MAKEOVER_RUDUR_2, EventNames.MAKEOVER_RUDUR_3],
      _action: 'showMakeoverRudurStatusWindow',
    },
  ),
];

/** `column` is counted from the shop to the left: on the other side some rooms show their next task. */
const below = (id: string, column: number) =>
  slides(id, 'bottom', 20, {}, { right: SIDE_OFFSET + column * STEP });

/**
 * Adds the buttons for friends, photo and group. They are hidden until services show them; the scene passes
 * the controllers to these services.
 */
export function addSocialButtons(scene: metaSceneComponent, hud: Node): void {
  const _interfaceComponent = hud.getComponent(interfaceComponent);
  const friends = roundTool('friends', 'blue', 'friends');
  const photo = roundTool('photo', 'cream', 'camera');
  const group = roundTool('group', 'purple', 'share');
  // The service shows and hides the button; the interface moves the place around it.
  [friends, photo, group].forEach((button, column) => {
    button.active = false;
    button.attach(interfaceItem(button.name));
    const { name } = button;
    const place = node({ name, ...SIZE, components: below(name, column), children: [button] });
    hud.addChild(place);
    _interfaceComponent?.addItem(place);
  });

  const count = localText('button', { name: 'count', y: 3, label: { fontSize: 34, wrap: false } });
  const counter = make(CounterBadgeComponent, { _label: count.label });
  const badge = { name: 'badge', x: 50, y: 50, width: 60, height: 60 };
  friends.addChild(node({ ...badge, components: [sheet('badges/red'), counter], children: [count.node] }));
  const hint = instantiateFrom('resources/prefabs/interface/hint');
  hint.y = ROUND_BUTTON_SIZE;
  friends.addChild(hint);
  friends.attach(make(ButtonHintComponent, { _hint: hint.getComponent(HintComponent) }));
  friends.attach(make(GrayscaleButtonComponent, { _grayscaleItems: [friends.child('face')!] }));

  const gift = tag('gift');
  // Otherwise it would reach below the screen.
  gift.plate.y += 14;
  const gem = { name: 'gem', x: -58, y: 2, width: 52, height: 52 };
  gift.plate.addChild(node({ ...gem, components: [picture('resources/crystal')] }));
  photo.addChild(gift.plate);
  photo.attach(make(RoomScreenshotButton, { _rewardNode: gift.plate, _rewardLabel: gift.label }));

  scene.viralController = make(ViralController, {
    _interfaceComponent,
    _counter: counter,
    _button: friends.getComponent(interfaceItemComponent),
  });
  scene.screenshotController = make(RoomScreenshotController, {
    _interfaceComponent,
    _screenshotButton: photo.getComponent(RoomScreenshotButton),
  });
  scene.groupSubscriptionController = make(GroupSubscriptionController, {
    _groupSubscriptionButton: group,
    _iconSprite: group.getComponentInChildren(Sprite),
  });
  const controllers = [scene.viralController, scene.screenshotController, scene.groupSubscriptionController];
  hud.addChild(node({ name: 'services', components: controllers }));
  callOnTap(friends, scene, 'handleFriendsButtonClick');
  callOnTap(photo, scene, 'handleTakePhotoClick');
  callOnTap(group, scene, 'handleGroupSubscribeButtonClick');
}
