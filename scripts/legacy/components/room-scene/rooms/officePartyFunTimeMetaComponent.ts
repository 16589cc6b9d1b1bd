import { Component, component, globalEvents, type Node, type Skeleton } from '@quorvane/stage';
import { pauseWith } from '#scripts/common/waits';
import { playOnce } from '../../meta/items/taskAnimations/playOnce';

/** What the story tells the objects of a room in which a party is held. */
export const PartyEvents = {
  /** The party begins: the objects look different from now on. */
  START: 'officeParty:startFun',
  /** The party is over: the objects look as usual again. */
  END: 'officeParty:endFun',
  /** Robin plays one record at the console: callback. */
  PLAY: 'officeParty:robinDjPlay',
  /** Robin plays records at the console for some time: callback, seconds. */
  PLAY_LONG: 'officeParty:robinDjPlayLong',
} as const;

/** An object of the room that looks different during a party. */
@component('officePartyFunTimeMetaComponent')
export class officePartyFunTimeMetaComponent extends Component {
  /** Whether it is the disc jockey's console. */
  isConsole = false;
  /** The console with Robin, who plays in "consoleAction" and is gone in "consoleEmpty". */
  spine: Skeleton | null = null;
  /** Shown during the party. */
  spineNode: Node | null = null;
  /** Shown at any other time. */
  other: Node | null = null;

  override onLoad(): void {
    globalEvents.on(PartyEvents.START, () => this.show(true), this);
    globalEvents.on(PartyEvents.END, () => this.show(false), this);
    if (!this.isConsole) return;
    globalEvents.on(PartyEvents.PLAY, this.robinDjPlay, this);
    globalEvents.on(PartyEvents.PLAY_LONG, this.robinDjPlayLong, this);
  }

  robinDjPlay(callback?: () => void): void {
    const { spine } = this;
    const leaveConsole = (): void => {
      spine?.setAnimation(0, 'consoleEmpty', true);
      callback?.();
    };
    if (spine) playOnce(spine, 'consoleAction', leaveConsole);
    else leaveConsole();
  }

  async robinDjPlayLong(callback?: () => void, seconds = 0): Promise<void> {
    this.spine?.setAnimation(0, 'consoleAction', true);
    await pauseWith(this, seconds);
    this.spine?.setAnimation(0, 'consoleEmpty', true);
    callback?.();
  }

  private show(isParty: boolean): void {
    if (this.spineNode) this.spineNode.active = isParty;
    if (this.other) this.other.active = !isParty;
  }
}
