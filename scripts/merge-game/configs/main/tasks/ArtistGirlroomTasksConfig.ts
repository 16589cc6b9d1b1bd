import { orders } from './orders';

export const ArtistGirlroomTasksConfig = orders(`
  cleaning-tool-4 + sewing-curtains-6 | garden-tool-4 + toilet-paper-3 | cabinet-transport-6 |
  plant-flower-4 | pinata-candy-3 | cabinet-transport-2 + design-tool-5 | garden-tool-6 |
  repair-lighting-2 | shop-furniture-4 + crane-plumbing-2 | cleaning-detergent-5 | design-tool-9 |
  repair-lighting-4 + garden-tool-2 + repair-tool-5 | cleaning-detergent-5 |
  garden-statue-5 + sewing-curtains-2 + cleaning-tool-2 | sewing-curtains-7

  shop-storage-4 | repair-lighting-5 | pinata-candy-3 | pinata-candy-3 |
  cleaning-detergent-2 + cleaning-tool-3 + repair-tool-5 | design-food-4 |
  design-tool-6 + garden-statue-3 | repair-lighting-5 | design-food-4 + cleaning-detergent-5 |
  toilet-paper-4 | design-tool-6 | design-food-5 | pinata-candy-5 | garden-tool-6 |
  design-tool-8 + repair-lighting-2 + garden-tool-6
`);
