import { bundles, director, instantiate, Prefab } from '@quorvane/stage';
import { ResourceIconComponent } from '../../components/ResourceIconComponent';
import type { GivenReward } from '../rewards/AddRewardToStorageAction';

const ICON_PREFAB = 'prefabs/interface/resource-icon';
const GAP = 150;
const SCALE = 2;

/**
 * Lays out the icons of rewards in a row in the middle of the screen. If the icons can't be loaded, returns
 * the rewards without them.
 */
export async function layOutRewards(rewards: readonly GivenReward[]): Promise<GivenReward[]> {
  let prefab: Prefab;
  try {
    prefab = await (await bundles.load('resources')).load(ICON_PREFAB, undefined, Prefab);
  } catch (error) {
    console.error('The icons of a reward could not be loaded:', error);
    return rewards.map((reward) => ({ ...reward }));
  }
  return rewards.map((reward, index) => {
    const animatedNode = instantiate(prefab);
    animatedNode.getComponent(ResourceIconComponent)?.setReward(reward);
    director.scene?.canvas.addChild(animatedNode);
    animatedNode.position = { x: GAP * (index - (rewards.length - 1) / 2), y: 0 };
    animatedNode.scale = SCALE;
    return { ...reward, animatedNode };
  });
}
