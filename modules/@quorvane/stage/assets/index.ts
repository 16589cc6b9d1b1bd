export { Asset, type AssetType } from './Asset';
export { countArriving, noteArrival, picturesShown, presentPicturesShown } from './arrivals';
export type { ArtFrame, ArtIndex, SoundPart } from './artFiles';
export type { Bundle } from './Bundle';
export type { BundleEntry, BundleIndex, BundleSource } from './BundleSource';
export { NotFoundError, splitAddress } from './BundleSource';
export { buildQuietly } from './buildQuietly';
export { bundles } from './bundles';
export { codeOnDemand, isCodeStuck } from './codeOnDemand';
export {
  type DownloadLimits,
  type DownloadPreset,
  downloads,
  isDownloading,
  isLineLost,
  untilLineLost,
} from './downloads';
export * from './Font';
export { type GameSourceOptions, gameSource, type Modules } from './gameSource';
export type { LoadProgress } from './LoadJob';
export * from './lookUp';
export * from './media';
export { type MemoryBundles, memorySource } from './memorySource';
export { isTrying, lookUpsOf } from './needs';
export { onlooker } from './onlooker';
export * from './Prefab';
export { bringQuietly, fetchQuietly, Sheet, setSheetBringing } from './Sheet';
export { SilenceWatch } from './SilenceWatch';
export { Atlas, type Insets, SpriteFrame } from './SpriteFrame';
export * from './Texture';
