import type { LayoutOptions, WindowOptions } from '@quorvane/playrig';
import { bestValue } from '#scripts/configs/general/bestValue';
import { shop } from '#scripts/configs/general/shop';

const prefab = (path: string) => ({ prefab: `resources/prefabs/windows/layouts/shop/${path}` });

/** Cards for merge items have a button that shows the item's line. */
const withInfoButton = { layout: { defaultCard: { infoButton: prefab('info-button') } } };

const header = (label: string, name = 'offer-group-header') => ({ header: { ...prefab(name), label } });

const packs = shop['hardCurrencyPacks']!.offers;
const best = bestValue(packs);

/** The more there is in a pack, the larger it looks. */
const CRYSTAL_SCALES = [0.82, 0.9, 0.96, 1, 1.04, 1.14];
const crystalCards = Object.keys(packs).map((id, index) => {
  const size = { layout: { item: { scale: CRYSTAL_SCALES[index] } } };
  return [id, id === best ? { ...prefab('offer-cards/small/best-card'), ...size } : size];
});

/** The header and the cards say how much more there is while an event adds crystals to the packs. */
const crystals = {
  ...header('hardCurrencyPacksTitle', 'extra-header'),
  layout: {
    defaultCard: prefab('offer-cards/small/extra-card'),
    cards: Object.fromEntries(crystalCards),
  },
};

const groups: Readonly<Record<string, LayoutOptions>> = {
  hardCurrencyPacks: crystals,
  dailyDeals: { ...header('dailyDealsTitle'), ...withInfoButton },
  newYearDailyDeals: { ...header('dailyDealsTitle'), ...withInfoButton },
  flashSale: { ...header('flashSaleTitle', 'refreshable-header'), ...withInfoButton },
  newYearFlashSale: { ...header('flashSaleTitle', 'refreshable-header'), ...withInfoButton },
  boosters: { ...header('boostersTitle'), ...withInfoButton },
  energyPacks: header('energyPacksTitle'),
  eventEnergyPacks: header('energyPacksTitle'),
  eventPacksArtGalleryPoints: header('galleryPointsTitle'),
  eventPacksPhotoGalleryPoints: header('photoGalleryPoint'),
};

const content = (options: LayoutOptions): WindowOptions => ({ layouts: { content: options } });

/** Titles and prefabs of the groups in each window. They override those in the table of windows. */
export const shopLooks = {
  wholeShop: content({ groups }),
  newYearShop: { layouts: { content: { groups }, purse: prefab('new-year-purse') } },
  /** The title has a placeholder for the missing number. */
  neededCrystals: content({ groups: { hardCurrencyPacks: header('hardCurrencyNeededTitle') } }),
  /** Has no header, as the window's own title says it. */
  untitled: content({ defaultGroup: prefab('plain-group') }),
  /** The header says until when the event lasts. */
  event: content({ defaultGroup: header('eventPacksTitle') }),
  /** For what is lost with its event: players must know how long they can use it. */
  darts: content({ defaultGroup: header('dartPacksTitle') }),
  dice: content({ defaultGroup: header('dicePacksTitle') }),
  /** For packs that come back the next day. */
  daily: content({ defaultGroup: header('dailyDealsTitle') }),
  roomPack: {
    layouts: {
      header: { title: 'roomPackTitle' },
      content: {
        defaultGroup: { ...prefab('room-pack-group'), layout: { defaultCard: { hideTitle: true } } },
      },
    },
  },
};
