import { orders } from './orders';

export const ArtistGardenTasksConfig = orders(`
  cleaning-tool-4 | cabinet-transport-4 | crane-plumbing-4 | design-tool-5 | garden-tool-4 |
  design-food-4 | crane-plumbing-3 | cleaning-tool-5 | design-tool-6 |
  crane-plumbing-6 + shop-furniture-7 + shop-storage-5 extra | cabinet-transport-5 |
  repair-tool-4 + repair-lighting-3 | cleaning-tool-6 | cleaning-detergent-4 |
  garden-statue-4 + repair-tool-5 | garden-tool-7 | plant-flower-3 + cleaning-tool-4

  cabinet-transport-5 | cabinet-transport-3 | design-tool-8 | cleaning-tool-5 |
  repair-tool-4 + cleaning-tool-3 | design-food-5 | cabinet-transport-4 + design-food-3 |
  shop-furniture-6 | cabinet-transport-2 + shop-furniture-3 | design-food-4 | cabinet-transport-4 |
  repair-lighting-3 | cabinet-transport-3 | garden-tool-5 | cleaning-tool-7

  crane-plumbing-2 | design-food-4 | plant-flower-3 | shop-furniture-4 | garden-tool-4 | design-food-4 |
  garden-statue-5 | cleaning-tool-7 | shop-storage-5 | shop-furniture-2 + repair-lighting-2 |
  crane-plumbing-4 | cleaning-tool-5 | cleaning-detergent-4 | design-tool-7 |
  design-food-3 + cleaning-tool-4 + shop-storage-2

  garden-tool-5 | cabinet-transport-4 + repair-lighting-3 | repair-tool-3 |
  design-food-6 + shop-furniture-3 | repair-tool-4 + design-food-4 | repair-lighting-4 | plant-flower-4 |
  repair-lighting-4 | plant-flower-4 | cabinet-transport-5 + shop-storage-2 |
  design-tool-7 + cleaning-tool-4 | crane-plumbing-3 |
  cabinet-transport-3 + shop-furniture-2 + garden-tool-6 |
  repair-lighting-2 + repair-tool-2 + shop-storage-3 | repair-tool-4
`);
