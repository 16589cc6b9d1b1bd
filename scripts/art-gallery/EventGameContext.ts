/** Holds the event that a scene is about to play, since a scene change can't hand anything over. */
export class EventGameContext<Event extends object = object> {
  private game: Event | null = null;

  setGame(game: Event | null): void {
    this.game = game;
  }

  getGame(): Event | null {
    return this.game;
  }
}
