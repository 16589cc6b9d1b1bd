import { instantiate } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import roomProgress from '#assets/resources/prefabs/windows/layouts/awards/room-progress';
import { RoomProgressWindowLayoutComponent } from '#scripts/meta/windows/awards/RoomProgressWindowLayoutComponent';

test.each([10, 0])('the button for sharing a room shows a crystal only if that pays: %i', (rewardAmount) => {
  const stage = createStage();
  const content = stage.canvas.addChild(instantiate(roomProgress)).children[0]!;
  const layout = content.getComponent(RoomProgressWindowLayoutComponent)!;
  layout.setContent({ isAvailable: true, rewardAmount, rewardConfig: [] });
  expect([layout._shareButton!.node.isLive, layout._shareIcon!.isLive]).toEqual([true, rewardAmount > 0]);
  stage.destroy();
});
