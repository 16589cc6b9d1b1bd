import { orders } from './orders';

export const FarmDoraviRoomTasksConfig = orders(`
  shop-furniture-6 | pinata-candy-2 + garden-statue-7 + repair-lighting-3 |
  shop-furniture-6 + repair-lighting-4 | crane-plumbing-3 | garden-statue-7 + shop-storage-7 |
  sewing-curtains-6 + shop-storage-3 | shop-furniture-6 | tree-apple-2 | toilet-paper-7 | tree-apple-3 |
  tree-apple-2 | repair-lighting-4 | cleaning-tool-5 + shop-furniture-5 | repair-lighting-8 |
  sewing-curtains-8

  plant-flower-3 + shop-furniture-4 | garden-tool-9 | toilet-paper-7 | repair-lighting-4 | repair-tool-6 |
  cabinet-transport-5 + repair-tool-4 | shop-furniture-8 | shop-furniture-5 | repair-lighting-5 |
  shop-storage-5 | toilet-paper-4 | shop-furniture-7 | repair-lighting-6 |
  cleaning-tool-7 + shop-furniture-5 | design-tool-9 + repair-tool-7

  design-tool-9 | garden-tool-8 | cabinet-transport-5 | cleaning-tool-6 + design-tool-7 |
  design-food-5 + cleaning-detergent-4 + repair-tool-5 | design-food-6 | toilet-paper-6 | tree-apple-3 |
  repair-tool-6 | shop-furniture-6 | repair-tool-8 | sewing-curtains-7 |
  tree-apple-4 + cleaning-detergent-4 | design-food-6 | repair-tool-8

  pinata-candy-5 + repair-lighting-6 | crane-plumbing-6 + repair-tool-8 | tree-apple-3 | garden-tool-10 |
  shop-furniture-4 + cleaning-detergent-5 | garden-tool-6 | repair-lighting-7 + tree-apple-4 |
  garden-tool-10 | plant-flower-5 | plant-flower-5 | tree-apple-2 | garden-statue-6 + design-tool-8 |
  garden-tool-9 | repair-lighting-8 | cabinet-transport-5

  cleaning-tool-10 | repair-lighting-5 + cleaning-tool-7 + sewing-curtains-8 | repair-tool-7 |
  design-tool-9 | repair-tool-5 | garden-tool-7 | crane-plumbing-3 | garden-statue-6 |
  cabinet-transport-8 + toilet-paper-2 | cleaning-tool-8 | garden-statue-5 |
  toilet-paper-3 + cabinet-transport-8 | shop-furniture-9 | shop-storage-8 |
  pinata-candy-5 + toilet-paper-2

  shop-storage-7 | pinata-candy-5 | tree-apple-3 + shop-furniture-4 | tree-apple-4 + garden-statue-4 |
  design-tool-9 | toilet-paper-6 | design-tool-9 | crane-plumbing-5 + design-tool-7 |
  toilet-paper-5 + plant-flower-4 | shop-furniture-8 | design-tool-9 | tree-apple-4 | toilet-paper-6 |
  repair-tool-5 | crane-plumbing-6 + garden-tool-5

  tree-apple-3 | shop-storage-2 + pinata-candy-4 + garden-tool-7 | toilet-paper-5 | garden-tool-8 |
  design-tool-10 + repair-lighting-4 | toilet-paper-6 | tree-apple-4 | shop-furniture-7 |
  tree-apple-5 + garden-tool-9 | repair-tool-7 | shop-storage-5 | shop-storage-5 | tree-apple-2 |
  shop-storage-6 + garden-tool-5 | garden-tool-7

  toilet-paper-4 | garden-tool-8 | garden-statue-6 | plant-flower-4 | pinata-candy-5 | tree-apple-4 |
  garden-tool-7 | shop-furniture-8 | cleaning-detergent-5 | design-food-6 | crane-plumbing-4 |
  repair-lighting-2 + design-food-5 + crane-plumbing-4 | cleaning-tool-7 | cleaning-tool-7 |
  shop-storage-8

  cleaning-tool-9 | crane-plumbing-5 + shop-furniture-7 | repair-lighting-7 | plant-flower-5 |
  toilet-paper-7 | design-food-6 | cleaning-tool-9 | repair-tool-9 | shop-furniture-8 | toilet-paper-6 |
  repair-tool-7 | cabinet-transport-5 | shop-storage-5 | garden-tool-10 |
  repair-lighting-5 + pinata-candy-2 + shop-storage-3

  design-tool-9 | toilet-paper-6 | toilet-paper-3 | pinata-candy-4 | design-tool-8 |
  design-tool-8 + repair-lighting-3 + pinata-candy-3 | shop-storage-5 | cabinet-transport-9 |
  repair-tool-7 | cleaning-detergent-5 | tree-apple-2 | shop-furniture-6 |
  crane-plumbing-2 + shop-storage-5 | repair-lighting-8 | repair-tool-4 + tree-apple-5

  toilet-paper-4 + repair-lighting-7 | repair-tool-9 | cleaning-tool-10 | repair-lighting-4 |
  toilet-paper-3 | cleaning-detergent-5 | shop-storage-7 | tree-apple-4 |
  shop-storage-3 + toilet-paper-5 | cabinet-transport-8 | garden-statue-5 | repair-lighting-4 |
  toilet-paper-4 + repair-lighting-2 + garden-statue-4 | design-tool-8 |
  garden-statue-6 + sewing-curtains-7
`);
