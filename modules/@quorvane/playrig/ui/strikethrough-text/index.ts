export * from './StrikethroughTextComponent';
