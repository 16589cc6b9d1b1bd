import { scripts } from '#assets/dialogs/form/scripts';
import { textsOf } from '#assets/dialogs/form/table';

type Texts = Readonly<Record<string, unknown>>;

/** What the characters say: keyed by dialog, then by the English words. */
type Spoken = Readonly<Record<string, Readonly<Record<string, string>>>>;

/**
 * Returns the texts of one language for each folder, by the keys that the game asks for. `files` are keyed by
 * path: "../common/de.json", "../dialogs/de/officeStudio.json".
 */
export function byFolder(files: Readonly<Record<string, unknown>>): Readonly<Record<string, Texts>> {
  const folders: Record<string, Texts> = {};
  const spoken: Record<string, Spoken[string]> = {};
  for (const [file, texts] of Object.entries(files)) {
    const [, folder = ''] = file.split('/');
    if (folder === 'dialogs') Object.assign(spoken, texts);
    else folders[folder] = texts as Texts;
  }
  return { ...folders, dialogs: dialogTexts(spoken) };
}

/** Lines without a translation get an empty text, for which the game shows the English one. */
function dialogTexts(spoken: Spoken): Texts {
  const dialogs = Object.values(scripts).flat();
  return Object.fromEntries(
    dialogs.flatMap((dialog) =>
      textsOf([dialog]).map(([key, english]) => [key, spoken[dialog.name]?.[english] ?? '']),
    ),
  );
}
