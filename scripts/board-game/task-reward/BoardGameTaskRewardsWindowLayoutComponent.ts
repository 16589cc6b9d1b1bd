import {
  component,
  delay,
  fadeIn,
  type Node,
  parallel,
  run,
  scaleTo,
  sequence,
  tween,
  vec2,
} from '@quorvane/stage';
import {
  type RewardsWindowContent,
  RewardsWindowLayoutComponent,
} from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';

export interface TaskRewardsContent extends RewardsWindowContent {
  /** The new level of the building. */
  stars: number;
  /** Shows the building. */
  view?: Node | null;
}

/** Seconds until each part appears. */
const DELAYS = { building: 0.27, text: 1.07, reward: 1.27, footer: 1.5 };
/** A part appears in three steps of this many seconds. */
const STEP = 0.2;
const STAR = { delay: 0.8, seconds: 0.4 };

/**
 * Shows the new building, its stars and its reward, one by one. The editor's menu lists it under the name of
 * another layout.
 */
@component('BoardGameTaskRewardsWindowLayoutComponent', { menu: 'Windows/ManyTabsWindowLayoutComponent' })
export class BoardGameTaskRewardsWindowLayoutComponent extends RewardsWindowLayoutComponent {
  _header: Node | null = null;
  _stars: Node[] = [];
  _starsNode: Node | null = null;
  _building: Node | null = null;
  _reward: Node | null = null;
  _rewardText: Node | null = null;

  override setContent(content: TaskRewardsContent): void {
    super.setContent(content);
    const { stars, view } = content;
    if (view) this._building?.addChild(view);
    const footer = this.window?.getLayout('footer')?.node;
    // The prefab has hidden all other parts.
    if (footer) Object.assign(footer, { opacity: 0, scale: 0 });
    appear(this._header, 0);
    appear(this._building, DELAYS.building);
    appear(this._starsNode, DELAYS.building);
    appear(this._rewardText, DELAYS.text);
    appear(this._reward, DELAYS.reward);
    appear(footer, DELAYS.footer);
    for (const star of this._stars.slice(0, stars)) star.active = true;
    this.#flyIn(this._stars[stars - 1]);
  }

  /** Returns the nodes in the order of the rewards. */
  override getRewardsNode(): readonly Node[] {
    return this._reward?.children ?? [];
  }

  /** The newest star spins out of the building into its place. */
  #flyIn(star: Node | undefined): void {
    if (!star?.parent || !this._building) return;
    star.scale = 0;
    const { parent } = star;
    const building = this._building;
    tween(star)
      .delay(STAR.delay)
      .call(() => {
        star.position = parent.toLocal(building.toWorld(vec2()));
      })
      .to(STAR.seconds, { x: 0, y: 0, scaleX: 1, scaleY: 1, angle: -360 })
      .start();
  }
}

function appear(node: Node | null | undefined, wait: number): void {
  if (!node) return;
  const swell = sequence(scaleTo(STEP, 1.1), scaleTo(STEP, 0.95), scaleTo(STEP, 1));
  void run(node, sequence(delay(wait), parallel(fadeIn(STEP), swell)));
}
