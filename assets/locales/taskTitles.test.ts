import { bundles, gameSource } from '@quorvane/stage';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { languages } from '#scripts/configs/general/languages';
import { roomTaskLists } from '#scripts/configs/roomTasksMetaConfigs/roomTaskLists';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { taskTitle } from '#scripts/meta/modules/meta-tasks/taskTitle';
import { widthOf } from '#tools/texts/compare';
import { readTexts } from '#tools/texts/locales';
import { localeModules } from './localeModules';

const rooms = Object.keys(roomTaskLists) as (keyof typeof roomTaskLists)[];

/** The largest width, by `widthOf`, of a title that a card shows without shrinking it. */
const MAX_WIDTH = 28;

beforeAll(() => {
  const fetch = async () => new Response('', { status: 404 });
  bundles.setSource(gameSource({ fetch, modules: localeModules }));
});
afterAll(() => {
  languageHelper.releaseLocale();
  bundles.setSource(null);
});

function titlesOf(key: (typeof rooms)[number]): string[] {
  const room = config.meta.roomsConfig[config.meta.rooms[key]];
  return Object.values(room.tasks).map((task) => languageHelper.get(taskTitle(room, task)));
}

describe.each(languages.availableLanguagesLocales)('in "%s"', (locale) => {
  beforeAll(() => languageHelper.loadLocale(locale));

  test.each(rooms)('%s: its tasks are short wishes, no two the same', (room) => {
    const titles = titlesOf(room);
    expect(titles.filter((title, index) => titles.indexOf(title) !== index)).toEqual([]);
    expect(titles.filter((title) => widthOf(title) > MAX_WIDTH)).toEqual([]);
    // A wish, such as "A warm floor", doesn't tell the player what to do.
    expect(titles.filter((title) => title.startsWith('Choose'))).toEqual([]);
  });
});

test.each(languages.availableLanguagesLocales)(
  'each task text of a room belongs to one of its tasks (%s)',
  (locale) => {
    const tasks = rooms.flatMap((room) =>
      Object.keys(roomTaskLists[room].tasks).map((id) => `${room}.${id}`),
    );
    expect(readTexts('rooms', locale).keys.filter((key) => !tasks.includes(key))).toEqual([]);
  },
);
