import { tryLanguage } from '#platform/page/tryLanguage';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

/** Sets the language, by default that of `?language=de`. Players needn't be able to choose it yet. */
export async function speak(language = new URLSearchParams(location.search).get('language')): Promise<void> {
  if (language) tryLanguage(language);
  await languageHelper.setLanguage(language ?? 'en');
}
