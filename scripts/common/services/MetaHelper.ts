export type CountProgress = (completed: number, total: number) => void;
/** Called with the failure, if there was one. */
type Done = (result?: unknown) => void;
type PercentProgress = (percent: number, completed: number, total: number) => void;

/** Loads and releases what the decorated rooms need. */
export interface MetaHelper {
  getLastOpenRoom(): { roomId: number } | undefined;
  loadRoom(roomId: number, progress?: CountProgress): Promise<unknown>;
  loadItems(roomId: number, itemIds: readonly number[], progress?: CountProgress): Promise<unknown>;
  loadItemsViews(roomId: number, itemIds: readonly number[], progress?: CountProgress): Promise<unknown>;
  releaseRoom(roomId: number): Promise<void>;
  loadResourcesViews(resourceIds: readonly number[], done: Done, progress?: PercentProgress): void;
  loadMergeItemsViews(done: Done, progress?: PercentProgress): void;
  loadMetaTaskIconViews(done: Done, progress?: PercentProgress): void;
  hash(text: string): string;
  setAnimationSpeed(factor?: number): void;
}
