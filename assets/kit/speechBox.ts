import { Hero, I18NLabel } from '@quorvane/playrig';
import { Button, make, type Node, node } from '@quorvane/stage';
import { type DialogCharacter, dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { HMSingleViewDialogComponent } from '#scripts/merge-game/presentation/toolkit/dialogs';
import { BustSpeaker } from './BustSpeaker';
import { animatedBust } from './bust';
import { localText } from './localText';
import { picture, sheet } from './pictures';
import { text } from './texts';

const WIDTH = 1240;
const BUST_HEIGHT = 448;
const PAPER_HEIGHT = 256;
/** Between the paper and the edge of its picture, for the shadow. */
const MARGIN = 34;

/** Tutorials use another name for Rirov. */
const OTHER_NAMES: Partial<Record<DialogCharacter, string>> = { Rirov: 'robin' };

/**
 * A character who leans on a sheet of paper with their words. If there is no text for the character's name, the
 * name itself is shown.
 */
export function speechBox(): Node {
  const names = Object.keys(dialogCharacters) as DialogCharacter[];
  const heroes = names.flatMap((name) => {
    const figure = bust(name);
    const keys = [name.toLowerCase(), OTHER_NAMES[name] ?? []].flat();
    return keys.map((key) => new Hero(key, figure, name));
  });
  const figures = [...new Set(heroes.map(({ node: figure }) => figure!))];
  const words = speech();
  const plate = namePlate();
  const skip = skipButton();
  const paper = node({
    name: 'paper',
    y: (PAPER_HEIGHT - BUST_HEIGHT) / 2,
    width: WIDTH + 2 * MARGIN,
    height: PAPER_HEIGHT + 2 * MARGIN,
    components: [sheet('bubbles/plain')],
  });
  return node({
    name: 'dialog',
    width: WIDTH,
    height: BUST_HEIGHT,
    components: [
      make(HMSingleViewDialogComponent, {
        _heroes: heroes,
        _heroName: plate.getComponentInChildren(I18NLabel),
        _label: words.label,
        _buttonSkip: skip,
      }),
    ],
    children: [paper, ...figures, words.node, plate, skip],
  });
}

function bust(name: DialogCharacter): Node {
  const { view, motion, layers } = animatedBust(BUST_HEIGHT);
  return node({
    name,
    x: 190 - WIDTH / 2,
    y: 6 - BUST_HEIGHT / 2,
    active: false,
    components: [view, motion, make(BustSpeaker, { _character: name })],
    children: layers,
  });
}

/** Long speeches get smaller letters. */
function speech() {
  return localText('body', {
    name: 'speech',
    x: 164,
    y: (PAPER_HEIGHT - BUST_HEIGHT) / 2 - 6,
    width: 790,
    height: 196,
    label: { align: 'left', verticalAlign: 'center', fontSize: 50, overflow: 'shrink' },
  });
}

function namePlate(): Node {
  const name = text('button', {
    name: 'name',
    y: 4,
    width: 220,
    height: 60,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
    components: [make(I18NLabel)],
  });
  return node({
    name: 'plate',
    x: -92,
    y: PAPER_HEIGHT - BUST_HEIGHT / 2 + 8,
    width: 280,
    height: 92,
    components: [sheet('bubbles/name')],
    children: [name],
  });
}

function skipButton(): Node {
  return node({
    name: 'skip',
    x: WIDTH / 2 - 30,
    y: PAPER_HEIGHT - BUST_HEIGHT / 2 - 10,
    width: 112,
    height: 112,
    active: false,
    components: [picture('buttons/round-cream'), make(Button)],
    children: [node({ name: 'icon', y: 5, scale: 0.6, components: [picture('icons/skip')] })],
  });
}
