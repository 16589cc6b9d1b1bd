import { orders } from './orders';

export const OldZooTasksConfig = orders(`
  tree-apple-5 | cabinet-transport-4 + plant-flower-2 | crane-plumbing-6 | plant-flower-4 |
  design-food-6 | garden-statue-7 | shop-storage-7 + cleaning-tool-7 |
  shop-storage-6 + repair-lighting-7 | garden-tool-9 | sewing-curtains-7 | cabinet-transport-9 |
  cleaning-tool-7 + tree-apple-4 | tree-apple-4 | plant-flower-5 | shop-furniture-9

  garden-statue-7 | toilet-paper-7 | cleaning-tool-10 | garden-tool-9 | design-tool-9 | cleaning-tool-9 |
  pinata-candy-4 + tree-apple-2 | garden-statue-4 + cleaning-tool-8 | shop-furniture-8 | plant-flower-3 |
  sewing-curtains-8 + toilet-paper-2 | tree-apple-4 | toilet-paper-5 | repair-tool-8 | toilet-paper-3

  shop-storage-4 + pinata-candy-5 | garden-tool-8 | plant-flower-4 | garden-tool-5 + repair-tool-4 |
  pinata-candy-3 + plant-flower-5 | toilet-paper-6 | repair-lighting-4 | repair-tool-5 |
  cleaning-tool-10 | pinata-candy-5 | design-tool-9 + shop-storage-7 |
  cleaning-tool-7 + sewing-curtains-5 | tree-apple-5 | design-tool-8 | crane-plumbing-6

  repair-tool-5 | cabinet-transport-7 | shop-storage-5 + cleaning-tool-7 | tree-apple-2 |
  crane-plumbing-5 + garden-statue-6 | sewing-curtains-8 | repair-lighting-5 | sewing-curtains-8 |
  design-tool-8 + crane-plumbing-3 | repair-lighting-7 | repair-tool-6 | cabinet-transport-6 |
  repair-lighting-3 + plant-flower-5 | repair-lighting-4 + shop-storage-5 |
  shop-storage-3 + toilet-paper-4

  repair-tool-7 | plant-flower-5 | shop-storage-6 | shop-furniture-7 | garden-tool-8 |
  toilet-paper-3 + repair-tool-6 | repair-lighting-6 | plant-flower-4 | plant-flower-3 + shop-storage-5 |
  garden-tool-6 + cleaning-detergent-4 | repair-tool-7 + repair-lighting-7 | plant-flower-5 |
  toilet-paper-5 + pinata-candy-4 | repair-tool-7 | garden-statue-5 + repair-tool-4

  repair-tool-7 | plant-flower-5 | garden-tool-10 | tree-apple-3 + toilet-paper-5 | crane-plumbing-6 |
  pinata-candy-5 + cleaning-tool-9 | repair-tool-8 + toilet-paper-5 | plant-flower-4 | repair-tool-9 |
  sewing-curtains-8 + tree-apple-2 | sewing-curtains-6 | cleaning-tool-10 |
  pinata-candy-4 + garden-statue-5 + cleaning-detergent-5 | sewing-curtains-8 | cleaning-tool-9

  repair-lighting-7 | design-food-6 + shop-furniture-4 | shop-storage-5 | design-tool-9 | tree-apple-4 |
  cleaning-tool-6 | repair-lighting-8 | cabinet-transport-9 | plant-flower-4 | repair-lighting-7 |
  pinata-candy-4 + repair-tool-4 | shop-furniture-8 | repair-tool-5 | cleaning-tool-10 |
  crane-plumbing-3 + sewing-curtains-6

  cleaning-detergent-5 + toilet-paper-2 | cleaning-tool-9 | shop-storage-6 | garden-tool-9 |
  repair-tool-6 | shop-furniture-8 | shop-furniture-7 | toilet-paper-6 + garden-tool-5 |
  shop-furniture-6 | cleaning-detergent-5 + garden-statue-7 | shop-furniture-6 | crane-plumbing-4 |
  tree-apple-3 | shop-furniture-8 | pinata-candy-5 + tree-apple-4

  toilet-paper-7 | repair-lighting-8 | cabinet-transport-6 | crane-plumbing-6 |
  shop-storage-4 + cleaning-detergent-4 | cabinet-transport-8 + plant-flower-4 | garden-tool-10 |
  design-food-6 + crane-plumbing-5 | crane-plumbing-5 + tree-apple-2 | cleaning-tool-7 |
  tree-apple-5 + toilet-paper-3 | shop-storage-6 | repair-tool-5 | cleaning-tool-8 | plant-flower-4

  toilet-paper-5 + garden-statue-7 | cleaning-tool-7 | shop-storage-4 | cleaning-tool-8 |
  shop-furniture-8 | shop-storage-4 | shop-storage-5 | design-tool-7 + cleaning-tool-5 | toilet-paper-7 |
  garden-tool-9 | shop-furniture-6 | toilet-paper-3 + repair-lighting-7 | cleaning-detergent-5 |
  toilet-paper-6 | cleaning-tool-7
`);
