import { tryLanguage } from '#platform/page/tryLanguage';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

/** Sets the language, even one players can't choose yet; by default that of `?language=de` or English. */
export async function speak(language = new URLSearchParams(location.search).get('language')): Promise<void> {
  if (language) tryLanguage(language);
  await languageHelper.setLanguage(language ?? 'en');
}
