import { orders } from './orders';

export const ChaletInsideTasksConfig = orders(`
  garden-statue-6 | pinata-candy-3 + sewing-curtains-6 | sewing-curtains-7 + garden-statue-4 |
  cleaning-tool-7 | cleaning-tool-9 | shop-furniture-6 | tree-apple-2 | repair-lighting-4 |
  shop-furniture-6 + tree-apple-5 | garden-tool-7 + tree-apple-5 | toilet-paper-4 + garden-tool-9 |
  cleaning-tool-5 + crane-plumbing-5 | cleaning-tool-9 + tree-apple-2 | cleaning-tool-10 |
  garden-statue-7 + repair-tool-5

  crane-plumbing-5 | cleaning-tool-7 | shop-storage-6 | tree-apple-2 | plant-flower-3 | toilet-paper-6 |
  shop-storage-6 + cleaning-tool-8 | plant-flower-3 + shop-storage-5 | pinata-candy-5 | plant-flower-5 |
  toilet-paper-5 | repair-lighting-6 | garden-tool-9 | plant-flower-5 |
  garden-statue-4 + garden-tool-6 + repair-lighting-2

  cleaning-detergent-5 | shop-furniture-7 | tree-apple-2 + shop-storage-2 + shop-furniture-5 |
  toilet-paper-5 + tree-apple-4 | crane-plumbing-3 | repair-tool-5 | repair-lighting-4 + shop-storage-6 |
  cleaning-tool-6 + design-tool-6 + garden-statue-7 | repair-lighting-4 | design-food-5 + garden-tool-8 |
  repair-tool-5 + crane-plumbing-2 | repair-lighting-7 | cabinet-transport-7 | garden-tool-8 |
  repair-lighting-3 + toilet-paper-3 + cabinet-transport-3

  design-tool-9 | shop-furniture-7 | crane-plumbing-5 | garden-tool-7 | cabinet-transport-7 |
  repair-tool-9 | toilet-paper-5 + sewing-curtains-6 | repair-lighting-4 | cabinet-transport-8 |
  repair-tool-8 + tree-apple-3 | shop-storage-4 | toilet-paper-6 | design-food-6 | toilet-paper-4 |
  design-food-5 + tree-apple-5

  cleaning-tool-6 | shop-storage-5 | garden-statue-7 | sewing-curtains-7 | shop-furniture-5 |
  cabinet-transport-9 | garden-tool-9 | plant-flower-4 | cabinet-transport-8 | tree-apple-3 |
  garden-tool-6 | repair-tool-9 | toilet-paper-5 | shop-furniture-7 | shop-furniture-7

  plant-flower-5 | shop-furniture-8 + cabinet-transport-4 |
  cleaning-tool-5 + garden-statue-5 + design-tool-9 | repair-tool-9 | garden-statue-4 + crane-plumbing-5 |
  shop-storage-5 | tree-apple-3 | garden-tool-8 + repair-lighting-5 | garden-statue-7 | repair-tool-9 |
  pinata-candy-5 | garden-tool-7 | tree-apple-5 | shop-storage-4 | shop-furniture-7

  cleaning-detergent-5 | crane-plumbing-4 | garden-tool-8 + plant-flower-5 | sewing-curtains-8 |
  repair-lighting-6 + sewing-curtains-7 | pinata-candy-5 | repair-tool-9 | shop-furniture-6 |
  garden-tool-8 | pinata-candy-3 + crane-plumbing-5 | cleaning-tool-7 | garden-statue-6 | tree-apple-3 |
  tree-apple-2 | garden-tool-8

  cabinet-transport-6 | cleaning-tool-8 | shop-furniture-5 | design-tool-8 |
  cleaning-detergent-5 + shop-storage-6 | shop-storage-4 | sewing-curtains-7 | tree-apple-4 |
  shop-storage-7 | design-food-6 | toilet-paper-6 | shop-furniture-9 | cleaning-tool-6 | shop-storage-7 |
  repair-tool-6

  garden-tool-6 | shop-storage-7 | sewing-curtains-7 + garden-tool-9 | repair-lighting-4 |
  cabinet-transport-6 | repair-tool-6 | plant-flower-5 | plant-flower-3 | design-food-5 + repair-tool-6 |
  cabinet-transport-9 | design-food-6 | cleaning-detergent-5 | garden-statue-6 | repair-tool-7 |
  crane-plumbing-5

  crane-plumbing-4 + sewing-curtains-5 + cabinet-transport-5 | repair-lighting-7 | tree-apple-5 |
  cabinet-transport-7 + garden-statue-5 | shop-furniture-7 + toilet-paper-4 | cleaning-detergent-5 |
  repair-tool-8 + sewing-curtains-8 | cabinet-transport-5 | toilet-paper-3 | shop-storage-6 |
  cabinet-transport-8 + tree-apple-4 | shop-furniture-6 + crane-plumbing-2 | cabinet-transport-9 |
  design-tool-8 | plant-flower-4 + garden-statue-6

  shop-furniture-5 | cabinet-transport-9 | crane-plumbing-4 | repair-lighting-4 |
  garden-statue-4 + plant-flower-5 | repair-tool-5 + cleaning-detergent-4 | toilet-paper-4 |
  shop-storage-4 + repair-tool-5 | toilet-paper-3 | crane-plumbing-4 | shop-furniture-8 |
  cabinet-transport-4 + repair-lighting-5 | repair-tool-7 + sewing-curtains-6 | garden-statue-6 |
  garden-tool-10

  shop-furniture-5 + repair-tool-4 | shop-storage-6 | repair-tool-5 | shop-storage-7 | repair-lighting-6 |
  toilet-paper-3 | crane-plumbing-6 | design-tool-8 | repair-lighting-4 | plant-flower-5 |
  cleaning-tool-7 | cleaning-tool-4 + design-tool-6 + repair-tool-4 | plant-flower-3 + toilet-paper-3 |
  design-food-6 + sewing-curtains-8 | tree-apple-2

  shop-storage-5 | toilet-paper-5 | garden-statue-7 | toilet-paper-4 + garden-statue-4 | tree-apple-3 |
  repair-tool-8 | garden-statue-5 | garden-statue-7 | plant-flower-5 |
  garden-statue-4 + repair-tool-7 + crane-plumbing-4 | cabinet-transport-4 + garden-tool-7 |
  garden-tool-6 | cabinet-transport-5 | toilet-paper-3 | design-tool-9
`);
