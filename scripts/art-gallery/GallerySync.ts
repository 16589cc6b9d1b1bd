import type { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import type { ArtGalleryGame } from './ArtGalleryGame';

/** The player's points, as they are saved. */
export interface Purse {
  getResource(id: number): number;
  setResource(id: number, amount: number, save?: boolean): void;
}

/** Keeps the event's record and the player's points in step with the picture. */
export class GallerySync {
  private _lastSynced: number | null = null;

  constructor(
    private readonly _game: ArtGalleryGame,
    private readonly _event: ArtGalleryEventGame,
    private readonly _purse: Purse,
  ) {}

  get storedPoints(): number {
    return this._purse.getResource(this._pointsId);
  }

  /** What is spent from now on is taken from the saved points. Returns them. */
  begin(): number {
    this._lastSynced = this.storedPoints;
    return this._lastSynced;
  }

  /**
   * Points that came from elsewhere meanwhile stay. Pixels and their price are saved together, so that neither
   * can get lost without the other; a picture that never loaded must not replace the saved one.
   */
  sync(): void {
    const { _game: game, _event: event, _purse: purse } = this;
    if (this._lastSynced === null || !game.isLoaded) return;
    const spent = this._lastSynced - game.getResourceAmount();
    event.setProgress(game.getCompressedProgress(), false);
    event.setComputedValues(game.getComputedValues(), false);
    purse.setResource(this._pointsId, Math.max(0, this.storedPoints - spent));
    game.setResourceAmount(this.begin());
  }

  /** A purchase or a reward. */
  syncIfChangedElsewhere(): void {
    if (this._lastSynced !== null && this._lastSynced !== this.storedPoints) this.sync();
  }

  private get _pointsId(): number {
    return this._event.getConfig().pointsResourceType;
  }
}
