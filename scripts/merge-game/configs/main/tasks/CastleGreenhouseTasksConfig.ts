import { orders } from './orders';

export const CastleGreenhouseTasksConfig = orders(`
  cleaning-tool-6 + cabinet-transport-7 | design-food-6 | shop-furniture-8 | cabinet-transport-6 |
  shop-storage-7 | design-tool-8 + pinata-candy-4 | repair-tool-9 | shop-storage-7 |
  cleaning-detergent-5 | repair-lighting-8 | garden-tool-7 | tree-apple-4 | crane-plumbing-7 |
  garden-tool-8 | repair-lighting-7

  crane-plumbing-3 | garden-tool-10 | cleaning-detergent-5 | crane-plumbing-5 | garden-statue-6 |
  sewing-curtains-8 | shop-furniture-6 | cleaning-tool-9 | toilet-paper-4 |
  pinata-candy-5 + garden-tool-5 | shop-furniture-6 | shop-furniture-7 | plant-flower-3 + repair-tool-4 |
  repair-lighting-6 | cleaning-tool-8

  garden-tool-8 | shop-storage-5 + repair-tool-8 | shop-storage-6 + shop-furniture-4 + toilet-paper-2 |
  cabinet-transport-5 | shop-storage-7 | shop-furniture-8 | design-tool-8 | design-tool-8 |
  plant-flower-4 + toilet-paper-4 | shop-furniture-4 + cleaning-detergent-5 |
  cabinet-transport-5 + shop-storage-7 | repair-tool-9 | toilet-paper-5 + crane-plumbing-2 |
  design-tool-8 + plant-flower-4 | garden-statue-5

  tree-apple-4 + repair-lighting-3 | pinata-candy-5 | repair-tool-4 + sewing-curtains-8 |
  garden-tool-9 + repair-tool-6 | design-tool-10 | cleaning-tool-8 | plant-flower-3 + sewing-curtains-8 |
  tree-apple-3 | design-tool-8 | repair-lighting-3 + shop-storage-3 | crane-plumbing-4 | design-tool-8 |
  toilet-paper-3 + shop-storage-3 | shop-furniture-7 | design-tool-8

  cleaning-tool-6 + shop-furniture-5 | pinata-candy-4 | repair-lighting-5 | tree-apple-5 | design-tool-9 |
  shop-furniture-9 | garden-statue-7 + tree-apple-4 + repair-tool-5 | garden-tool-10 | toilet-paper-7 |
  pinata-candy-5 | toilet-paper-6 + plant-flower-2 | design-food-6 | garden-tool-8 + repair-lighting-5 |
  repair-lighting-7 | shop-furniture-5

  repair-tool-5 | garden-tool-7 | garden-tool-8 + sewing-curtains-6 | pinata-candy-4 |
  cabinet-transport-5 + garden-statue-5 | repair-lighting-8 | shop-furniture-9 | garden-tool-10 |
  tree-apple-2 | garden-tool-8 | repair-tool-8 | shop-storage-8 | plant-flower-3 | crane-plumbing-3 |
  garden-tool-7

  toilet-paper-6 | design-tool-10 + sewing-curtains-5 | crane-plumbing-6 | shop-storage-4 |
  repair-lighting-4 | repair-tool-4 + design-tool-10 | sewing-curtains-7 |
  garden-tool-7 + repair-lighting-7 | garden-statue-7 + plant-flower-3 | shop-storage-7 |
  design-food-6 + garden-tool-8 | shop-furniture-5 | repair-tool-6 + plant-flower-5 + sewing-curtains-5 |
  garden-statue-5 + design-food-6 | crane-plumbing-4 + repair-tool-8

  shop-storage-4 + garden-statue-5 | toilet-paper-5 | tree-apple-3 + design-tool-7 | crane-plumbing-3 |
  shop-storage-6 + repair-tool-6 + garden-statue-7 | garden-tool-7 + tree-apple-2 + cleaning-tool-6 |
  toilet-paper-4 | toilet-paper-6 + shop-furniture-4 | cabinet-transport-6 |
  shop-furniture-8 + repair-tool-4 | sewing-curtains-8 | design-food-6 + repair-lighting-5 |
  shop-furniture-5 | plant-flower-5 | sewing-curtains-7

  tree-apple-3 + crane-plumbing-2 | design-tool-8 | shop-furniture-4 + cleaning-detergent-4 |
  tree-apple-5 | repair-tool-7 + crane-plumbing-3 | design-tool-9 | repair-tool-6 |
  cleaning-tool-8 + crane-plumbing-2 | shop-storage-4 + sewing-curtains-6 + tree-apple-4 |
  repair-tool-7 + repair-lighting-5 | plant-flower-4 | garden-statue-5 | plant-flower-5 |
  crane-plumbing-7 | cabinet-transport-6 + repair-tool-5
`);
