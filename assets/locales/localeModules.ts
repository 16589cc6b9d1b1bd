const files = import.meta.glob('./*/*.json');

/** The texts as modules of the bundle "resources": `locales/common/en` and so on. */
export const localeModules = {
  ...Object.fromEntries(
    Object.entries(files).map(([file, load]) => [file.replace('./', './resources/locales/'), load]),
  ),
  /** The dialogs are written in English, a script for each room. */
  './resources/locales/dialogs/en.ts': () => import('../dialogs/form/english'),
};
