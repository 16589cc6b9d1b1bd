import { Component, component, globalEvents, globals, reportError, Widget } from '@quorvane/stage';
import { HudEvents } from '#scripts/common/HudEvents';
import { service } from '#scripts/common/services';
import { EventEnums } from '#scripts/configs/event-games/EventEnums';
import { getLocation } from '../../services/interfaceItems';
import { jump, type Offsets, SIDES, type Side, type Slide, slide } from './slide';

/** When both lists are given, only `banned` counts. */
function isAllowed<T>(present: () => readonly T[], allowed: readonly T[], banned: readonly T[]): boolean {
  if (banned.length > 0) return !present().some((one) => banned.includes(one));
  return allowed.length === 0 || present().some((one) => allowed.includes(one));
}

/** One button, counter or panel of a scene's interface: where it exists, and how it comes and goes. */
@component('interfaceItemComponent', { menu: 'Ruzid/Common/Interface/InterfaceItemComponent' })
export class interfaceItemComponent extends Component {
  /**
   * Names the item to code that finds it, locks it or lifts it above windows. Code that shows or hides it
   * uses the node's name, which is mostly the same.
   */
  id = '';
  /** It never moves; it can only be lifted above windows. */
  highlightOnly = false;
  /** Which sides of its widget move it, and how far it is from them in sight (show) and out of it (hide). */
  left = false;
  top = false;
  right = false;
  bottom = false;
  leftShowPosition = 0;
  topShowPosition = 0;
  rightShowPosition = 0;
  bottomShowPosition = 0;
  leftHidePosition = 0;
  topHidePosition = 0;
  rightHidePosition = 0;
  bottomHidePosition = 0;
  /** Positions are hundredths of the parent's size. */
  percentage = true;
  /** Seconds. */
  duration = 0.25;
  /** Numbers of events. */
  availableOnEvents: number[] = [];
  unavailableOnEvents: number[] = [];
  /** Config ids of rooms. */
  availableInRooms: number[] = [];
  unavailableInRooms: number[] = [];
  /** Names of scenes. */
  availableOnScenes: string[] = [];
  unavailableOnScenes: string[] = [];
  /** False: the interface ignores the lists above, and only lifts the item above windows. Not set yet. */
  controlsAvailabilityOnLoad = true;
  /** Found by the first slide. */
  widget: Widget | null = null;

  isItemAvailable(): boolean {
    const namesOf = (ids: readonly number[]) => ids.map((id) => String(EventEnums[id]));
    const events = () =>
      service('EventGameManager')
        .getActiveEvents()
        .map(({ eventName }) => eventName);
    return (
      isAllowed(events, namesOf(this.availableOnEvents), namesOf(this.unavailableOnEvents)) &&
      isAllowed(() => [globals.currentRoom?.configId], this.availableInRooms, this.unavailableInRooms) &&
      isAllowed(() => [getLocation()], this.availableOnScenes, this.unavailableOnScenes)
    );
  }

  /** Slides the item into the screen, or out of it. */
  showItem(isShown: boolean, withoutAnimation = false, done?: () => void): void {
    this.findWidget();
    this.move(isShown, withoutAnimation, done, {
      to: this.offsets(isShown ? 'ShowPosition' : 'HidePosition'),
      opacity: isShown ? 255 : 0,
      easing: isShown ? 'quartOut' : 'sineInOut',
      fade: { seconds: this.duration, easing: isShown ? 'quartOut' : 'sineInOut' },
    });
  }

  protected findWidget(): void {
    this.widget = this.getComponent(Widget);
    if (this.widget) this.widget.enabled = true;
  }

  protected get sides(): readonly Side[] {
    return SIDES.filter((side) => this[side]);
  }

  protected offsets(kind: 'ShowPosition' | 'HidePosition'): Offsets {
    return Object.fromEntries(this.sides.map((side) => [side, this[`${side}${kind}`]]));
  }

  protected move(
    isShown: boolean,
    withoutAnimation: boolean,
    done: (() => void) | undefined,
    slideOptions: Pick<Slide, 'to' | 'before' | 'after' | 'opacity' | 'easing' | 'fade'>,
  ): void {
    const { widget, percentage, duration: seconds } = this;
    const move: Slide = { item: this, widget, percentage, seconds, ...slideOptions };
    const finish = (): void => {
      const name = this.isValid ? this.node.name : '';
      globalEvents.emit(HudEvents.ITEM_MOVED, { name, state: isShown, withoutAnimation });
      done?.();
    };
    if (this.sides.length === 0) finish();
    else if (withoutAnimation || !widget) {
      jump(move);
      finish();
    } else slide(move).then(finish).catch(reportError);
  }
}
