import { readdirSync } from 'node:fs';
import { textsOf } from '#assets/dialogs/form/table';
import type { Script } from '#assets/dialogs/form/talk';

/** The English words of all dialogs, as a file to translate. */
const folder = new URL('../../assets/dialogs/', import.meta.url);
const files = readdirSync(folder).filter((file) => file.endsWith('.ts'));
const scripts = await Promise.all(
  files.map(async (file): Promise<Script> => (await import(new URL(file, folder).href)).default),
);
console.log(JSON.stringify(Object.fromEntries(scripts.flatMap(textsOf)), null, 2));
