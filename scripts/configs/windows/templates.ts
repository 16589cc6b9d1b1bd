import type { GameWindow } from './GameWindow';

const template = (path: string) => ({ prefab: `resources/prefabs/windows/templates/${path}` });

/** For windows that can only be closed by their own buttons. */
export const mustBeAnswered = { buttonClose: false, outerClose: false } as const;

/** Closes with the cross or a tap outside. */
const closable = { buttonClose: true, outerClose: true } as const;

/** Frames that windows name as their parent. */
export const windowTemplates = {
  wood: {
    ...template('wood-md/window'),
    width: 1560,
    height: 960,
    ...closable,
    layouts: { header: template('wood/header') },
  },
  woodSmall: {
    ...template('wood-small/window'),
    ...closable,
    layouts: { header: template('wood-small/header') },
  },
  /** As high as its content. */
  woodAdaptive: {
    ...template('wood-adaptive/window'),
    ...closable,
    layouts: { header: template('wood-adaptive/header') },
  },
  /** The frame of `wood` in the smaller size that its prefab has. */
  woodMedium: {
    ...template('wood-md/window'),
    buttonClose: true,
    layouts: {
      header: template('wood/header'),
      content: template('wood-md/content'),
      character: template('wood/character'),
    },
  },
  /** Has no frame. For rewards and other great moments, and for events that the player has lost. */
  celebration: { ...template('celebration/window'), buttonClose: false },
  fullscreen: { ...template('fullscreen/window'), buttonClose: true },
  fullscreenWithHeader: {
    ...template('fullscreen/window'),
    buttonClose: true,
    layouts: { header: template('fullscreen/header') },
  },
  /** A wall with cards in front of it. */
  shop: { ...template('shop/window'), buttonClose: true },
  /** Has places for the tabs "rewardsContent" and "tasksContent" too. */
  battlePass: {
    ...template('battle-pass/purple'),
    buttonClose: true,
    layouts: { header: template('battle-pass/header') },
  },
  cashDashBattlePass: {
    ...template('battle-pass/green'),
    buttonClose: true,
    layouts: { header: template('battle-pass/header') },
  },
  summerBoardGameBattlePassOfferTemplate: {
    ...template('board-game-battle-pass/summer/offer/window'),
    buttonClose: true,
    layouts: {
      header: template('board-game-battle-pass/summer/header'),
      content: template('board-game-battle-pass/content'),
      character: template('board-game-battle-pass/character'),
    },
  },
  /** Presents an event on a stage. Windows replace the prefab by the one in the event's colour. */
  event: {
    ...template('event/blue'),
    buttonClose: true,
    layouts: { header: template('battle-pass/header') },
  },
  /** For an event's offers. Here, too, windows choose the prefab by the event's colour. */
  eventOffer: {
    ...template('offer/blue'),
    buttonClose: true,
    layouts: { header: template('battle-pass/header') },
  },
  preciseThrowWindowTemplate: {
    ...template('precise-throw/window'),
    buttonClose: true,
    layouts: { header: template('fullscreen/header') },
  },
} satisfies Record<string, GameWindow>;
