import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { find, take } from '../actors';
import type { Cue, Story } from '../Story';
import { talk } from '../talk';

/** Doravi goes ashore with the fourth line, or at the end if the player skips the dialog. */
const entrance: Cue = async () => {
  let isAshore = false;
  const goAshore = (): void => {
    if (isAshore) return;
    isAshore = true;
    const scaleX = -Math.abs(find('Doravi')?.data?.scaleX ?? 1);
    take('Doravi', { position: { x: -350, y: -40 }, scaleX });
    // The room's next check also sorts anew who stands in front of whom.
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  };
  await talk('dialog_captain_jetty_entrance', { fromLine: { 4: goAshore } })();
  goAshore();
};

export const captainJetty: Story = {
  steps: {
    1: { play: entrance, movesOn: 'atEnd' },
    2: { when: 'cleaned', play: 'dialog_captain_jetty_after_cleaning', movesOn: 'atEnd' },
    3: { when: { task: 3 }, play: 'dialog_captain_jetty_drain_water', movesOn: 'atEnd' },
    4: { when: { task: 8 }, play: 'dialog_captain_jetty_rubber_ring', movesOn: 'atEnd' },
    // The next three dialogs are named after the group of tasks that they announce.
    5: { when: { group: 9 }, play: 'dialog_captain_jetty_taskgroup10', movesOn: 'atEnd' },
    6: { when: { group: 10 }, play: 'dialog_captain_jetty_taskgroup11', movesOn: 'atEnd' },
    7: { when: { group: 11 }, play: 'dialog_captain_jetty_taskgroup12', movesOn: 'atEnd' },
    8: { when: { group: 12 }, play: 'dialog_captain_jetty_packing', movesOn: 'atEnd' },
    // No step has the number 9. The others keep theirs, since saved games contain them.
    10: { when: 'finished', leaves: true },
  },
};
