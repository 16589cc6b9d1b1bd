import { type Color, type Node, Sheet } from '@quorvane/stage';
import type { DialogLine } from '#scripts/common/DialogEvents';
import { sheetsComplete } from '#scripts/common/picturesReady';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { BustMotion } from '#scripts/meta/components/characters/BustMotion';
import {
  CharacterSpriteViewComponent,
  loadBustPicture,
} from '#scripts/meta/components/characters/CharacterSpriteViewComponent';
import { mathForAnimations } from '../view/mathForAnimations';

/** How a character looks while speaking or listening. */
export interface PortraitLook {
  color: Readonly<Color>;
  scale: number;
}

/** Where the left portrait stands, and where it comes from; the right one is its mirror image. */
const PLACE = -950;
const OUTSIDE = -1900;
/** A portrait this far from the middle is switched off. */
const OUT_OF_SIGHT = 1800;
/** Seconds for which a character stays in the place of one whose pictures are still missing. */
const LONGEST_CHANGE = 0.1;
/** How much a portrait's `slide` and `light` change in a second. */
const SLIDE_SPEED = 5;
const LIGHT_SPEED = 10;

interface Portrait {
  readonly node: Node;
  readonly view: CharacterSpriteViewComponent | null;
  readonly motion: BustMotion | null;
  isUsed: boolean;
  /** From 0, outside, to 1, in place. */
  slide: number;
  /** From 0, listening, to 1, speaking. */
  light: number;
}

/** Splits a side of a dialog's row, such as "Doravi_happy". */
export function readSide(side: string | undefined): [name: string, emotion: string] {
  const [name = '', emotion = ''] = (side ?? '').split('_');
  return [name, emotion];
}

/** Returns an empty text for a name that no character has. */
export const characterId = (name: string | undefined): number | '' =>
  Object.hasOwn(dialogCharacters, name ?? '') ? dialogCharacters[name as keyof typeof dialogCharacters] : '';

export const charactersOf = (lines: readonly DialogLine[]): string[] => {
  const names = lines.flatMap(({ Left, Right }) => [readSide(Left)[0], readSide(Right)[0]]);
  return [...new Set(names)].filter(Boolean);
};

/** Returns the layers that make up the portrait on one side of a row. */
function layersOf(side: string | undefined): [character: number, layer: string][] {
  const [name, emotion] = readSide(side);
  const character = characterId(name);
  if (character === '' || !emotion) return [];
  return ['body', emotion].map((layer) => [character, layer]);
}

/** Waits until the characters of this line can be drawn. */
export async function facesComplete({ Left, Right }: DialogLine): Promise<void> {
  const layers = [Left, Right].flatMap(layersOf);
  const pictures = await Promise.all(layers.map((layer) => loadBustPicture(...layer)));
  await sheetsComplete(pictures.map((picture) => picture?.texture));
}

/** Loads the faces in the order in which they are seen, so that later speakers are there in time. */
export async function fetchFaces(lines: readonly DialogLine[]): Promise<void> {
  for (const side of lines.flatMap(({ Left, Right }) => [Left, Right])) {
    try {
      for (const layer of layersOf(side)) {
        const picture = await loadBustPicture(...layer);
        if (picture?.texture instanceof Sheet) await picture.texture.fetchAhead();
      }
    } catch {
      // The error is reported when the face is needed.
    }
  }
}

/** The characters to the left and right of a speech bubble. */
export class Portraits {
  private readonly all: Portrait[];

  constructor(
    nodes: readonly Node[],
    private readonly speaking: PortraitLook,
    private readonly listening: PortraitLook,
  ) {
    this.all = nodes.map((node) => {
      const view = node.getComponent(CharacterSpriteViewComponent);
      const motion = node.getComponent(BustMotion);
      return { node, view, motion, isUsed: false, slide: 0, light: 0 };
    });
    for (const portrait of this.all) this.light(portrait);
  }

  /** Brings in the character of a row's side; an empty side sends the previous one away. */
  place(node: Node | null, side: string | undefined, isMirrored: boolean): void {
    const portrait = this.all.find((other) => other.node === node);
    if (!portrait) return;
    portrait.isUsed = Boolean(side);
    if (!side) return;
    const [name, emotion] = readSide(side);
    portrait.node.scaleX = Math.abs(portrait.node.scaleX) * (isMirrored ? -1 : 1);
    portrait.node.active = true;
    const { view, motion } = portrait;
    if (view?.emotion !== emotion || view.character !== characterId(name)) motion?.feel(emotion);
    if (view) changeFace(view, characterId(name), emotion);
  }

  /** Moves the mouth of the speaker, if any. */
  speak(speaker: number | ''): void {
    for (const { view, motion } of this.all)
      if (motion) motion.isSpeaking = speaker !== '' && view?.character === speaker;
  }

  /** Sends all characters away. */
  dismiss(): void {
    for (const portrait of this.all) {
      portrait.isUsed = false;
      portrait.view?.reset();
    }
  }

  /** Moves the portraits. Returns true when all have arrived, in place or outside. */
  slide(dt: number): boolean {
    for (const portrait of this.all) {
      const { node, isUsed } = portrait;
      portrait.slide = clamp(portrait.slide + (isUsed ? SLIDE_SPEED : -SLIDE_SPEED) * dt);
      const progress = mathForAnimations.evaluateCurve(portrait.slide);
      node.x = Math.sign(node.scaleX) * (OUTSIDE + (PLACE - OUTSIDE) * progress);
      node.active = Math.abs(node.x) < OUT_OF_SIGHT;
    }
    return this.all.every(({ slide, isUsed }) => slide === (isUsed ? 1 : 0));
  }

  /** Lights the portraits. Returns true when the speaker, if any, stands out and the others don't. */
  spotlight(dt: number, speaker: number | ''): boolean {
    const speaks = ({ view }: Portrait): boolean => speaker !== '' && view?.character === speaker;
    for (const portrait of this.all) {
      portrait.light = clamp(portrait.light + (speaks(portrait) ? LIGHT_SPEED : -LIGHT_SPEED) * dt);
      this.light(portrait);
    }
    return this.all.every((portrait) => portrait.light === (speaks(portrait) ? 1 : 0));
  }

  private light({ node, light }: Portrait): void {
    const { speaking, listening } = this;
    const blend = (off: number, on: number): number => off + (on - off) * light;
    const color = {
      r: blend(listening.color.r, speaking.color.r),
      g: blend(listening.color.g, speaking.color.g),
      b: blend(listening.color.b, speaking.color.b),
    };
    for (const part of [node, ...node.children]) part.color = color;
    const scale = blend(listening.scale, speaking.scale);
    node.setScale(scale * (Math.sign(node.scaleX) || 1), scale);
  }
}

const clamp = (share: number): number => Math.min(1, Math.max(0, share));

/**
 * While the new pictures are fetched, the old ones stay, but those of another character only for a moment.
 * Otherwise nobody would be there for a frame.
 */
function changeFace(view: CharacterSpriteViewComponent, character: number | '', emotion: string): void {
  const old = view.sprites.map((sprite) => ({ sprite, picture: sprite.spriteFrame }));
  void view.setCharacter(character, emotion);
  for (const { sprite, picture } of old) sprite.spriteFrame ??= picture;
  view.scheduleOnce(() => view.removeOthers(), LONGEST_CHANGE);
}
