import { KeySpriteFrame } from '@quorvane/playrig';
import {
  Button,
  Component,
  component,
  EditBox,
  globalEvents,
  make,
  node,
  Sprite,
  SpriteFrame,
  system,
  Texture,
  view,
} from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { gameHelper } from '#scripts/legacy/components/services/gameHelper';
import { CounterBadgeComponent } from '../CounterBadgeComponent';
import { GrayscaleButtonComponent } from '../GrayscaleButtonComponent';
import { createTestScene, label, type TestLabel } from '../helpers/kit.fixture';
import { AdaptiveWidthSpriteComponent, AdaptiveWidthSpritesConfig } from './AdaptiveWidthSpriteComponent';
import { GroupSubscriptionController } from './GroupSubscriptionController';
import {
  InterfaceItemsLayoutSorterComponent,
  SortingNodesConfig,
} from './InterfaceItemsLayoutSorterComponent';
import { MakeOverStatusMetaComponent } from './MakeOverStatusMetaComponent';
import { MobileInputFixComponent } from './MobileInputFixComponent';
import { RoomPreviewComponent } from './RoomPreviewComponent';
import { RoomScreenshotButton } from './RoomScreenshotButton';
import { RoomScreenshotController } from './RoomScreenshotController';
import { StudioNameMetaComponent } from './StudioNameMetaComponent';
import { ViralController } from './ViralController';

@component('interfaceItemComponent')
class TestItem extends Component {
  id = '';
  isAvailable = true;
  isItemAvailable = () => this.isAvailable;
}

let kit: ReturnType<typeof createTestScene>;
const frames = [0, 1, 2].map((size) => new SpriteFrame(new Texture(size, size)));
const params: Record<string, unknown> = {};
const loadAsset = vi.fn(async ({ options }: { options: { roomId: number } }) => frames[options.roomId]);
beforeEach(() => {
  kit = createTestScene({
    gameHelper,
    userStorage: { getParam: (name: string) => params[name] },
    AssetsManager: { loadAsset },
    EventGameStorageAdapter: { load: (event: string) => ({ completed: event === 'makeover2' }) },
  });
});
afterEach(() => kit.close());

function anInterface(): { shown: string[]; sceneInterface: interfaceComponent } {
  const shown: string[] = [];
  return {
    shown,
    sceneInterface: { addLastShowedItem: (id: string) => shown.push(id) } as unknown as interfaceComponent,
  };
}

it('a friends button that can’t be pressed is grey and keeps its count', () => {
  const { shown, sceneInterface } = anInterface();
  const item = make(TestItem, { id: 'friends' });
  const gray = make(GrayscaleButtonComponent);
  kit.add(item, make(Button), gray);
  const badge = kit.add(make(CounterBadgeComponent));
  const friends = kit.add(
    make(ViralController, {
      _interfaceComponent: sceneInterface,
      _button: item as Component as interfaceItemComponent,
      _counter: badge,
    }),
  );
  friends.updateButton({ show: true, interactable: true, counter: 3, hint: '' });
  friends.updateButton({ show: false, interactable: false, counter: 9, hint: 'Level 5' });
  expect([item.node.active, item.getComponent(Button)!.interactable, gray.grayscale]).toEqual([
    false,
    false,
    true,
  ]);
  expect([badge.counter, shown]).toEqual([3, ['friends']]);
});

it('the photo button shows the reward for a photo, and the group button the icon of its network', () => {
  const { shown, sceneInterface } = anInterface();
  const [reward, text, icon] = [node(), label(), make(Sprite)];
  const button = kit.add(
    make(RoomScreenshotButton, { _rewardNode: reward, _rewardLabel: text }),
    make(TestItem, { id: 'photo' }),
  );
  const photo = kit.add(
    make(RoomScreenshotController, { _screenshotButton: button, _interfaceComponent: sceneInterface }),
  );
  photo.updateButton(true, 5);
  expect([reward.active, text.text]).toEqual([true, 'takePhotoHintReward 5']);
  photo.updateButton(false, 0);
  expect([reward.active, button.node.active, text.text, shown]).toEqual([
    false,
    false,
    'takePhotoHintReward 0',
    ['photo'],
  ]);
  const group = kit.add(
    make(GroupSubscriptionController, {
      _iconSprite: icon,
      _networks: [new KeySpriteFrame('vkontakte', frames[1])],
    }),
  );
  group.updateButton(true, 'vkontakte');
  group.updateButton(true, 'unknown');
  expect(icon.spriteFrame).toBe(frames[1]);
});

it('the studio has the name that the player gives it, and stars for finished makeovers', () => {
  const name = kit.add(make(StudioNameMetaComponent, { _studioName: label() }));
  expect((name._studioName as TestLabel).values).toEqual([' ']);
  params['studioName'] = 'Willow';
  globalEvents.emit('studioName:update');
  expect((name._studioName as TestLabel).text).toBe('Willow');
  const stars = [node({ active: false }), node({ active: false }), node({ active: false })];
  kit.add(make(MakeOverStatusMetaComponent, { _stars: stars }));
  expect(stars.map(({ active }) => active)).toEqual([false, true, false]);
});

it('the picture of a room is the one that was asked for last', async () => {
  const preview = kit.add(make(RoomPreviewComponent, { _sprite: make(Sprite) }));
  node({ components: [preview._sprite!] });
  let arrive = (_: SpriteFrame): void => {};
  loadAsset.mockImplementationOnce(() => new Promise((resolve) => (arrive = resolve)));
  const slow = preview.setPreview(1);
  expect(preview._sprite!.node.opacity).toBe(0);
  await preview.setPreview(2);
  expect(preview._sprite!.node.opacity).toBe(255);
  arrive(frames[1]!);
  await slow;
  expect(preview._sprite!.spriteFrame).toBe(frames[2]);
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  // If the next one can't be loaded, it stays.
  loadAsset.mockRejectedValueOnce(new Error('offline'));
  await preview.setPreview(1);
  expect([preview._sprite!.spriteFrame, error.mock.calls[0]![0]]).toEqual([
    frames[2],
    "Can't load room preview 1",
  ]);
  error.mockRestore();
});

it('a picture is chosen by the width of one other node, and removed if none fits', () => {
  const target = node({ width: 300 });
  const sizes = [0, 300, 500].map((least, index) => new AdaptiveWidthSpritesConfig(frames[index], least));
  const picture = kit.add(
    make(AdaptiveWidthSpriteComponent, { _spritesConfig: sizes, _widthTarget: target }),
  );
  const sprite = picture.getComponent(Sprite)!;
  expect(sprite.spriteFrame).toBe(frames[1]);
  target.width = 299;
  expect(sprite.spriteFrame).toBe(frames[0]);
  target.width = -1;
  expect(sprite.spriteFrame).toBeNull();
  expect(() => picture.setTarget(target)).toThrow('Target already set');
});

it('items that aren’t available are moved to the end of their row', () => {
  // "a" isn't available itself; of "b", the `activityNodeCheck` is inactive.
  const items = ['a', 'b', 'c'].map((id) => make(TestItem, { id, isAvailable: id !== 'a' }));
  const row = node({ children: items.map((item) => node({ name: item.id, components: [item] })) });
  const sorted = items.map(
    (item, index) =>
      new SortingNodesConfig(item as Component as interfaceItemComponent, node({ active: index !== 1 })),
  );
  kit.add(make(InterfaceItemsLayoutSorterComponent, { _sortingNodes: sorted }), row);
  kit.stage.advance(0.02);
  expect(row.children.map(({ name }) => name).join('')).toBe('cab');
});

describe('a text field on a phone', () => {
  afterEach(() => {
    system.isNative = false;
  });

  it('is lifted above the keyboard while it is used, and returns to its place', () => {
    system.isNative = true;
    const box = make(EditBox, { placeholder: 'Name' });
    const [field, background] = [node({ x: 5, height: 60, components: [box] }), node({ height: 80 })];
    const fix = make(MobileInputFixComponent, { _editBox: box, _editBoxBg: background });
    kit.add(
      node({ y: -300, components: [fix], children: [background, field] }).getComponent(
        MobileInputFixComponent,
      )!,
    );
    fix.onEditingDidBegan();
    const top = field.toWorld({ x: 0, y: 30 });
    expect([top.x, top.y, box.placeholder]).toEqual([
      view.visibleSize.width / 2,
      view.visibleSize.height,
      '',
    ]);
    // Behind a lifted field, the background is 10 units taller than before.
    expect([fix.node.active, background.height]).toEqual([false, 90]);
    // A lifted field comes back even if `isNative` has changed meanwhile.
    system.isNative = false;
    fix.onEditingDidEnded();
    expect([fix.node.active, background.height, field.x, field.parent, box.placeholder]).toEqual([
      true,
      80,
      5,
      fix.node,
      'Name',
    ]);
  });
});
