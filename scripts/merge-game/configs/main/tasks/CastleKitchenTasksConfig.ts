import { orders } from './orders';

export const CastleKitchenTasksConfig = orders(`
  cleaning-tool-7 + cleaning-detergent-5 + plant-flower-2 | crane-plumbing-4 | shop-furniture-9 |
  tree-apple-2 + repair-lighting-2 + garden-tool-7 | cleaning-tool-6 | design-tool-8 + repair-tool-4 |
  cabinet-transport-7 | tree-apple-4 | crane-plumbing-4 + garden-tool-7 |
  shop-furniture-7 + garden-tool-8 | toilet-paper-7 | toilet-paper-5 | toilet-paper-7 | toilet-paper-6 |
  pinata-candy-5

  cleaning-tool-7 | plant-flower-3 | cleaning-tool-7 | toilet-paper-7 | garden-tool-8 |
  shop-furniture-7 + cleaning-tool-9 | tree-apple-4 + sewing-curtains-6 | shop-storage-7 |
  toilet-paper-4 | repair-tool-8 | design-food-5 + repair-tool-6 | plant-flower-3 |
  pinata-candy-5 + shop-storage-5 | shop-storage-5 | garden-tool-9 + repair-tool-6

  repair-lighting-7 | garden-tool-7 + repair-lighting-2 + plant-flower-4 | toilet-paper-4 |
  cabinet-transport-8 + cleaning-tool-9 | shop-storage-7 | toilet-paper-6 | tree-apple-5 + garden-tool-8 |
  garden-tool-6 + sewing-curtains-8 | shop-storage-4 + cabinet-transport-8 |
  repair-lighting-6 + cabinet-transport-7 + plant-flower-2 | crane-plumbing-6 + shop-furniture-8 |
  cabinet-transport-7 | shop-furniture-5 | shop-storage-6 |
  garden-statue-4 + plant-flower-4 + toilet-paper-3

  cleaning-tool-6 | cleaning-tool-9 + toilet-paper-5 | shop-storage-6 | shop-storage-4 | tree-apple-2 |
  shop-storage-4 | toilet-paper-3 | shop-storage-7 | repair-tool-5 + shop-furniture-8 | design-food-6 |
  sewing-curtains-7 | cleaning-tool-7 + toilet-paper-2 | toilet-paper-2 + crane-plumbing-3 |
  cabinet-transport-6 | toilet-paper-3

  shop-furniture-9 | design-tool-7 + shop-furniture-7 | tree-apple-3 | plant-flower-4 |
  cabinet-transport-5 + crane-plumbing-5 | crane-plumbing-5 + sewing-curtains-5 | cleaning-tool-7 |
  garden-tool-8 + pinata-candy-4 | pinata-candy-5 | tree-apple-5 | crane-plumbing-5 | design-food-6 |
  plant-flower-5 | cleaning-tool-10 | cabinet-transport-9

  design-tool-8 | crane-plumbing-4 + garden-statue-5 | pinata-candy-5 + design-food-5 |
  cleaning-detergent-5 + design-tool-8 | plant-flower-5 | repair-lighting-7 + cabinet-transport-5 |
  toilet-paper-4 + sewing-curtains-6 | repair-lighting-5 | cleaning-detergent-5 |
  plant-flower-5 + crane-plumbing-2 | shop-furniture-6 | cleaning-detergent-5 + toilet-paper-6 |
  cabinet-transport-7 | design-tool-8 + garden-tool-6 + crane-plumbing-2 |
  sewing-curtains-6 + tree-apple-2

  cabinet-transport-6 + toilet-paper-5 + tree-apple-2 | repair-tool-7 | garden-tool-7 | shop-storage-4 |
  garden-tool-7 + cabinet-transport-4 | toilet-paper-7 | design-food-6 |
  toilet-paper-4 + crane-plumbing-3 | plant-flower-4 | shop-furniture-8 | pinata-candy-4 |
  cabinet-transport-8 | shop-furniture-9 | shop-storage-6 | crane-plumbing-4

  design-food-6 | repair-lighting-6 | tree-apple-2 | shop-storage-7 | pinata-candy-5 | repair-tool-5 |
  toilet-paper-6 | repair-tool-6 | repair-lighting-6 + cabinet-transport-4 | crane-plumbing-5 |
  cleaning-tool-10 | repair-tool-7 | repair-tool-7 | crane-plumbing-7 | toilet-paper-3

  sewing-curtains-7 + toilet-paper-6 | toilet-paper-5 | cleaning-tool-7 |
  design-food-6 + crane-plumbing-6 | repair-lighting-4 | shop-furniture-9 | tree-apple-2 |
  plant-flower-5 | garden-tool-9 | toilet-paper-4 | garden-tool-6 | design-tool-9 | plant-flower-5 |
  toilet-paper-6 | shop-furniture-9

  repair-tool-6 | shop-furniture-7 | garden-statue-5 | pinata-candy-5 |
  sewing-curtains-5 + repair-tool-7 | cabinet-transport-8 | cleaning-tool-9 | shop-storage-7 |
  pinata-candy-5 | shop-storage-6 | sewing-curtains-7 + shop-furniture-4 + cabinet-transport-5 |
  cabinet-transport-9 | garden-statue-5 | toilet-paper-7 |
  cabinet-transport-4 + shop-storage-2 + shop-furniture-6
`);
