import {
  type Action,
  type Button,
  call,
  delay,
  ease,
  fadeTo,
  forever,
  globalEvents,
  type Node,
  parallel,
  run,
  Sprite,
  scaleTo,
  sequence,
  stopAction,
} from '@quorvane/stage';
import { ask } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { RoomEvents } from '../RoomEvents';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { itemControlMetaComponent } from './itemControlMetaComponent';
import { pulse } from './MiniShopPanel';
import type { PanelFace } from './PlacementOptions';

type Done = () => void;
type Item = baseItemMetaComponent;

export interface FaceOptions {
  panel?: PanelFace | 'all';
  /** The interface of the room stays as it is. It makes way for the mini shop in any case. */
  skipInterface?: boolean;
  /** Also takes back the item on trial. */
  cancel?: boolean;
  /** The panel only makes way for a drag of its item, and comes back after it. */
  isDragged?: boolean;
  /** The item was bought just now: the camera stays on it while stars shine around it. */
  isBought?: boolean;
}

/** Seconds until the layout has put the buttons in their places. */
const LAYOUT_DELAY = 0.03;
const FADE_SECONDS = 0.08;

/** Shows and hides the panel's two faces, and what makes way for them on the screen. */
export class ControlPanelFaces {
  private readonly markMiniShop = busy.switch(GameFlags.MINI_SHOP_SHOWING);

  constructor(private readonly control: itemControlMetaComponent) {}

  /** Switches a face, or both, on or off. */
  async showPanel(state: boolean, options: FaceOptions = {}, callback?: Done): Promise<void> {
    const { panel = 'all', cancel, isBought, isDragged } = options;
    const faces: PanelFace[] = panel === 'all' ? ['controls', 'miniShop'] : [panel];
    if (this.control.isValid && (state || this.control.item !== false)) {
      this.control.showingPanel = true;
      try {
        if (!state && faces.includes('miniShop')) this.control.variants.zoomOut(isBought, isDragged);
        const clearing = this.makeWay(state, options);
        if (state) await this.prepare(faces);
        await Promise.all([clearing, ...faces.map((face) => this.moveFace(face, state))]);
        if (!state) this.close(faces, panel === 'all', isDragged);
        if (cancel) await this.control.cancel(this.control.item);
      } finally {
        this.control.showingPanel = false;
      }
    }
    callback?.();
  }

  /** Shows or hides the hand that says that the item can be dragged. */
  setMoveIconToItem(state: boolean, item: Item | null = this.control.selected): void {
    const { moveIcon, moveIconAnimationFrames: frames } = this.control;
    const sprite = moveIcon?.getComponent(Sprite);
    if (!moveIcon?.isValid || !sprite || frames.length === 0) return;
    stopAction(moveIcon, 'scaling');
    sprite.spriteFrame = frames[0];
    const isShown = state && Boolean(item?.isValid && !item.isStationary());
    moveIcon.active = isShown;
    moveIcon.setParent(isShown && item ? item.node : this.control.panel);
    if (!isShown) return;
    const steps = [...frames, ...frames.toReversed()].flatMap((frame) => [
      call(() => {
        sprite.spriteFrame = frame;
      }),
      delay(0.5 / frames.length),
    ]);
    void run(moveIcon, forever(sequence(...steps)), 'scaling');
  }

  private resetButtons(): void {
    this.setMoveIconToItem(false);
    const pulsing = [
      this.control.miniShopApplyButton?.node,
      this.control.controlsApplyButton?.node.child('icon'),
    ];
    for (const node of pulsing) {
      if (!node) continue;
      stopAction(node, 'scaling');
      node.scale = 1;
    }
    for (const button of this.buttons) if (button) button.node.active = false;
    this.control.variants.emptyMiniShop();
  }

  private get buttons(): (Button | null)[] {
    const { miniShopApplyButton, miniShopUnlockButton, controlsApplyButton, controlsCancelButton } =
      this.control;
    const { scalePlusButton, scaleMinusButton, mirrorButton, storageButton, miniShopButton } = this.control;
    const inShop = [miniShopApplyButton, miniShopUnlockButton, this.control.miniShopCloseButton];
    const decide = [controlsApplyButton, controlsCancelButton];
    const change = [scalePlusButton, scaleMinusButton, mirrorButton, storageButton, miniShopButton];
    return [...inShop, ...decide, ...change];
  }

  private async makeWay(state: boolean, options: FaceOptions): Promise<void> {
    const { panel = 'all', skipInterface, isDragged } = options;
    const characters = (isHidden: boolean) => ask(RoomEvents.HIDE_CHARACTERS, (onEnd) => [isHidden, onEnd]);
    const hideInterface = () => ask(InterfaceEvents.HIDE, (onEnd) => [{ silent: true, onEnd }]);
    if (state && panel === 'miniShop') {
      this.markMiniShop(true);
      globalEvents.emit(RoomEvents.UPDATE_TASKS_LIST);
      await Promise.all([characters(true), hideInterface()]);
    } else if (state && panel === 'controls' && !skipInterface) await hideInterface();
    else if (!state && panel !== 'controls' && !isDragged) {
      const showInterface = () =>
        ask(InterfaceEvents.SHOW, (onEnd) => [{ showPreviousItems: true, silent: true, onEnd }]);
      const isWhole = panel === 'all' && !skipInterface;
      await Promise.all([characters(false), isWhole ? showInterface() : null]);
    }
  }

  private async prepare(faces: readonly PanelFace[]): Promise<void> {
    if (this.control.panel) this.control.panel.active = true;
    for (const face of faces) {
      const node = this.control[face];
      if (node) node.active = true;
    }
    this.resetButtons();
    const item = this.control.selected;
    // After a purchase the camera stays close for a while, but the buttons are placed for the full view.
    if (!faces.includes('miniShop')) this.control.roomCamera?.rest();
    if (item && faces.includes('miniShop')) this.control.variants.fillMiniShop(item);
    if (item && faces.includes('controls')) this.setControls(item);
    await run(this.control.node, delay(LAYOUT_DELAY));
    // The smooth way from the first card to the selected one shows that there are more.
    this.control.scrollMiniShopToFirstItem();
    this.control.scrollMiniShopToSelectedItem();
    this.control.updateControlPanelPosition();
    // Again, as a room that has only just loaded may have led to another edge of the screen before.
    if (faces.includes('miniShop')) this.control.variants.fitScreen();
  }

  /** Shows the buttons for what the player can do with the item. */
  private setControls(item: Item): void {
    const { canBePutInStorage, disableMiniShop, mirrorable, movable, scalable } = itemFeatures;
    const show = (button: Button | null): void => {
      if (button) button.node.active = true;
    };
    const isApplied = item.isApplied();
    if (!item.data?.preInstalled) {
      if (item.isOnTrial()) {
        show(this.control.controlsApplyButton);
        show(this.control.controlsCancelButton);
        const icon = this.control.controlsApplyButton?.node.child('icon');
        if (icon) pulse(icon, 0.8);
      } else if (!item.hasFeatures([disableMiniShop]) && this.control.variants.getVariants(item).length > 1)
        show(this.control.miniShopButton);
    }
    if (item.hasFeatures([movable]) && !isApplied) this.setMoveIconToItem(true);
    if (item.hasFeatures([scalable])) {
      show(this.control.scalePlusButton);
      show(this.control.scaleMinusButton);
    }
    if (item.hasFeatures([mirrorable])) show(this.control.mirrorButton);
    const isDecoration = item.config?.group === itemGroups.christmasDecoration;
    if (item.hasFeatures([canBePutInStorage]) && isDecoration && isApplied) show(this.control.storageButton);
  }

  private async moveFace(face: PanelFace, state: boolean): Promise<void> {
    const node = this.control[face];
    // The animation of a hidden node would never end.
    if (!node?.isLive) return;
    stopAction(node, 'showing');
    await run(
      node,
      face === 'miniShop' ? this.control.variants.slideMiniShop(node, state) : this.popControls(state),
      'showing',
    );
  }

  private popControls(state: boolean): Action {
    const scale = state ? this.control.panelOriginalScale : this.control.panelHideScale;
    return ease(parallel(fadeTo(FADE_SECONDS, state ? 255 : 0), scaleTo(FADE_SECONDS, scale)), 'sineIn');
  }

  private close(faces: readonly PanelFace[], isWhole: boolean, isDragged = false): void {
    if (!this.control.isValid) return;
    if (isWhole && this.control.panel) this.control.panel.active = false;
    for (const face of faces) {
      const node: Node | null = this.control[face];
      if (node) node.active = false;
    }
    // Nothing may interrupt a drag either: the player still has to decide.
    if (faces.includes('miniShop') && !isDragged) this.markMiniShop(false);
    this.resetButtons();
  }
}
