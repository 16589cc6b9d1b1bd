import { BlockInput, BlurBehind, Button, color, definePrefab, make, type Node, node } from '@quorvane/stage';
import { animatedBust } from '#assets/kit/bust';
import { FadeWithComponent } from '#assets/kit/FadeWithComponent';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, besideNotch, filling } from '#assets/kit/place';
import { pointingHand } from '#assets/kit/pointingHand';
import { StandStillComponent } from '#assets/kit/StandStillComponent';
import { text } from '#assets/kit/texts';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { DialogCharacterEntry } from '#scripts/legacy/components/dialogs/DialogCharacterEntry';
import { dialogManager } from '#scripts/legacy/components/dialogs/dialogManager';
import { MaskedBackground } from '#scripts/legacy/components/dialogs/MaskedBackground';
import { languageTranslator } from '#scripts/legacy/components/language/languageTranslator';
import { tutorialArrow } from '#scripts/legacy/components/view/tutorialArrow';

/** The width of the margin around the paper in which its picture has the shadow. */
const SHADOW = 34;
const PAPER = { width: 1800, height: 270, bottom: 24 };
const BUBBLE = { width: PAPER.width + 2 * SHADOW, height: PAPER.height + 2 * SHADOW };
/**
 * The whole picture of a speaker, which continues behind the paper. The eyes are 410 below the upper edge of
 * a phone's screen. `x` is measured from the speaker's node, which comes to rest near the side of the screen.
 */
const BUST = { height: 922, bottom: 144, x: 500 };

/**
 * Everything between the room and the player while a story is told: the characters and their words, and above
 * them what a tutorial highlights and points at. It must stand beside "Canvas", where the story looks for it.
 */
export default definePrefab(() => {
  const dialogPlayer = dialog();
  const backdrop = darkening(dialogPlayer);
  dialogPlayer.getComponent(dialogManager)!.maskedBackgroundNode = backdrop;
  const hand = pointingHand({ name: 'hand', active: false });
  return node({
    name: 'CinematicManager',
    components: [filling()],
    children: [
      backdrop,
      dialogPlayer,
      node({
        name: 'tutorialFrontLayer',
        components: [filling()],
        // Shows how furniture is moved.
        children: [pointingHand({ name: 'tutorialHandSofa', active: false })],
      }),
      node({
        name: 'tutorialArrow',
        components: [filling(), make(tutorialArrow, { visualNode: hand })],
        children: [hand],
      }),
    ],
  });
});

/** Never seen at present: dialogs have a `shade` of their own, and only wait until this one is ready. */
function darkening(dialogManagerNode: Node): Node {
  const background = node({
    name: 'background',
    active: false,
    components: [picture('backdrop/shade'), filling()],
  });
  return node({
    name: 'maskedBackground',
    components: [filling(), make(MaskedBackground, { dialogManagerNode, background })],
    children: [background],
  });
}

function dialog(): Node {
  const bubble = speechBubble();
  const leftCharacter = bust('leftCharacter', 1);
  const rightCharacter = bust('rightCharacter', -1);
  const skipButton = round('skip', 'cream', 'skip');
  skipButton.attach(besideNotch({ top: 40, right: 40 }));
  // Appears with the words, as a dialog may wait for rewards that are still flying.
  skipButton.attach(make(FadeWithComponent, { _leader: bubble.textField }));
  const manager = make(dialogManager, {
    ...bubble,
    lettersPerSecond: 24,
    colorOff: color('#d9d4dc'),
    scaleOff: 0.96,
    leftCharacter,
    rightCharacter,
    skipButton,
    characters: [
      new DialogCharacterEntry(dialogCharacters.Doravi, leftCharacter),
      new DialogCharacterEntry(dialogCharacters.Rirov, rightCharacter),
    ],
  });
  const shade = node({
    name: 'shade',
    components: [
      picture('backdrop/edge'),
      filling(),
      make(BlurBehind),
      make(FadeWithComponent, { _leader: bubble.textField }),
    ],
  });
  const dialogPlayer = node({
    name: 'dialogManager',
    components: [filling(), make(BlockInput, { enabled: false }), manager],
    children: [shade, leftCharacter, rightCharacter, bubble.dialogNode, skipButton],
  });
  callOnTap(skipButton, manager, 'onSkip');
  return dialogPlayer;
}

/** A speaker, mirrored if `side` is -1. The dialog player moves the node sideways. */
function bust(name: string, side: 1 | -1): Node {
  const { view, motion, layers } = animatedBust(BUST.height, BUST.x);
  return node({
    name,
    anchorX: 0,
    anchorY: 0,
    scaleX: side,
    active: false,
    components: [view, motion, at({ bottom: BUST.bottom })],
    children: layers,
  });
}

/** Some dialogs keep their words to one side, but the paper always reaches under both speakers. */
function speechBubble() {
  const translator = make(languageTranslator);
  const words = text('body', {
    name: 'words',
    label: { fontSize: 56, align: 'left', verticalAlign: 'center', overflow: 'clamp' },
    components: [translator, at({ left: 100, right: 200, top: 80, bottom: 54 })],
  });
  const nameLeft = plate('nameLeft', { left: 100 });
  const nameRight = plate('nameRight', { right: 100 });
  const tapHint = round('next', 'yellow', 'forward');
  tapHint.attach(at({ right: SHADOW + 32, bottom: SHADOW + 44 }));
  // Only a hint: the player can tap anywhere.
  tapHint.removeComponent(tapHint.getComponent(Button)!);
  const dialogBubble = node({
    name: 'bubble',
    ...BUBBLE,
    children: [words],
  });
  const paper = node({
    name: 'paper',
    ...BUBBLE,
    components: [sheet('bubbles/plain'), make(StandStillComponent)],
    children: [nameLeft, nameRight, tapHint],
  });
  const textField = node({ name: 'textField', ...BUBBLE, children: [paper, dialogBubble] });
  const dialogNode = node({
    name: 'DialogBlock',
    ...BUBBLE,
    components: [at({ bottom: PAPER.bottom - SHADOW, horizontalCenter: 0 })],
    children: [textField],
  });
  return { dialogNode, textField, dialogBubble, text: translator, nameLeft, nameRight, tapHint };
}

function plate(name: string, side: { left?: number; right?: number }): Node {
  const label = text('button', {
    name: 'text',
    y: 4,
    width: 240,
    height: 64,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
    components: [make(languageTranslator)],
  });
  return node({
    name,
    width: 300,
    height: 96,
    components: [sheet('bubbles/name'), at({ ...side, top: -14 })],
    children: [label],
  });
}

function round(name: string, paint: string, icon: string): Node {
  return node({
    name,
    width: 112,
    height: 112,
    components: [picture(`buttons/round-${paint}`), make(Button)],
    children: [node({ name: 'icon', y: 5, scale: 0.6, components: [picture(`icons/${icon}`)] })],
  });
}
