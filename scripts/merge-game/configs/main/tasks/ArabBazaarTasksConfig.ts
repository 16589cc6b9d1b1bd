import { orders } from './orders';

export const ArabBazaarTasksConfig = orders(`
  plant-flower-5 | design-tool-8 | cleaning-tool-8 + tree-apple-2 | toilet-paper-6 | shop-furniture-7 |
  crane-plumbing-3 | cleaning-tool-7 | crane-plumbing-3 | repair-lighting-7 | shop-furniture-9 |
  shop-storage-4 | crane-plumbing-4 | shop-storage-4 | toilet-paper-5 | repair-tool-8

  shop-storage-4 + cleaning-tool-8 | design-tool-10 + cleaning-detergent-5 | tree-apple-4 |
  cabinet-transport-7 | cleaning-tool-9 | garden-statue-5 | shop-furniture-5 | cleaning-tool-10 |
  garden-tool-6 | repair-tool-6 | garden-statue-7 + pinata-candy-4 |
  cleaning-detergent-5 + toilet-paper-4 + cleaning-tool-6 | tree-apple-4 | shop-furniture-5 |
  toilet-paper-7

  pinata-candy-5 | repair-tool-5 | cleaning-tool-7 + plant-flower-5 | cabinet-transport-9 |
  cabinet-transport-6 | tree-apple-2 + toilet-paper-5 |
  pinata-candy-5 + plant-flower-4 + shop-furniture-7 | repair-tool-4 + design-food-6 + repair-lighting-4 |
  garden-statue-5 + repair-tool-7 | shop-furniture-4 + tree-apple-4 | plant-flower-3 |
  shop-furniture-8 + toilet-paper-2 | tree-apple-4 | shop-furniture-4 + cleaning-tool-5 |
  crane-plumbing-4 + design-tool-10

  cleaning-tool-10 | repair-tool-6 | repair-lighting-6 | crane-plumbing-3 + garden-tool-7 |
  cleaning-tool-7 | repair-lighting-6 | garden-statue-6 | crane-plumbing-5 |
  garden-statue-6 + design-tool-7 + design-food-5 | design-tool-8 | shop-furniture-9 |
  tree-apple-3 + cleaning-detergent-5 | toilet-paper-7 | garden-statue-7 | crane-plumbing-7

  repair-lighting-4 | plant-flower-3 | crane-plumbing-4 | garden-tool-8 |
  cleaning-detergent-4 + shop-storage-4 + crane-plumbing-3 | design-tool-10 + sewing-curtains-6 |
  toilet-paper-6 + repair-tool-8 | tree-apple-2 | repair-tool-7 | tree-apple-5 + garden-tool-5 |
  cabinet-transport-7 | crane-plumbing-6 | shop-storage-8 | tree-apple-4 | cleaning-tool-10

  garden-statue-5 | toilet-paper-6 | design-tool-8 | garden-statue-7 | garden-tool-9 | tree-apple-5 |
  cleaning-tool-5 + shop-storage-6 | crane-plumbing-6 | toilet-paper-5 | repair-lighting-5 |
  crane-plumbing-6 | toilet-paper-3 | design-tool-10 | shop-furniture-9 | shop-storage-8

  crane-plumbing-7 | design-tool-10 | tree-apple-4 | garden-statue-6 + repair-tool-6 |
  cabinet-transport-7 + repair-tool-5 + garden-statue-7 |
  plant-flower-5 + repair-tool-4 + shop-storage-4 | sewing-curtains-8 | toilet-paper-5 |
  plant-flower-2 + crane-plumbing-3 | repair-tool-9 | garden-tool-10 | repair-lighting-4 |
  plant-flower-3 | toilet-paper-7 | crane-plumbing-7

  toilet-paper-3 | cleaning-tool-8 | plant-flower-3 | cabinet-transport-7 + garden-statue-7 |
  toilet-paper-5 | repair-lighting-7 | tree-apple-3 | shop-furniture-7 | repair-tool-9 | repair-tool-7 |
  cleaning-detergent-5 | cabinet-transport-5 | toilet-paper-3 + repair-tool-7 + cleaning-tool-5 |
  garden-tool-8 | cleaning-detergent-5 + garden-tool-9

  shop-storage-6 + tree-apple-2 + repair-tool-7 | shop-storage-7 | toilet-paper-5 | toilet-paper-3 |
  tree-apple-5 + shop-furniture-8 | pinata-candy-5 | sewing-curtains-8 |
  crane-plumbing-3 + cabinet-transport-6 | repair-lighting-8 |
  repair-tool-4 + cabinet-transport-7 + plant-flower-2 | plant-flower-4 | repair-tool-6 + design-tool-9 |
  cleaning-tool-7 | plant-flower-3 + sewing-curtains-5 | shop-storage-6 + design-tool-10

  cleaning-tool-9 + sewing-curtains-8 | tree-apple-2 | cabinet-transport-5 + garden-tool-7 |
  repair-tool-7 + shop-furniture-7 | repair-tool-9 | shop-furniture-5 | tree-apple-3 | shop-furniture-6 |
  garden-tool-10 | garden-tool-6 + garden-statue-7 | plant-flower-4 + garden-statue-6 + tree-apple-2 |
  garden-tool-7 | sewing-curtains-8 | garden-statue-7 | shop-furniture-7 + tree-apple-2

  garden-tool-5 + shop-storage-6 | garden-statue-5 | garden-statue-7 | design-tool-10 |
  pinata-candy-3 + cleaning-tool-9 | shop-furniture-6 | toilet-paper-6 | tree-apple-4 + shop-furniture-7 |
  shop-storage-7 + design-tool-7 | crane-plumbing-4 + shop-storage-4 + garden-tool-8 | design-tool-8 |
  tree-apple-5 | cleaning-tool-9 + crane-plumbing-6 | garden-statue-7 | repair-tool-7

  tree-apple-4 | cleaning-tool-6 | toilet-paper-7 | shop-storage-7 |
  design-food-6 + shop-furniture-4 + cleaning-detergent-5 | shop-storage-4 | cabinet-transport-5 |
  toilet-paper-2 + sewing-curtains-6 | tree-apple-4 + pinata-candy-3 | toilet-paper-7 |
  garden-tool-6 + repair-lighting-4 + shop-storage-5 | repair-tool-7 |
  cleaning-detergent-4 + plant-flower-2 | shop-storage-3 + sewing-curtains-7 |
  garden-statue-5 + toilet-paper-5
`);
