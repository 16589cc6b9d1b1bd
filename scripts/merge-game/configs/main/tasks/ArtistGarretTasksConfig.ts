import { orders } from './orders';

export const ArtistGarretTasksConfig = orders(`
  garden-statue-6 | design-food-6 | garden-tool-5 | cleaning-detergent-5 | garden-statue-6 |
  pinata-candy-4 + shop-furniture-4 + garden-tool-7 | repair-lighting-3 | design-tool-7 + repair-tool-4 |
  garden-tool-7 | garden-statue-6 | repair-tool-5 | cabinet-transport-5 + shop-storage-5 |
  shop-storage-4 | toilet-paper-4 | cabinet-transport-5

  tree-apple-3 + pinata-candy-3 | cleaning-tool-7 | cabinet-transport-5 | plant-flower-3 |
  cabinet-transport-3 + repair-tool-6 | cleaning-detergent-3 + design-tool-7 | toilet-paper-5 |
  plant-flower-3 | cabinet-transport-5 + design-food-5 | garden-statue-6 | design-food-6 |
  plant-flower-4 | cleaning-tool-5 + shop-furniture-6 | cleaning-tool-7 + garden-statue-5 |
  cleaning-tool-5

  repair-tool-6 | design-tool-8 | garden-statue-5 | crane-plumbing-3 + cleaning-detergent-3 |
  tree-apple-2 | shop-furniture-5 + cleaning-tool-4 + cabinet-transport-2 | shop-furniture-4 |
  crane-plumbing-4 + garden-statue-3 | repair-lighting-3 | garden-statue-5 |
  shop-storage-5 + garden-statue-6 | shop-furniture-5 + crane-plumbing-2 | cabinet-transport-5 |
  pinata-candy-4 | design-food-5 + cleaning-tool-5

  repair-tool-7 | cabinet-transport-4 + design-food-4 | sewing-curtains-6 | design-tool-6 |
  cleaning-tool-4 + design-tool-9 | garden-statue-4 + repair-tool-4 | pinata-candy-2 |
  cleaning-detergent-5 + toilet-paper-4 | pinata-candy-4 | cleaning-tool-8 | garden-tool-7 |
  pinata-candy-2 | repair-lighting-6 | tree-apple-2 | sewing-curtains-5

  design-food-4 + shop-furniture-5 | shop-furniture-4 | repair-lighting-5 | tree-apple-3 |
  repair-lighting-4 + cleaning-detergent-3 + garden-tool-7 | crane-plumbing-3 + shop-furniture-6 |
  repair-lighting-3 | crane-plumbing-5 | plant-flower-2 | sewing-curtains-5 | toilet-paper-4 |
  cabinet-transport-6 | toilet-paper-2 | design-tool-8 + cleaning-detergent-3 | design-tool-9

  repair-lighting-4 | shop-furniture-3 + design-food-4 | design-tool-9 | plant-flower-5 |
  garden-tool-5 + shop-furniture-5 | crane-plumbing-4 |
  shop-furniture-6 + repair-lighting-4 + design-food-4 | design-food-5 |
  cleaning-tool-5 + repair-tool-4 + design-food-5 | shop-storage-6 | design-tool-8 |
  repair-lighting-4 + garden-tool-4 + cleaning-detergent-5 |
  plant-flower-2 + design-tool-6 + cabinet-transport-5 |
  design-tool-6 + design-food-5 + crane-plumbing-2 | repair-lighting-2

  toilet-paper-5 | shop-furniture-4 | repair-tool-5 + design-tool-6 | repair-lighting-4 |
  garden-statue-5 | shop-storage-4 | cleaning-detergent-5 + garden-tool-5 |
  toilet-paper-3 + plant-flower-3 | design-food-6 | tree-apple-2 | garden-tool-8 | shop-storage-4 |
  garden-statue-6 | pinata-candy-3 + cleaning-detergent-3 | pinata-candy-3 + design-tool-7

  repair-tool-7 | cleaning-tool-8 | shop-furniture-4 | cabinet-transport-5 + design-tool-9 |
  repair-tool-7 | cleaning-tool-5 | design-food-5 | garden-statue-4 + cleaning-tool-7 |
  cleaning-tool-6 + shop-furniture-5 + shop-storage-2 | shop-storage-4 |
  design-tool-9 + sewing-curtains-7 | crane-plumbing-4 + design-food-6 |
  cabinet-transport-3 + sewing-curtains-6 | design-tool-9 + plant-flower-4 | plant-flower-2
`);
