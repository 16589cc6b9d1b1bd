export * from './BlockInput';
export * from './BlurBehind';
export * from './Button';
export * from './Camera';
export { ClickHandler } from './ClickHandler';
export * from './EditBox';
export * from './Graphics';
export {
  Label,
  LabelOutline,
  type TextAlign,
  type TextLine,
  type VerticalAlign,
} from './Label';
export * from './Layout';
export * from './Mask';
export * from './ProgressBar';
export { type PageParts, setPageParts } from './pageParts';
export { type Material, RenderComponent } from './RenderComponent';
export * from './RichText';
export type { RichTextPiece } from './RichTextPiece';
export * from './ScrollView';
export * from './Sprite';
export type { Shape } from './shapes';
export type { Overflow } from './text/layout';
export type { Outline } from './text/markup';
export { setDefaultFont, setTextMeasurer, type TextMeasurer } from './text/measure';
export * from './WebView';
export * from './Widget';
