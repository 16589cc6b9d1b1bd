import { type Component, globalEvents, type Node } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { metaHelper } from '../../services/metaHelper';

export interface RewardIcon {
  readonly resource: number;
  readonly node: Node;
}

/** Creates icons, still invisible, above everything in the scene. Rewards without a picture are left out. */
export async function makeRewardIcons(
  rewards: readonly RewardRecord[],
  owner: Component,
): Promise<RewardIcon[]> {
  const loaded = await Promise.all(
    rewards.map(async ({ type: resource, mergeItemId }) => {
      const icon = await metaHelper.getResourceAsync(resource, { mergeItemId: mergeItemId ?? false });
      return icon ? [{ resource, node: icon.node }] : [];
    }),
  );
  // The scene may have gone meanwhile.
  const canvas = owner.isValid ? owner.node.scene?.canvas : null;
  const icons = canvas ? loaded.flat() : [];
  // An opening window hides the counters, so it also covers what flies to them. Only that has a `zIndex` here.
  const sink = (isOn: boolean, _items?: readonly string[], options?: { evenLocked?: boolean }): void => {
    if (isOn || !options?.evenLocked) return;
    for (const node of canvas?.children ?? []) if (node.zIndex > 0) node.group = null;
  };
  for (const { node } of icons) {
    Object.assign(node, { opacity: 0, active: true, group: 'topCamera' });
    canvas?.addChild(node, 10);
    globalEvents.on(InterfaceEvents.HIGHLIGHT, sink, node);
  }
  return icons;
}

/**
 * Returns where the icon lands, in its parent's coordinates; undefined if it flies nowhere, as while its
 * counter isn't shown.
 */
export function landingOf({ resource, node }: RewardIcon) {
  let landing: Readonly<{ x: number; y: number }> | undefined;
  metaHelper.getResourceEndPoint(resource, node, (point) => {
    landing = point;
  });
  return landing;
}
