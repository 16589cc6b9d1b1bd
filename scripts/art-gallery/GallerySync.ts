import type { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import type { ArtGalleryGame } from './ArtGalleryGame';

/** The player's points, as they are saved. */
export interface Purse {
  getResource(id: number): number;
  setResource(id: number, amount: number, save?: boolean): void;
}

/** Keeps the event's record and the player's points in step with the picture. */
export class GallerySync {
  private lastSynced: number | null = null;

  constructor(
    private readonly game: ArtGalleryGame,
    private readonly event: ArtGalleryEventGame,
    private readonly purse: Purse,
  ) {}

  get storedPoints(): number {
    return this.purse.getResource(this.pointsId);
  }

  /** What is spent from now on is taken from the saved points. Returns them. */
  begin(): number {
    this.lastSynced = this.storedPoints;
    return this.lastSynced;
  }

  /**
   * Points that came from elsewhere meanwhile stay. Pixels and their price are saved together, so that neither
   * can get lost without the other; a picture that never loaded must not replace the saved one.
   */
  sync(): void {
    const { game, event, purse } = this;
    if (this.lastSynced === null || !game.isLoaded) return;
    const spent = this.lastSynced - game.getResourceAmount();
    event.setProgress(game.getCompressedProgress(), false);
    event.setComputedValues(game.getComputedValues(), false);
    purse.setResource(this.pointsId, Math.max(0, this.storedPoints - spent));
    game.setResourceAmount(this.begin());
  }

  /** A purchase or a reward. */
  syncIfChangedElsewhere(): void {
    if (this.lastSynced !== null && this.lastSynced !== this.storedPoints) this.sync();
  }

  private get pointsId(): number {
    return this.event.getConfig().pointsResourceType;
  }
}
