/** Holds the event that a scene is about to play, since a scene change can't pass arguments. */
export class EventGameContext<Event extends object = object> {
  private _game: Event | null = null;

  setGame(game: Event | null): void {
    this._game = game;
  }

  getGame(): Event | null {
    return this._game;
  }
}
