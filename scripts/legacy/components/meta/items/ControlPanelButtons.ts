import { globalEvents } from '@quorvane/stage';
import { blockInput, finished } from '#scripts/common/ask';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import { ControlPanelShow, type ShowOptions } from './ControlPanelShow';
import type { RoomItemRecord } from './RoomItemRecord';

const SCALE_STEP = 0.025;
const [SMALLEST, LARGEST] = [0.85, 1.15];

const clamp = (scale: number): number =>
  Math.min(LARGEST, Math.max(SMALLEST, Math.round(scale * 1000) / 1000));

/** What the panel's buttons do. One at a time. */
export abstract class ControlPanelButtons extends ControlPanelShow {
  async onApply(): Promise<void> {
    const item = this.selected;
    if (!item || item.isApplied()) {
      this.show(false, false, { force: true });
      return;
    }
    const isNew = !item.isFromStorage() && Object.keys(item.data?.returnItems ?? {}).length === 0;
    const byMarker = this.itemMarkerId && this.itemMarkerId > 0 ? 1 : 0;
    await this.press(async () => {
      await this.closed({ force: true, applying: true });
      if (isNew) {
        globalEvents.emit(RoomEvents.LOOK_TO_ITEM, true, item);
        globalEvents.emit(RoomEvents.ANIMATE_APPROVAL);
      }
      const isBought = await this.itemsManager?.applyItem(item);
      if (isBought) this.tell('placed', item.itemConfigId, { byMarker, isToy: item.isToy() });
      else await this.cancel(item);
    });
  }

  async onCancel(): Promise<void> {
    const item = this.selected;
    if (!item) {
      this.show(false, false);
      return;
    }
    await this.press(async () => {
      await this.closed({ force: true, cancel: true });
      await this.cancel(item);
    });
  }

  async onPutInStorage(): Promise<void> {
    const item = this.selected;
    if (!item) {
      this.show(false, false);
      return;
    }
    await this.press(async () => {
      await this.closed({});
      this.tell('putInStorage', item.itemConfigId);
      await this.itemsManager?.placeInStorage(item.data, { animate: true, fullReset: true });
    });
  }

  onMirror(): void {
    this.reshape('mirror', (data) => {
      data.scaleX = 0 - (data.scaleX || 1);
    });
  }

  onScale(_event: unknown, direction: string): void {
    const step = direction === 'plus' ? SCALE_STEP : -SCALE_STEP;
    this.reshape(direction === 'plus' ? 'scaleUp' : 'scaleDown', (data) => {
      const { scaleX = 1, scaleY = 1 } = data;
      data.scaleX = clamp(Math.abs(scaleX) + step) * (scaleX < 0 ? -1 : 1);
      data.scaleY = clamp(scaleY + step);
    });
  }

  private reshape(type: string, change: (data: RoomItemRecord) => void): void {
    const item = this.selected;
    if (!item?.data) {
      this.show(false, false);
      return;
    }
    if (this.buttonPressing) return;
    if (!item.data.scaleX) Object.assign(item.data, { scaleX: 1, scaleY: 1 });
    change(item.data);
    item.updateScale();
    this.updateControlPanelPosition(type !== 'mirror');
    userStorage.save();
    this.tell(type, item.itemConfigId);
  }

  private closed(options: ShowOptions): Promise<void> {
    return finished((onEnd) => this.show(false, false, { ...options, onEnd }));
  }

  private async press(act: () => Promise<void>): Promise<void> {
    if (this.buttonPressing) return;
    this.buttonPressing = true;
    blockInput(true);
    try {
      await act();
    } finally {
      blockInput(false);
      this.buttonPressing = false;
    }
  }
}
