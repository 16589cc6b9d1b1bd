export * from './TypableTextComponent';
