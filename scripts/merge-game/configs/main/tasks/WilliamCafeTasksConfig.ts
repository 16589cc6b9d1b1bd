import { orders } from './orders';

export const WilliamCafeTasksConfig = orders(`
  shop-furniture-7 | toilet-paper-2 + repair-lighting-2 + cabinet-transport-5 | garden-statue-6 |
  plant-flower-4 + garden-tool-6 | shop-storage-7 | toilet-paper-6 | crane-plumbing-4 | tree-apple-5 |
  shop-storage-8 | garden-tool-10 | shop-storage-4 + cleaning-tool-8 |
  plant-flower-3 + repair-lighting-3 | repair-lighting-4 | shop-furniture-8 |
  shop-furniture-6 + garden-tool-5

  shop-storage-4 + tree-apple-3 | shop-furniture-8 | cabinet-transport-7 |
  crane-plumbing-5 + tree-apple-2 | repair-tool-6 | plant-flower-5 | repair-lighting-7 |
  cabinet-transport-8 + shop-storage-4 | repair-tool-4 + garden-statue-5 |
  shop-furniture-5 + garden-tool-5 | toilet-paper-7 | toilet-paper-6 | shop-storage-4 | crane-plumbing-6 |
  garden-tool-9 + crane-plumbing-4

  cabinet-transport-8 | repair-lighting-6 | design-tool-10 |
  cleaning-tool-6 + sewing-curtains-7 + repair-lighting-2 | garden-tool-5 + toilet-paper-4 |
  repair-tool-6 | pinata-candy-4 | shop-furniture-9 | crane-plumbing-3 + cleaning-tool-7 |
  cabinet-transport-7 | tree-apple-4 + garden-tool-6 | sewing-curtains-7 | shop-furniture-8 |
  toilet-paper-7 | shop-storage-5 + garden-tool-8

  repair-tool-7 | repair-tool-7 | tree-apple-5 | shop-storage-7 | tree-apple-3 + crane-plumbing-4 |
  crane-plumbing-5 | repair-lighting-5 + garden-tool-8 | garden-statue-6 |
  cabinet-transport-5 + design-tool-7 | design-tool-10 | garden-tool-6 | pinata-candy-4 | design-tool-8 |
  tree-apple-5 | repair-tool-6

  garden-tool-7 | garden-statue-7 + repair-lighting-2 + tree-apple-4 |
  repair-lighting-4 + cleaning-detergent-5 | toilet-paper-6 + cleaning-tool-5 |
  pinata-candy-5 + design-tool-10 | shop-storage-6 | shop-furniture-6 + plant-flower-5 + design-tool-6 |
  cleaning-tool-8 + design-tool-7 + tree-apple-2 |
  crane-plumbing-5 + cabinet-transport-4 + plant-flower-5 | cleaning-tool-10 | crane-plumbing-7 |
  repair-lighting-4 | cleaning-tool-7 | crane-plumbing-4 | crane-plumbing-2 + repair-lighting-3

  garden-statue-5 | sewing-curtains-7 + cleaning-tool-8 | shop-furniture-9 |
  cabinet-transport-4 + design-tool-9 | shop-furniture-7 + shop-storage-6 | tree-apple-3 | tree-apple-3 |
  repair-tool-4 + design-food-5 + cabinet-transport-6 | plant-flower-4 |
  cleaning-detergent-5 + shop-storage-6 | plant-flower-2 + shop-furniture-5 | toilet-paper-5 |
  sewing-curtains-8 | cleaning-tool-6 | garden-tool-10

  sewing-curtains-8 | repair-lighting-6 + cabinet-transport-5 | cleaning-detergent-5 + design-tool-9 |
  repair-lighting-4 | cabinet-transport-9 | pinata-candy-4 | repair-lighting-7 | garden-statue-6 |
  repair-tool-7 | repair-tool-8 | repair-lighting-4 + cleaning-tool-7 | cabinet-transport-7 |
  toilet-paper-6 + garden-tool-7 | design-tool-10 | toilet-paper-5 + shop-storage-2 + cleaning-tool-7

  shop-furniture-5 + crane-plumbing-6 | cleaning-tool-9 | garden-tool-10 | repair-tool-7 |
  shop-storage-7 + plant-flower-4 | toilet-paper-7 | repair-tool-8 | plant-flower-5 | design-tool-10 |
  shop-furniture-7 | cabinet-transport-8 + shop-furniture-4 | sewing-curtains-8 + pinata-candy-5 |
  design-tool-7 + shop-storage-5 | cleaning-tool-6 | garden-statue-6 + sewing-curtains-6

  cabinet-transport-5 | cabinet-transport-5 | repair-tool-8 | shop-furniture-7 | toilet-paper-7 |
  repair-lighting-3 + garden-tool-5 | cleaning-tool-6 + garden-statue-6 | shop-furniture-5 |
  pinata-candy-3 + cabinet-transport-6 | toilet-paper-7 | design-food-5 + repair-lighting-6 |
  sewing-curtains-6 | plant-flower-3 + garden-tool-7 + cabinet-transport-5 | toilet-paper-6 |
  toilet-paper-4 + garden-statue-7

  design-food-6 | pinata-candy-4 | cleaning-tool-7 | shop-storage-5 + cleaning-tool-9 |
  shop-storage-5 + repair-tool-8 | crane-plumbing-6 | toilet-paper-3 + design-tool-9 | garden-tool-8 |
  tree-apple-4 + shop-storage-2 + cabinet-transport-4 | garden-tool-7 | tree-apple-3 | toilet-paper-6 |
  shop-furniture-8 | shop-storage-5 | shop-storage-3 + repair-lighting-5 + garden-statue-7

  shop-furniture-4 + shop-storage-3 | design-tool-7 + pinata-candy-4 | toilet-paper-6 | garden-tool-9 |
  cleaning-detergent-5 | plant-flower-4 | garden-statue-4 + crane-plumbing-3 | design-tool-8 |
  plant-flower-2 + garden-statue-4 | plant-flower-2 + garden-statue-6 | sewing-curtains-8 |
  plant-flower-5 | plant-flower-4 | tree-apple-3 | toilet-paper-5
`);
