import { WindowConfig } from '#scripts/configs/windows/WindowConfig';

/** What these options of a window hold is shown, and not a name for the program. */
const shown = new Set([
  'title',
  'label',
  'text',
  'textKey',
  'warning',
  'letterContent',
  'emptyMessage',
  'itemLocale',
  'adsButtonLabel',
]);

function keysIn(options: object): string[] {
  return Object.entries(options).flatMap(([name, value]): string[] => {
    if (typeof value === 'object' && value !== null) return keysIn(value);
    return typeof value === 'string' && value && shown.has(name) ? [value] : [];
  });
}

/** The keys that the windows' records name, also those that are put together there. */
export const windowTexts = () => [...new Set(keysIn(WindowConfig))];
