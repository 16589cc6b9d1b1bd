import { DialogEvents } from '#scripts/common/DialogEvents';
import { service } from '#scripts/common/services';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { at, find } from '../actors';
import { exit, gather, join, tell } from '../cues';
import { leadTo, openTasks } from '../lead';
import type { Condition, Cue, Story, StoryStep } from '../Story';
import { talk } from '../talk';

const castle: StoryStep = { when: { placed: 'castlePart6' }, play: 'dialog_ny_upgrade_castle' };
const snowman: StoryStep = { when: { placed: 'snowmanPart5' }, play: 'dialog_ny_upgrade_snowman' };
const hasLevel: Condition = { resource: 'newYearLevel', atLeast: 1 };

const findPass = () =>
  service('EventGameManager').getEventByName<BattlePassEventGame>(EventNames.NEW_YEAR_BATTLE_PASS);

const isPassOffered = (): boolean => {
  const pass = findPass();
  // The lesson needs both: without the first one it says nothing, and the second one is what it points at.
  return Boolean(pass && !pass.hasBattlePass() && pass.isRewardAvailable(0) && pass.isRewardAvailable(1));
};

const showPass: Cue = () => service('tutorialMetaHelper').launchNewYearBattlePassTutorialChain(findPass());

/** Target id of the toy shop's button. */
const TOY_SHOP = 16;

const ravaduComes: Cue = () => {
  const ravadu = find('Ravadu');
  // Ravadu is a guest, whom the room keeps hidden until now.
  if (ravadu) ravadu.isAlwaysHidden = false;
  join('Ravadu', at(272, -66, 1, -1))();
};

export const christmasCourtyard: Story = {
  steps: {
    1: { play: 'dialog_ny_start', after: openTasks },
    2: [{ when: [hasLevel, isPassOffered], play: showPass }, { when: hasLevel }],
    3: { play: 'dialog_ny_place_tree', when: { placed: 'christmasTree' } },
    4: { play: 'dialog_ny_snowball_game_part_1', when: { placed: 'carouselPart1' } },
    5: { when: { group: 5 }, play: 'dialog_ny_snowball_game_part_2' },
    6: { when: { group: 10 }, play: 'dialog_ny_snowball_game_part_3' },
    7: {
      when: { group: 11 },
      play: ['dialog_ny_snowball_game_part_4', exit('Rudur'), 'dialog_ny_snowball_game_part_5'],
    },
    8: {
      when: { group: 12 },
      before: gather({
        Robin: at(-329, -69, 1.02, 1),
        Doravi: at(-271, -64.5, 1, 1),
        Rudur: at(-386.5, -84.5, 1.09, 1),
      }),
      play: ['dialog_ny_ravadu_part_1', ravaduComes, 'dialog_ny_ravadu_part_2'],
    },
    9: { when: { task: 22 }, play: 'dialog_ny_garland_part_1' },
    10: { when: { task: 23 }, play: 'dialog_ny_garland_part_2' },
    // Castle and snowman can be finished in either order.
    11: [
      { ...castle, next: 13 },
      { ...snowman, next: 12 },
    ],
    12: { ...castle, next: 14 },
    13: snowman,
    14: { play: 'dialog_ny_upgrade_carousel', when: { placed: 'carouselPart6' } },
    15: { play: 'dialog_ny_upgrade_sleigh', when: { placed: 'sleighPart6' } },
    16: {
      when: { group: 21 },
      play: [
        'dialog_ny_upgrade_tree_part_1',
        talk('dialog_ny_toyshop', {
          width: 1280,
          anchor: 1,
          afterLine: { 1: leadTo('newYearToyShopOpenButton', TOY_SHOP, 'bottomButtons') },
        }),
      ],
      keepsHudHidden: true,
    },
    17: {
      // The step before needed the same, so the last dialog follows it at once.
      when: { group: 21 },
      play: [
        // Otherwise the window of the toy shop, to which the player was just led, would cover the dialog.
        tell(DialogEvents.SET_GROUP, 'topCamera'),
        'dialog_ny_complete',
        tell(DialogEvents.SET_GROUP, 'default'),
      ],
    },
  },
};
