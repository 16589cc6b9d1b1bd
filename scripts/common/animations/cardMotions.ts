import { director, type Node, type Tween, tween } from '@quorvane/stage';

/** Seconds. */
const FRAME = 1 / 30;

const scaled = (scaleX: number, scaleY = scaleX) => ({ scaleX, scaleY });

const play = <T extends object>(motion: Tween<T>): Promise<void> => motion.start().finished;

/** The card grows, then its content swings a little. Resolves on time, even if the card is destroyed. */
export async function animateCardAppear(card: Node, pulse?: Node | null, frame = FRAME): Promise<void> {
  card.scale = 0;
  // As long as all motions of `grow` together.
  const end = play(tween(director.scene?.canvas ?? card).delay(18 * frame));
  void grow(card, pulse ?? card, frame);
  await end;
}

async function grow(card: Node, pulse: Node, frame: number): Promise<void> {
  await play(tween(card).to(5 * frame, scaled(1), { easing: 'sineInOut' }));
  if (!pulse.isValid) return;
  pulse.scale = 1;
  const swing = tween(pulse).to(2 * frame, scaled(1.04));
  await play(swing.to(6 * frame, scaled(0.96)).to(5 * frame, scaled(1)));
}

/** The card stretches, then shrinks to nothing. */
export async function animateCardDisappear(card: Node, pulse: Node, frame = FRAME): Promise<void> {
  pulse.scale = 1;
  await play(tween(pulse).to(5 * frame, scaled(1.04, 1.16)));
  if (!card.isValid) return;
  card.scale = 1;
  await play(tween(card).to(5 * frame, scaled(0), { easing: 'sineInOut' }));
}
