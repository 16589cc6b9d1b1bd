export * from './ScrollViewStickyItemComponent';
