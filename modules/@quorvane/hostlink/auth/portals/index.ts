export * from './CrazyGamesAuthProvider';
export * from './DialogCrazyGamesAuthProvider';
export * from './DialogMicrosoftStartAuthProvider';
export * from './DialogYandexGamesAuthProvider';
export * from './MicrosoftStartAuthProvider';
export * from './YandexGamesAuthProvider';
