import { service } from '#scripts/common/services';

/** For the few titles that are given as keys. All others are written in place. */
const words: Readonly<Record<string, string>> = {
  'controls-sdk-id': 'Platform id',
  'controls-inner-id': 'Record id',
  'controls-backend': 'Backend',
  'controls-sysLang': 'System language',
  'controls-sysLangCode': 'System language code',
  'controls-category-collection-game': 'Card collection',
  // "3*2|7" is card 3 twice, and card 7. The number before a colon is the pack.
  'controls-category-collection-game-collect-cards': 'Collect cards: "all" or 3*2|7',
  'controls-category-collection-game-collect-pack': 'Draw a pack: card-set-1 to card-set-5',
  'controls-category-collection-game-collect-custom-pack': 'Open a pack with cards: 3:1*2|15',
  'controls-category-collection-game-reset-halloween': 'Reset the Halloween season',
  'controls-category-collection-game-reset-winter2025': 'Reset the winter season',
  'controls-category-analytics-buffer-data': 'What is in it',
  'controls-category-analytics-buffer-add-event': 'Add an event',
  'controls-category-analytics-buffer-add-invalid-event': 'Add a broken event',
  'controls-category-analytics-buffer-add-event-placeholder': 'Its size in letters',
  'controls-category-analytics-buffer-enable-errors': 'Let uploads fail',
  'controls-category-analytics-buffer-disable-errors': 'Let uploads succeed',
  'controls-category-analytics-buffer-clear': 'Empty it',
};

/** A text that isn't a key is returned as it is. */
export const wordsFor = (key: string): string => service('languageHelper').get(key, words[key] ?? key);
