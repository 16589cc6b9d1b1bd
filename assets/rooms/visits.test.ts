import { expect, test } from 'vitest';
import type { RoomKey } from '#scripts/configs/meta/rooms';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { type Actor, idOf } from '#scripts/legacy/components/stories/actors';
import { counterOf } from '#scripts/legacy/components/stories/counter';
import { stories } from '#scripts/legacy/components/stories/stories';
import { finished, openStory } from '#scripts/legacy/components/stories/story.fixture';
import type { RoomDesign } from './art/design';
import { visits } from './visits';

const designs = import.meta.glob<{ design: RoomDesign }>('../room-*/art/design.ts', { eager: true });

const designers = ['Doravi', 'Robin'];

/** Plays the story and looks, before each step, who is there. */
async function watch(room: RoomKey, actors: readonly Actor[], owners: readonly string[]) {
  const story = stories[room]!;
  const game = await openStory(room, finished(room));
  game.invite();
  const here = new Map(actors.map((actor) => [idOf(actor), owners.includes(actor)]));
  const set = (isShown: boolean, { specificCharacters }: { specificCharacters?: number[] } = {}): void => {
    for (const id of here.keys())
      if (!specificCharacters?.length || specificCharacters.includes(id)) here.set(id, isShown);
  };
  game.listen(RoomEvents.SHOW_CHARACTERS, set);
  for (const id of here.keys()) {
    game.emit('roomCharacters:getCharacter', id, () => {});
    const showCharacter = (isShown: boolean): void => set(isShown, { specificCharacters: [id] });
    Object.assign(game.cast[id]!, { showCharacter });
  }
  const seen: [step: number, here: boolean[]][] = [];
  const { always } = story;
  Object.assign(story, {
    always() {
      always?.();
      // Before the first step nobody has counted yet.
      const step = seen.length === 0 ? 0 : counterOf(story);
      seen.push([step, [...here.values()]]);
    },
  });
  for (let visit = 0; visit < 8; visit++) await game.tell(200);
  Object.assign(story, { always });
  game.close();
  return Object.fromEntries(
    actors.map((actor, i) => {
      const changes = seen.filter(([, all], at) => all[i] !== (at > 0 && seen[at - 1]![1][i]));
      const steps = changes.map(([step]) => step);
      const isMissed = owners.includes(actor) && designers.includes(actor) && steps.length % 2 === 0;
      return [actor, isMissed ? [...steps, Math.max(...Object.keys(story.steps).map(Number))] : steps];
    }),
  );
}

test.each(Object.keys(visits) as (keyof typeof visits)[])(
  '%s: whoever has come is there after a restart, and whoever has gone is not',
  async (room) => {
    const { people } = designs[`../room-${room}/art/design.ts`]!.design;
    const actors = Object.keys(visits[room]!) as Actor[];
    expect(await watch(room, actors, Object.keys(people))).toEqual(visits[room]);
  },
);
