export * from './CursorComponent';
export * from './SpineCursorComponent';
