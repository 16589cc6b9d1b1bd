// Labels with an outline ask for this font. It is the same one, as `LabelOutline` draws the outline.
export { default } from './main-bitmap';
