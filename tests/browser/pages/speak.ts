import { tryLanguage } from '#platform/page/tryLanguage';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

/** `?language=de`, which may be a language that players can't choose yet. */
export async function speak(language = new URLSearchParams(location.search).get('language')): Promise<void> {
  if (language) tryLanguage(language);
  await languageHelper.setLanguage(language ?? 'en');
}
