import { InstanceBuilderDI, InstanceRawDI } from '@quorvane/corebits';
import { expect, it } from 'vitest';
import { shopWindows } from '#scripts/meta/actions/shop/ShopActionsConfig';
import { ShowBattlePassOfferWindowAction } from '#scripts/meta/actions/windows/battle-pass/ShowBattlePassOfferWindowAction';
import { EventOfferWindowAction } from '#scripts/meta/actions/windows/events/eventWindowActions';
import { LegacyOfferGroupContentBuilder } from '#scripts/meta/windows/shop/content/LegacyOfferGroupContentBuilder';
import { config } from '../config';
import type { ShopCategoryConfig } from '../general/ShopCategoryConfig';
import { ActionConfig } from './ActionConfig';

/** A window that sells the offers of a category. */
interface Seller {
  category: string;
  event?: string;
  /** If set, only these offers are sold there. */
  offers?: readonly string[];
}

interface Options {
  category?: string;
  event?: string;
  eventName?: string;
  eventGameName?: string;
  offersOrderResolver?: InstanceBuilderDI;
}

/** Returns the class that a recipe makes, and its arguments. */
function read(recipe: InstanceBuilderDI): { ctor?: { prototype: unknown }; args?: readonly unknown[] } {
  const settings = recipe.getCommands().filter((command) => command.type === 'setValue');
  return Object.fromEntries(settings.map(({ options }) => [options.property, options.value]));
}

/** `JSON.stringify` visits every recipe, even those inside others. */
function findSellers(): Seller[] {
  const sellers: Seller[] = [];
  JSON.stringify([ActionConfig, shopWindows], (_, value: unknown) => {
    // `config`, a class or the steps of a sequence: nothing that sells.
    if (value instanceof InstanceRawDI) return undefined;
    if (!(value instanceof InstanceBuilderDI)) return value;
    const { ctor, args = [] } = read(value);
    const {
      // Windows that name no category sell the offers of this one.
      category = 'eventPacks',
      event,
      eventName,
      eventGameName,
      offersOrderResolver,
    } = (args[0] ?? {}) as Options;
    if (
      ctor === LegacyOfferGroupContentBuilder ||
      ctor?.prototype instanceof LegacyOfferGroupContentBuilder
    ) {
      const [offers] = offersOrderResolver ? (read(offersOrderResolver).args ?? []) : [];
      sellers.push({ category, event, ...(Array.isArray(offers) && offers.length > 0 && { offers }) });
    }
    if (ctor === EventOfferWindowAction) sellers.push({ category, event: eventName });
    if (ctor === ShowBattlePassOfferWindowAction) sellers.push({ category, event: eventGameName });
    return value;
  });
  return sellers;
}

const sellers = findSellers();
const shop: Readonly<Record<string, ShopCategoryConfig>> = config.general.shop;
const goods = Object.entries(shop).flatMap(([category, { offers }]) =>
  Object.entries(offers).map(([id, { event }]) => ({ category, id, event })),
);

const isSoldAt = ({ category, event, offers }: Seller, offer: (typeof goods)[number]): boolean =>
  category === offer.category && (!event || event === offer.event) && (offers?.includes(offer.id) ?? true);

it('every offer of the shop is shown in some window', () => {
  const hidden = goods.filter((offer) => !sellers.some((seller) => isSoldAt(seller, offer)));
  // Returning players get it for free.
  expect(hidden.map(({ id }) => id)).toEqual(['welcomebackoffer1']);
});

it('every event that has a window for its offers has something to sell there', () => {
  const ofEvents = sellers.filter(({ event }) => event);
  const empty = ofEvents.filter((seller) => !goods.some((offer) => isSoldAt(seller, offer)));
  expect(ofEvents.length).toBeGreaterThan(0);
  expect(empty.map(({ event }) => event)).toEqual([]);
});
