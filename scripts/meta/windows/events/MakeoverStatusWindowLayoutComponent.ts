import { type IconComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, tween } from '@quorvane/stage';
import { FadeToAnimation } from '#scripts/animations/simpleMotions';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { play } from '../awards/entrance';
import type { PageOptions } from './PageOptions';

/** An episode that hasn't begun is "inProgress", too. */
export type EpisodeStatus = 'completed' | 'failed' | 'inProgress';

export interface MakeoverStatusContent {
  /** In the order of the episodes. */
  status: readonly EpisodeStatus[];
  /** Crystals for the episodes that are completed now. */
  reward: number;
  /** Crystals by the number of completed episodes, starting with none. */
  rewardArr: readonly number[];
}

/** Seconds of one turn. */
const TURN = 16;
/** Seconds until the first episode's sparkle flashes, and from one sparkle to the next. */
const [FIRST_FLASH, FLASH_INTERVAL] = [2.1, 0.33];

/** How the episodes of a makeover have ended so far, and what they pay. */
@component('MakeoverStatusWindowLayoutComponent', { menu: 'Windows/MakeoverStatusWindowLayoutComponent' })
export class MakeoverStatusWindowLayoutComponent extends WindowLayoutComponent {
  _episodes: LocalisedLabel[] = [];
  /** What one, two or three completed episodes pay. */
  _amounts: LocalisedLabel[] = [];
  _icons: IconComponent[] = [];
  _rewardAmount: LocalisedLabel | null = null;
  /** Light that turns behind the crystals. */
  _sheen: Node | null = null;
  _headersText: Node[] = [];
  /** Sparkles that flash on the episodes, one after another. */
  _shine: Node[] = [];
  /** The crystals fly from here. */
  _rubies: Node | null = null;
  _rubiesText: Node | null = null;
  _title: LocalisedLabel | null = null;

  override initialize(options: PageOptions = {}): void {
    super.initialize(options);
    if (options.title) this._title?.setString(options.title);
  }

  override setContent({ status, reward, rewardArr }: MakeoverStatusContent): void {
    for (const [index, label] of this._episodes.entries()) {
      this._icons[index]?.setIcon(status[index] ?? '');
      label.setString('numberedEpisode', [index + 1]);
    }
    this._rewardAmount?.setString('resourceAmount', [reward]);
    if (this._sheen) tween(this._sheen).to(TURN, { angle: -360 }).set({ angle: 0 }).forever().start();
    for (const [index, label] of this._amounts.entries()) showRaw(label, rewardArr[index + 1] ?? 0);
    for (const [index, node] of this._shine.entries()) burst(node, FIRST_FLASH + FLASH_INTERVAL * index);
  }

  /** Hides what is around the crystals, just before they fly. */
  rewardFade(): void {
    for (const targetNode of [this._rubiesText, this._sheen, ...this._headersText])
      play(new FadeToAnimation({ targetNode, duration: 0.2, fadeTo: 0 }).run());
  }

  getRewardNode(): Node | null {
    return this._rubies;
  }
}

function burst(node: Node, wait: number): void {
  tween(node).delay(wait).to(0.66, { angle: 45 }).start();
  tween(node)
    .delay(wait)
    .to(0.33, { opacity: 255, scaleX: 1.95, scaleY: 1.95 })
    .to(0.33, { opacity: 0, scaleX: 1.5, scaleY: 1.5 })
    .start();
}
