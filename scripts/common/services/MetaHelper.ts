export type CountProgress = (completed: number, total: number) => void;
type Done = (error?: unknown) => void;

/** Loads and releases what the decorated rooms need. */
export interface MetaHelper {
  getLastOpenRoom(): { roomId: number };
  loadRoom(roomId: number, progress?: CountProgress): Promise<unknown>;
  loadItems(roomId: number, itemIds: readonly number[], progress?: CountProgress): Promise<unknown>;
  loadItemsViews(roomId: number, itemIds: readonly number[], progress?: CountProgress): Promise<unknown>;
  releaseRoom(roomId: number): Promise<void>;
  loadResourcesViews(resourceIds: readonly number[], done: Done, progress?: CountProgress): void;
  loadMergeItemsViews(done: Done, progress?: CountProgress): void;
  loadMetaTaskIconViews(done: Done, progress?: CountProgress): void;
  hash(text: string): string;
  setAnimationSpeed(factor?: number): void;
}
