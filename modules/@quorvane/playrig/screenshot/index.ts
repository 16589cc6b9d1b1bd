export * from './CanvasTexturePacker';
export * from './ScreenshotRenderer';
export * from './TexturePacker';
