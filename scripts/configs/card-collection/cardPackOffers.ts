/**
 * The packs that each season sells, one after another. The stores know them by these names; Halloween keeps
 * the year of its first season.
 */
export const cardPackOffers = {
  hobby2025: [
    'eventcollectionhobby2025spack',
    'eventcollectionhobby2025mpack',
    'eventcollectionhobby2025lpack',
  ],
  halloween: [
    'eventcollectionhalloween2024small1pack',
    'eventcollectionhalloween2024medium2pack',
    'eventcollectionhalloween2024big2pack',
  ],
  winter2025: [
    'eventcollectionwinter2025small1pack',
    'eventcollectionwinter2025medium2pack',
    'eventcollectionwinter2025big2pack',
  ],
  travel2025: [
    'eventcollectiontravel2025spack',
    'eventcollectiontravel2025mpack',
    'eventcollectiontravel2025lpack',
  ],
} as const;
