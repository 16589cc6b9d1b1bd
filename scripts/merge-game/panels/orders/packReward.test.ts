import { Button, ClickHandler, make, node, Prefab, ScrollView } from '@quorvane/stage';
import { beforeEach, expect, test, vi } from 'vitest';
import { cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { CollectionGameInfoMessageLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameInfoMessageLayoutComponent';
import { openPanels, type Panels } from '../panels.fixture';
import { CollectionGameCardTaskRewardViewComponent } from './CollectionGameCardTaskRewardViewComponent';

let panels: Panels;
beforeEach(async () => {
  handIn.mockClear();
  panels = await openPanels();
  panels.services['EventGameManager'] = {
    getEventByName: () => ({
      isActive: true,
      getConfig: () => cardSeasons.travel2025.config,
      getPackByMergeItem: () => ({ getStars: () => 3, getSize: () => 4 }),
    }),
  };
});

const bubble = new Prefab(() => {
  const stars = node({ name: 'stars', children: Array.from({ length: 5 }, () => node()) });
  const message = make(CollectionGameInfoMessageLayoutComponent, { _starsRoot: stars });
  return node({ name: 'bubble', opacity: 0, active: false, components: [message], children: [stars] });
});

const handIn = vi.fn();

/** Opens a list with an order that pays a pack of cards. */
function openOrder() {
  const button = make(Button);
  const view = make(CollectionGameCardTaskRewardViewComponent, { _infoMessage: bubble, _button: button });
  const pack = node({ width: 50, height: 50, components: [button, view] });
  button.clickEvents.push(
    new ClickHandler({
      target: pack,
      component: 'CollectionGameCardTaskRewardViewComponent',
      handler: 'showInfoMessage',
    }),
  );
  const card = node({ width: 300, height: 200, components: [make(Button)], children: [pack] });
  card.on('click', handIn);
  const content = node({ width: 300, height: 900, children: [card] });
  const list = node({
    width: 300,
    height: 400,
    components: [make(ScrollView, { content })],
    children: [content],
  });
  panels.stage.canvas.addChild(list);
  view.setReward({
    type: 'resource',
    resource: resourcesEnum.mergeItem,
    amount: 1,
    mergeItemId: 'card-set-3',
    event: 'travel2025CollectionGame',
  });
  const shown = () => panels.stage.canvas.child('bubble');
  return { view, pack, list, shown };
}

test('a tap on a pack opens a bubble with its stars, which closes when the list is scrolled', () => {
  const { pack, list, shown } = openOrder();
  panels.stage.tap(pack);
  panels.stage.advance(0.3);
  expect([shown()?.opacity, shown()?.find('stars')?.children.length]).toEqual([255, 3]);
  expect(handIn).not.toHaveBeenCalled();
  list.getComponent(ScrollView)!.scrollToOffset({ x: 0, y: 100 });
  panels.stage.advance(0.3);
  expect(shown()?.opacity).toBe(0);
});

test('the bubble explains packs even while a room is updated', () => {
  const { pack, shown } = openOrder();
  panels.stage.tap(pack);
  shown()!.getComponent(CollectionGameInfoMessageLayoutComponent)!.showInfoWindow();
  const { showInfoWindowAction } = cardSeasons.travel2025.config;
  const options = { ignoreBlockingGameFlags: ['updatingRoomState'] };
  expect(panels.actions).toHaveBeenCalledExactlyOnceWith(showInfoWindowAction, options);
});

test('a tap on a pack hands in the order if it is ready', () => {
  const { view, pack, shown } = openOrder();
  view.updateState(true);
  panels.stage.tap(pack);
  expect([handIn.mock.calls.length, shown()]).toEqual([1, null]);
});
