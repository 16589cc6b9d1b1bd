import { Component, component, type Node, type Tween, tween } from '@quorvane/stage';

/** An animation that can be stopped before its end. */
export interface Motion {
  tween: Tween<Node>;
  /** Stops the animation and restores the node. */
  stop(): void;
}

/** Seconds that the steps of each animation take, before they are scaled to the wanted duration. */
const SHOW = 0.3;
const HIDE = 0.2;
const BOUNCE_TIME = 0.8;
const JIGGLE_TIME = 1.05;

/**
 * Animates the cards, pages and arrows of an album. Durations are in seconds; `factor` multiplies the
 * changes of scale.
 */
@component('CollectionGameCardsWindowAnimationController')
export class CollectionGameCardsWindowAnimationController extends Component {
  animateShow(node: Node, duration: number, factor = 1, delay = 0): Tween<Node> {
    const timeScale = duration / SHOW;
    const { scale } = node;
    node.opacity = 0;
    node.scale -= 0.3 * factor;
    const grow = tween(node)
      .by(0.2 * timeScale, { scale: 0.5 * factor }, { easing: 'sineIn' })
      .by(0.1 * timeScale, { scale: -0.2 * factor }, { easing: 'sineOut' });
    return tween(node)
      .delay(delay)
      .parallel(tween(node).to(0.3 * timeScale, { opacity: 255 }, { easing: 'sineOut' }), grow)
      .set({ scale })
      .start();
  }

  /** Destroys the node at the end. */
  animateHide(node: Node, duration: number, factor = 1, delay = 0): Tween<Node> {
    const timeScale = duration / HIDE;
    return tween(node)
      .delay(delay)
      .parallel(
        tween(node).to(0.2 * timeScale, { opacity: 0 }, { easing: 'sineIn' }),
        tween(node).by(0.2 * timeScale, { scale: -0.5 * factor }, { easing: 'sineOut' }),
      )
      .removeSelf(true)
      .start();
  }

  animateBounce(node: Node, duration: number, factor = 1): Motion {
    const timeScale = duration / BOUNCE_TIME;
    const { scale } = node;
    const bounce = tween(node)
      .by(0.2 * timeScale, { scale: 0.2 * factor }, { easing: 'sineOut' })
      .by(0.3 * timeScale, { scale: -0.4 * factor }, { easing: 'sineIn' })
      .by(0.2 * timeScale, { scale: 0.3 * factor }, { easing: 'sineOut' })
      .by(0.1 * timeScale, { scale: -0.1 * factor }, { easing: 'sineIn' });
    return stoppable(node, bounce, { scale });
  }

  /** `angle` is in degrees. */
  animateJiggle(node: Node, duration: number, angle: number, delay = 0): Motion {
    const timeScale = duration / JIGGLE_TIME;
    const swing = Math.min(Math.max(angle, 0), 180);
    const jiggle = tween(node)
      .delay(delay)
      .by(0.3 * timeScale, { angle: -swing }, { easing: 'sineIn' })
      .by(0.3 * timeScale, { angle: 2 * swing }, { easing: 'sineOut' })
      .by(0.3 * timeScale, { angle: -2 * swing }, { easing: 'sineIn' })
      .by(0.15 * timeScale, { angle: swing }, { easing: 'sineOut' });
    return stoppable(node, jiggle, { angle: node.angle });
  }
}

function stoppable(node: Node, motion: Tween<Node>, start: { scale?: number; angle?: number }): Motion {
  return {
    tween: motion.set(start).start(),
    stop: () => {
      motion.stop();
      Object.assign(node, start);
    },
  };
}
