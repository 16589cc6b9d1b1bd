import { orders } from './orders';

export const ChengTrophyRoomTasksConfig = orders(`
  repair-tool-6 | shop-storage-7 | sewing-curtains-5 | repair-tool-5 |
  repair-lighting-2 + sewing-curtains-6 | cabinet-transport-4 | repair-lighting-3 + design-tool-8 |
  tree-apple-2 | sewing-curtains-8 | cabinet-transport-8 | cleaning-detergent-5 | toilet-paper-4 |
  shop-storage-2 + shop-furniture-4 | garden-statue-5 | garden-tool-9

  cabinet-transport-8 | toilet-paper-3 + cleaning-detergent-4 | plant-flower-3 | design-tool-7 |
  shop-furniture-7 | repair-tool-8 | repair-lighting-5 | cabinet-transport-7 |
  cabinet-transport-4 + garden-statue-5 + design-food-4 | garden-tool-7 + pinata-candy-4 | repair-tool-5 |
  design-tool-10 | cabinet-transport-6 + garden-tool-8 | design-food-6 | repair-lighting-5

  repair-lighting-6 + design-tool-8 | cleaning-tool-6 + garden-statue-4 | shop-storage-6 | design-tool-7 |
  tree-apple-3 | plant-flower-4 + garden-statue-5 + pinata-candy-4 | plant-flower-4 |
  cabinet-transport-4 | pinata-candy-5 | shop-furniture-7 | repair-tool-5 + cleaning-tool-8 |
  cleaning-tool-7 + toilet-paper-4 | cleaning-detergent-5 | toilet-paper-2 | repair-tool-5

  crane-plumbing-2 | design-tool-6 + repair-tool-3 | shop-furniture-4 | pinata-candy-2 + tree-apple-3 |
  crane-plumbing-2 | cleaning-detergent-4 | cleaning-tool-6 | sewing-curtains-8 | garden-statue-7 |
  cleaning-tool-8 + design-tool-9 | shop-storage-7 | garden-statue-5 | design-tool-10 |
  sewing-curtains-8 | crane-plumbing-2 + repair-tool-5

  garden-statue-5 | plant-flower-2 | crane-plumbing-3 + shop-furniture-4 + garden-tool-7 |
  repair-tool-3 + garden-statue-3 | shop-storage-4 | shop-furniture-7 + tree-apple-3 | cleaning-tool-9 |
  crane-plumbing-2 + repair-lighting-2 | toilet-paper-2 | toilet-paper-4 | toilet-paper-4 |
  shop-furniture-4 | repair-tool-6 + toilet-paper-5 | garden-statue-7 | design-tool-7

  design-tool-7 | cabinet-transport-7 | cabinet-transport-8 | repair-tool-8 | repair-lighting-4 |
  toilet-paper-3 | garden-tool-8 + tree-apple-3 | tree-apple-3 | toilet-paper-2 |
  design-food-5 + design-tool-9 | repair-lighting-6 + plant-flower-4 |
  cabinet-transport-3 + pinata-candy-2 + plant-flower-2 | pinata-candy-5 | toilet-paper-5 |
  shop-furniture-8

  pinata-candy-3 + repair-tool-3 | sewing-curtains-8 | design-tool-7 + design-food-6 |
  repair-lighting-5 + shop-furniture-4 + cleaning-tool-7 | repair-tool-7 | design-tool-7 |
  repair-lighting-3 | cleaning-detergent-4 | cleaning-tool-5 | sewing-curtains-5 |
  cabinet-transport-5 + garden-statue-3 | tree-apple-2 | pinata-candy-4 |
  cleaning-tool-7 + toilet-paper-3 | tree-apple-3

  shop-storage-4 | cleaning-tool-6 + crane-plumbing-2 + toilet-paper-2 |
  garden-tool-4 + sewing-curtains-5 + repair-lighting-2 | garden-tool-7 |
  tree-apple-2 + cabinet-transport-6 + sewing-curtains-7 | design-tool-7 | cleaning-tool-9 |
  toilet-paper-6 | tree-apple-4 | design-food-5 | cabinet-transport-6 | pinata-candy-3 + design-tool-7 |
  shop-furniture-6 + crane-plumbing-2 | shop-furniture-5 + garden-tool-7 | tree-apple-5

  garden-tool-6 | garden-tool-6 | design-food-4 + repair-tool-7 | repair-lighting-3 + repair-tool-5 |
  cabinet-transport-6 + sewing-curtains-7 | garden-tool-6 | cabinet-transport-8 | design-food-5 |
  design-tool-7 + design-food-4 | cleaning-detergent-4 |
  cleaning-detergent-4 + repair-tool-6 + cleaning-tool-5 | cleaning-tool-7 + sewing-curtains-7 |
  shop-storage-7 | cleaning-tool-6 | cleaning-tool-7

  sewing-curtains-6 + shop-furniture-6 | shop-furniture-6 | shop-furniture-4 + toilet-paper-3 |
  repair-lighting-4 | crane-plumbing-4 | garden-statue-5 + design-tool-9 + crane-plumbing-2 |
  repair-tool-5 | design-tool-9 | tree-apple-5 | repair-tool-5 | cleaning-tool-7 | cleaning-detergent-4 |
  shop-furniture-5 | plant-flower-4 | repair-tool-6

  design-tool-7 | design-tool-7 + repair-tool-5 | cabinet-transport-6 | shop-furniture-5 |
  crane-plumbing-6 | shop-storage-4 + repair-tool-4 | cabinet-transport-6 |
  design-food-5 + shop-storage-5 | shop-storage-3 + design-food-4 | cabinet-transport-8 |
  crane-plumbing-6 | shop-furniture-7 | shop-storage-3 + sewing-curtains-4 | cleaning-detergent-4 |
  pinata-candy-3
`);
