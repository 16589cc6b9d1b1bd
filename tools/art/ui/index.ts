import { languages } from '#scripts/configs/general/languages';
import { portraitPictures } from '../people/portraits';
import type { BundleRecipes } from '../recipe';
import { uiPictures } from './pictures';
import { uiSkeletons } from './skeletons';

const underUi = <T>(records: Record<string, T>) =>
  Object.fromEntries(Object.entries(records).map(([name, record]) => [`ui/${name}`, record]));

export const uiSets: BundleRecipes[] = [
  {
    bundle: 'resources',
    pictures: { ...underUi(uiPictures()), ...portraitPictures() },
    skeletons: Object.fromEntries(
      Object.entries(uiSkeletons).map(([name, file]) => [`ui/skeletons/${name}`, file]),
    ),
    // So that nobody adds a language without a flag.
    needed: languages.availableLanguagesLocales.map((locale) => `ui/flags/${locale}`),
  },
];
