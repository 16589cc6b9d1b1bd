import type { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import type { ArtGalleryGame } from './ArtGalleryGame';

/** The player's saved points. */
export interface Purse {
  getResource(id: number): number;
  setResource(id: number, amount: number): void;
}

/** Keeps the event's record and the player's points in step with the picture. */
export class GallerySync {
  private _lastSynced: number | null = null;

  constructor(
    private readonly _game: ArtGalleryGame,
    private readonly _event: ArtGalleryEventGame,
    private readonly _resources: Purse,
  ) {}

  get storedPoints(): number {
    return this._resources.getResource(this._pointsId);
  }

  /** Returns the saved points. What is spent from now on is deducted from them. */
  begin(): number {
    this._lastSynced = this.storedPoints;
    return this._lastSynced;
  }

  /**
   * Saves the picture together with its price, so that neither is lost without the other. Points that were
   * added elsewhere in the meantime are kept. A picture that never loaded must not replace the saved one.
   */
  sync(): void {
    const { _game: game, _event: event, _resources: resources } = this;
    if (this._lastSynced === null || !game.isLoaded) return;
    const spent = this._lastSynced - game.getResourceAmount();
    // `false` leaves the saving to `setResource`, which saves everything together.
    event.setProgress(game.getCompressedProgress(), false);
    event.setComputedValues(game.getComputedValues(), false);
    resources.setResource(this._pointsId, Math.max(0, this.storedPoints - spent));
    game.setResourceAmount(this.begin());
  }

  /** Syncs if a purchase or a reward has changed the saved points. */
  syncIfChangedElsewhere(): void {
    if (this._lastSynced !== null && this._lastSynced !== this.storedPoints) this.sync();
  }

  private get _pointsId(): number {
    return this._event.getConfig().pointsResourceType;
  }
}
