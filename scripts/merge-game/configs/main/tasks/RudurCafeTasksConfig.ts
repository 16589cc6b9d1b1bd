import { orders } from './orders';

export const RudurCafeTasksConfig = orders(`
  garden-tool-6 | pinata-candy-3 | shop-storage-7 | garden-tool-7 | shop-furniture-7 | repair-tool-6 |
  toilet-paper-6 | crane-plumbing-4 + shop-storage-3 + cleaning-tool-7 |
  repair-tool-4 + repair-lighting-2 | design-food-6 + cabinet-transport-4 | crane-plumbing-4 |
  repair-tool-7 + toilet-paper-4 | design-tool-7 + cabinet-transport-3 + design-food-4 | plant-flower-2 |
  plant-flower-4

  crane-plumbing-4 | garden-statue-5 | cleaning-detergent-5 | cleaning-tool-8 |
  crane-plumbing-4 + shop-storage-2 + repair-tool-3 | shop-furniture-7 | garden-tool-9 | shop-storage-4 |
  toilet-paper-2 | pinata-candy-5 | sewing-curtains-6 | pinata-candy-3 + garden-statue-3 + tree-apple-3 |
  sewing-curtains-6 | design-tool-10 | crane-plumbing-3 + tree-apple-3

  tree-apple-4 | design-tool-10 | tree-apple-2 + cleaning-tool-6 | shop-storage-2 + design-tool-7 |
  cabinet-transport-5 | toilet-paper-2 | toilet-paper-6 | pinata-candy-5 | shop-furniture-8 |
  tree-apple-4 | plant-flower-4 | toilet-paper-4 + repair-lighting-3 + shop-storage-5 |
  tree-apple-3 + cleaning-tool-6 | plant-flower-4 + repair-lighting-6 | garden-statue-6

  tree-apple-4 + plant-flower-2 | cabinet-transport-7 | pinata-candy-3 | repair-tool-5 |
  shop-furniture-5 | plant-flower-2 | garden-tool-8 + design-food-6 | plant-flower-3 | shop-furniture-8 |
  crane-plumbing-2 | garden-tool-5 + plant-flower-4 | cabinet-transport-8 | crane-plumbing-4 |
  design-tool-10 | shop-furniture-7

  shop-furniture-8 | repair-tool-6 | shop-storage-7 | toilet-paper-3 | repair-tool-7 |
  repair-lighting-4 + garden-statue-4 | cabinet-transport-4 + design-tool-9 |
  repair-lighting-6 + garden-statue-4 | plant-flower-3 | pinata-candy-3 + shop-storage-2 | repair-tool-7 |
  cabinet-transport-5 | shop-storage-4 | repair-lighting-3 | cabinet-transport-8

  pinata-candy-4 | tree-apple-5 | shop-furniture-8 | sewing-curtains-8 | crane-plumbing-2 |
  design-tool-9 | plant-flower-4 + repair-lighting-6 | design-tool-10 | repair-lighting-7 |
  design-tool-10 | cabinet-transport-6 | cleaning-detergent-5 | crane-plumbing-6 |
  plant-flower-3 + cleaning-tool-7 + sewing-curtains-7 | crane-plumbing-5

  shop-storage-3 + sewing-curtains-8 | sewing-curtains-7 | sewing-curtains-7 | sewing-curtains-6 |
  cleaning-detergent-5 | cabinet-transport-5 | cabinet-transport-5 | repair-tool-6 | pinata-candy-3 |
  plant-flower-2 | repair-tool-5 + garden-statue-7 | cleaning-tool-8 + garden-statue-7 | garden-tool-9 |
  cleaning-detergent-4 + cleaning-tool-8 | shop-storage-7

  repair-lighting-5 | repair-lighting-6 + cleaning-tool-6 | cleaning-detergent-4 + design-tool-10 |
  cleaning-tool-7 + cleaning-detergent-4 + repair-lighting-3 | garden-tool-7 | tree-apple-3 |
  shop-storage-4 | crane-plumbing-2 + design-tool-8 | pinata-candy-5 + shop-furniture-6 |
  cabinet-transport-8 | garden-tool-7 | cabinet-transport-8 | design-tool-7 | garden-statue-5 |
  plant-flower-4

  garden-statue-7 | crane-plumbing-5 | repair-tool-5 | pinata-candy-3 | sewing-curtains-6 + tree-apple-3 |
  toilet-paper-6 | pinata-candy-3 | shop-storage-5 | crane-plumbing-5 |
  shop-storage-5 + cabinet-transport-4 | shop-furniture-7 + plant-flower-4 | cleaning-tool-7 |
  garden-tool-9 | shop-furniture-5 | toilet-paper-6

  cabinet-transport-6 + pinata-candy-3 + shop-storage-5 | sewing-curtains-5 + shop-furniture-5 |
  garden-tool-9 | crane-plumbing-5 | plant-flower-3 + cleaning-detergent-4 | repair-tool-8 |
  design-tool-10 | shop-storage-7 | cabinet-transport-5 + garden-tool-7 | garden-tool-9 |
  sewing-curtains-7 | toilet-paper-2 | crane-plumbing-4 + cleaning-detergent-3 + toilet-paper-2 |
  crane-plumbing-4 + cleaning-tool-6 + cabinet-transport-5 | shop-furniture-7

  design-tool-7 | garden-statue-5 | sewing-curtains-8 | repair-lighting-5 | cabinet-transport-6 |
  toilet-paper-5 | design-food-6 + shop-storage-3 |
  repair-tool-7 + repair-lighting-5 + cabinet-transport-6 | garden-statue-6 + design-tool-10 |
  garden-tool-6 | repair-lighting-4 | repair-lighting-3 + repair-tool-7 |
  repair-tool-3 + shop-storage-2 + garden-tool-4 | garden-tool-5 + plant-flower-4 + design-tool-6 |
  crane-plumbing-3
`);
