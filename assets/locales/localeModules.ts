import { codeOnDemand } from '@quorvane/stage';
import { languages } from '#scripts/configs/general/languages';

const english = import.meta.glob('./*/en.json');
/** Each language is loaded as a whole when it is first needed. */
const others = import.meta.glob<Readonly<Record<string, object>>>('./languages/*.ts', { import: 'default' });

/** Languages besides English that have texts, even if only a few. */
export const startedLanguages: readonly string[] = Object.keys(others).map((file) =>
  file.replace(/^.*\/|\.ts$/g, ''),
);

/** The texts as modules of the bundle "resources": `locales/common/en` and so on. */
export const localeModules = {
  ...Object.fromEntries(
    Object.entries(english).map(([file, load]) => [
      file.replace('./', './resources/locales/'),
      codeOnDemand(load),
    ]),
  ),
  /** The dialogs are written in English, a script for each room. */
  './resources/locales/dialogs/en.ts': codeOnDemand(() => import('#assets/dialogs/form/english')),
  ...Object.fromEntries(
    Object.entries(others).flatMap(([file, load]) => {
      const fetchWhole = codeOnDemand(load);
      return languages.languageLocalesPaths.map((folder) => [
        file.replace('./languages', `./resources/locales/${folder}`),
        async () => ({ default: (await fetchWhole())[folder] ?? {} }),
      ]);
    }),
  ),
};
