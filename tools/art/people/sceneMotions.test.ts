import type { SkeletonFile } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { characters } from '#scripts/configs/meta/characters';
import type { RoomKey } from '#scripts/configs/meta/rooms';
import { perform } from '#scripts/legacy/components/stories/cues';
import { launchers } from '#scripts/legacy/components/stories/launchers';
import { listOf, type Story } from '#scripts/legacy/components/stories/Story';
import { stories } from '#scripts/legacy/components/stories/stories';
import { finished, openStory, type TestStory } from '#scripts/legacy/components/stories/story.fixture';
import { soundSets } from '../sounds';
import { peopleSets } from '.';

const skeletons = Object.assign({}, ...peopleSets().map((set) => set.skeletons)) as Record<
  string,
  SkeletonFile
>;
const sounds = Object.keys(soundSets[0]!.sounds!);

const figures = Object.entries(characters).map(([item, { id }]) => {
  const name = item.replace('Character_', '');
  const folder = { Robin: 'Rirov', Farm_Competition_Horse_0: 'Horse' }[name] ?? name;
  return { id, name, motions: Object.keys(skeletons[`${folder}/figure`]?.animations ?? {}) };
});

/** Plays a story and returns the sounds and motions that it asks for but that don't exist. */
async function watch(room: RoomKey, play: (game: TestStory) => Promise<unknown>): Promise<string[]> {
  const game = await openStory(room, finished(room));
  game.invite();
  const missing = new Set<string>();
  for (const event of ['playSound', 'playMusic'])
    game.listen(event, (name: string) => {
      if (!sounds.includes(`sounds/ogg/${name}`)) missing.add(name);
    });
  for (const { id, name: who, motions } of figures) {
    // The fixture adds every character that is asked for to its cast.
    game.emit('roomCharacters:getCharacter', id, () => {});
    const character = game.cast[id]!;
    const { animateCustom } = character;
    character.animateCustom = (name, ...rest) => {
      if (!motions.includes(name)) missing.add(`${who}: ${name}`);
      animateCustom(name, ...rest);
    };
  }
  await play(game);
  game.close();
  return [...missing];
}

test.each(Object.entries(stories) as [RoomKey, Story][])(
  'the story of %s uses only motions and sounds that exist',
  async (room, { steps }) => {
    const tell = async (game: TestStory) => {
      // Each step is played, whether or not it is due.
      for (const { before, play, after } of Object.values(steps).flatMap((some) => listOf(some))) {
        let isOver = false;
        const scene = perform([...listOf(before), ...listOf(play), ...listOf(after)]).finally(() => {
          isOver = true;
        });
        for (let seconds = 0; seconds < 120 && !isOver; seconds++) await game.play(1);
        await scene;
      }
    };
    expect(await watch(room, tell)).toEqual([]);
  },
);

test.each(Object.keys(launchers) as (keyof typeof launchers)[])(
  '%s uses only motions and sounds that exist',
  async (name) => {
    const play = (game: TestStory) => {
      // This scene takes an object, all others a callback.
      void launchers[name](
        (name === 'launchFinishWorkDialog' ? { itemNeutralUpdate: () => {} } : () => {}) as never,
      );
      return game.play(60);
    };
    // Any room will do, as the fixture has every character.
    expect(await watch('artistGarret', play)).toEqual([]);
  },
);
