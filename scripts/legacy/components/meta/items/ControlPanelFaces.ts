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
import { type FaceOptions, MiniShopPanel, pulse } from './MiniShopPanel';
import type { PanelFace } from './PlacementOptions';

type Done = () => void;
type Item = baseItemMetaComponent;

/** Seconds that the buttons need to lie where they belong. */
const LAYOUT = 0.03;
const FADE = 0.08;

/** The panel's two faces, and what makes way for them on the screen. */
export abstract class ControlPanelFaces extends MiniShopPanel {
  showingPanel = false;
  private readonly markMiniShop = busy.switch(GameFlags.MINI_SHOP_SHOWING);
  protected panelHideScale = 1;

  abstract cancel(item: Item | false | null, options?: { fitting?: boolean; onEnd?: Done }): Promise<void>;

  /** Switches a face, or both, on or off. */
  override async showPanel(state: boolean, options: FaceOptions = {}, callback?: Done): Promise<void> {
    const { panel = 'all', cancel } = options;
    const faces: PanelFace[] = panel === 'all' ? ['controls', 'miniShop'] : [panel];
    const isOpen = this.panel?.active === true;
    if (this.isValid && (state || isOpen)) {
      this.showingPanel = true;
      try {
        if (!state && faces.includes('miniShop') && !this.selected?.moved) this.lookAway();
        const surroundings = this.makeWay(state, options);
        if (state) await this.prepare(faces);
        await Promise.all([surroundings, ...faces.map((face) => this.moveFace(face, state))]);
        if (!state) this.close(faces, panel === 'all');
        const item = this.selected;
        if (!state && panel !== 'controls' && cancel && item && !item.isApplied() && !item.moved)
          await this.cancel(item);
      } finally {
        this.showingPanel = false;
      }
    }
    callback?.();
  }

  /** A hand that shows that the item can be dragged. */
  setMoveIconToItem(state: boolean, item: Item | false | null = this.selected): void {
    const { moveIcon, moveIconAnimationFrames: frames } = this;
    const sprite = moveIcon?.getComponent(Sprite);
    if (!moveIcon?.isValid || !sprite || frames.length === 0) return;
    stopAction(moveIcon, 'scaling');
    sprite.spriteFrame = frames[0];
    const isShown = state && Boolean(item !== false && item?.isValid && !item.isStationary());
    moveIcon.active = isShown;
    moveIcon.setParent(isShown && item ? item.node : this.panel);
    if (!isShown) return;
    const course = [...frames, ...frames.toReversed()].flatMap((frame) => [
      call(() => {
        sprite.spriteFrame = frame;
      }),
      delay(0.5 / frames.length),
    ]);
    void run(moveIcon, forever(sequence(...course)), 'scaling');
  }

  protected resetButtons(): void {
    this.setMoveIconToItem(false);
    const pulsing = [this.miniShopApplyButton?.node, this.controlsApplyButton?.node.child('icon')];
    for (const node of pulsing) {
      if (!node) continue;
      stopAction(node, 'scaling');
      node.scale = 1;
    }
    for (const button of this.buttons) if (button) button.node.active = false;
    this.emptyMiniShop();
  }

  private get buttons(): (Button | null)[] {
    const { miniShopApplyButton, miniShopUnlockButton, controlsApplyButton, controlsCancelButton } = this;
    const { scalePlusButton, scaleMinusButton, mirrorButton, storageButton, miniShopButton } = this;
    const inShop = [miniShopApplyButton, miniShopUnlockButton, this.miniShopCloseButton];
    const decide = [controlsApplyButton, controlsCancelButton];
    const change = [scalePlusButton, scaleMinusButton, mirrorButton, storageButton, miniShopButton];
    return [...inShop, ...decide, ...change];
  }

  private async makeWay(state: boolean, { panel = 'all', skipInterface }: FaceOptions): Promise<void> {
    const characters = (isHidden: boolean) => ask(RoomEvents.HIDE_CHARACTERS, (onEnd) => [isHidden, onEnd]);
    const hideInterface = () => ask(InterfaceEvents.HIDE, (onEnd) => [{ silent: true, onEnd }]);
    if (state && panel === 'miniShop') {
      this.markMiniShop(true);
      globalEvents.emit(RoomEvents.UPDATE_TASKS_LIST);
      await Promise.all([characters(true), hideInterface()]);
    } else if (state && panel === 'controls' && !skipInterface) await hideInterface();
    else if (!state && panel !== 'controls' && this.selected && !this.selected.moved) {
      const showInterface = (onEnd: Done) => [{ showPreviousItems: true, silent: true, onEnd }];
      const isWhole = panel === 'all' && !skipInterface;
      await Promise.all([characters(false), isWhole ? ask(InterfaceEvents.SHOW, showInterface) : null]);
    }
  }

  private async prepare(faces: readonly PanelFace[]): Promise<void> {
    if (this.panel) this.panel.active = true;
    for (const face of faces) {
      const node = this[face];
      if (node) node.active = true;
    }
    this.resetButtons();
    const item = this.selected;
    if (item && faces.includes('miniShop')) this.fillMiniShop(item);
    if (item && faces.includes('controls')) this.setControls(item);
    await run(this.node, delay(LAYOUT));
    this.scrollMiniShopToFirstItem();
    this.updateControlPanelPosition();
    if (faces.includes('miniShop')) this.lookCloser();
  }

  /** What the player can do with the item. */
  private setControls(item: Item): void {
    const { canBePutInStorage, disableMiniShop, mirrorable, movable, scalable } = itemFeatures;
    const show = (button: Button | null): void => {
      if (button) button.node.active = true;
    };
    const isApplied = item.isApplied();
    const returns = Object.keys(item.data?.returnItems ?? {}).length > 0;
    if (!item.data?.preInstalled) {
      if (!isApplied || returns) {
        show(this.controlsApplyButton);
        show(this.controlsCancelButton);
        const icon = this.controlsApplyButton?.node.child('icon');
        if (icon) pulse(icon, 0.8);
      } else if (!item.hasFeatures([disableMiniShop]) && this.getVariants(item).length > 1)
        show(this.miniShopButton);
    }
    if (item.hasFeatures([movable]) && !isApplied) this.setMoveIconToItem(true);
    if (item.hasFeatures([scalable])) {
      show(this.scalePlusButton);
      show(this.scaleMinusButton);
    }
    if (item.hasFeatures([mirrorable])) show(this.mirrorButton);
    const isDecoration = item.config?.group === itemGroups.christmasDecoration;
    if (item.hasFeatures([canBePutInStorage]) && isDecoration && isApplied) show(this.storageButton);
  }

  private async moveFace(face: PanelFace, state: boolean): Promise<void> {
    const node = this[face];
    // What isn't there would never come to its end.
    if (!node?.isLive) return;
    stopAction(node, 'showing');
    await run(
      node,
      face === 'miniShop' ? this.slideMiniShop(node, state) : this.popControls(state),
      'showing',
    );
  }

  private popControls(state: boolean): Action {
    const scale = state ? this.panelOriginalScale : this.panelHideScale;
    return ease(parallel(fadeTo(FADE, state ? 255 : 0), scaleTo(FADE, scale)), 'sineIn');
  }

  private close(faces: readonly PanelFace[], isWhole: boolean): void {
    if (!this.isValid) return;
    if (isWhole && this.panel) this.panel.active = false;
    for (const face of faces) {
      const node: Node | null = this[face];
      if (node) node.active = false;
    }
    if (faces.includes('miniShop')) this.markMiniShop(false);
    this.resetButtons();
  }
}
