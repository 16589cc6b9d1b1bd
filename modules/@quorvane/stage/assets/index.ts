export { Asset, type AssetType } from './Asset';
export type { ArtFrame, ArtIndex, SoundPart } from './artFiles';
export type { Bundle } from './Bundle';
export type { BundleEntry, BundleIndex, BundleSource } from './BundleSource';
export { NotFoundError, splitAddress } from './BundleSource';
export { buildQuietly } from './buildQuietly';
export { bundles } from './bundles';
export { codeOnDemand, isCodeGone, isCodeStuck } from './codeOnDemand';
export { DownloadWatchdog } from './DownloadWatchdog';
export {
  type DownloadLimits,
  type DownloadPreset,
  downloads,
  isConnectionLost,
  isDownloading,
  untilConnectionLost,
} from './downloads';
export * from './Font';
export { type GameSourceOptions, gameSource, type Modules } from './gameSource';
export type { LoadProgress } from './LoadJob';
export * from './loadAsset';
export * from './media';
export { type MemoryBundles, memorySource } from './memorySource';
export { isDryRun, lookUpsOf } from './needs';
export * from './Prefab';
export { countArriving, currentPicturesShown, noteArrival, picturesShown } from './pendingPictures';
export { fetchQuietly, prepareQuietly, Sheet, setSheetPreparer } from './Sheet';
export { Atlas, type Insets, SpriteFrame } from './SpriteFrame';
export * from './Texture';
export { viewer } from './viewer';
