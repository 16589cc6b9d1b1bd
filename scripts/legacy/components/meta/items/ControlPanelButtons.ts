import { globalEvents } from '@quorvane/stage';
import { blockInput, finished, report } from '#scripts/common/ask';
import { config } from '#scripts/configs/config';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import type { itemControlMetaComponent, ShowOptions } from './itemControlMetaComponent';
import type { RoomItemRecord } from './RoomItemRecord';

const SCALE_STEP = 0.025;
const [SMALLEST, LARGEST] = [0.85, 1.15];

const clamp = (scale: number): number =>
  Math.min(LARGEST, Math.max(SMALLEST, Math.round(scale * 1000) / 1000));

/** What the panel's buttons do. Only one of them works at a time. */
export class ControlPanelButtons {
  constructor(private readonly control: itemControlMetaComponent) {}

  async onApply(): Promise<void> {
    const item = this.control.selected;
    if (!item || item.isApplied()) {
      this.control.show(false, false, { force: true });
      return;
    }
    // The characters only cheer for something new, not for a variant or something from the storage.
    const isNew = !item.isFromStorage() && !item.hasReplaced();
    const byMarker = this.control.itemMarkerId && this.control.itemMarkerId > 0 ? 1 : 0;
    await this.press(async () => {
      await this.closePanel({ force: true, applying: true });
      if (isNew) {
        globalEvents.emit(RoomEvents.LOOK_TO_ITEM, true, item);
        globalEvents.emit(RoomEvents.ANIMATE_APPROVAL);
      }
      const isBought = await this.control.itemsManager?.applyItem(item);
      if (isBought) reportItem('placed', item.itemConfigId, { byMarker, isToy: item.isToy() });
      else await this.control.cancel(item);
    });
  }

  async onCancel(): Promise<void> {
    const item = this.control.selected;
    if (!item) {
      this.control.show(false, false);
      return;
    }
    await this.press(async () => {
      await this.closePanel({ force: true, cancel: true });
      await this.control.cancel(item);
    });
  }

  async onPutInStorage(): Promise<void> {
    const item = this.control.selected;
    if (!item) {
      this.control.show(false, false);
      return;
    }
    await this.press(async () => {
      await this.closePanel({});
      reportItem('putInStorage', item.itemConfigId);
      await this.control.itemsManager?.placeInStorage(item.data, { animate: true, fullReset: true });
    });
  }

  onMirror(): void {
    this.reshape('mirror', (data) => {
      data.scaleX = -(data.scaleX || 1);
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
    const item = this.control.selected;
    if (!item?.data) {
      this.control.show(false, false);
      return;
    }
    if (this.control.buttonPressing) return;
    if (!item.data.scaleX) Object.assign(item.data, { scaleX: 1, scaleY: 1 });
    change(item.data);
    item.updateScale();
    // After a change of size, the panel follows a moment later: the player may press the button again.
    this.control.updateControlPanelPosition(type !== 'mirror');
    userStorage.save();
    reportItem(type, item.itemConfigId);
  }

  private closePanel(options: ShowOptions): Promise<void> {
    return finished((onEnd) => this.control.show(false, false, { ...options, onEnd }));
  }

  private async press(act: () => Promise<void>): Promise<void> {
    if (this.control.buttonPressing) return;
    this.control.buttonPressing = true;
    blockInput(true);
    try {
      await act();
    } finally {
      blockInput(false);
      this.control.buttonPressing = false;
    }
  }
}

export function reportItem(type: string, itemId: number, more: object = {}): void {
  const itemConfigName = config.meta.items[itemId];
  report('game:room:item', { type, itemConfigId: itemId, itemConfigName, ...more });
}
