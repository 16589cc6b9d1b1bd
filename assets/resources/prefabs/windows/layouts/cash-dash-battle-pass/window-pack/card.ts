import { definePrefab, make, node } from '@quorvane/stage';
import { offerCard } from '#assets/kit/shop/offerCard';
import { HoldersMapComponent, HoldersMapComponentHoler } from '#scripts/meta/components/HoldersMapComponent';

/** The ticket, above what comes with it. */
export default definePrefab(() => {
  // The configuration of the window puts the picture of the ticket here.
  const background = node({ name: 'background', y: 152, scale: 1.3 });
  const _holders = [new HoldersMapComponentHoler('background', background)];
  const places = make(HoldersMapComponent, { _holders });
  const card = offerCard(
    { width: 700, height: 600, fontSize: 46, paper: 'panels/green', rise: -72, foot: 34 },
    undefined,
    {
      fields: { _staticItemHolders: places },
      children: [background],
    },
  );
  return card.attach(places);
});
