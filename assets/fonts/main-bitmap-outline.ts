// Replaces `main-bitmap` in labels with an outline. It is the same font: `LabelOutline` draws the outline.
export { default } from './main-bitmap';
