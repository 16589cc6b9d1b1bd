import { orders } from './orders';

export const TreehouseTasksConfig = orders(`
  tree-apple-4 | design-tool-10 | design-tool-6 + repair-lighting-3 | shop-furniture-6 | shop-storage-4 |
  toilet-paper-5 | design-tool-6 + pinata-candy-4 + garden-statue-4 | cleaning-tool-8 | design-tool-7 |
  toilet-paper-5 | crane-plumbing-4 | tree-apple-3 | tree-apple-4 | tree-apple-3 |
  shop-furniture-7 + repair-tool-3

  repair-tool-4 | repair-lighting-4 + design-tool-5 + garden-statue-2 | cabinet-transport-8 |
  crane-plumbing-5 + sewing-curtains-4 | pinata-candy-5 + crane-plumbing-5 | tree-apple-5 |
  shop-furniture-7 | shop-storage-6 | shop-furniture-4 | garden-statue-4 + tree-apple-3 | repair-tool-5 |
  repair-lighting-3 | pinata-candy-5 | shop-storage-3 + cabinet-transport-3 | shop-storage-4

  design-tool-8 + sewing-curtains-4 | repair-lighting-4 + repair-tool-7 |
  toilet-paper-4 + cabinet-transport-5 | shop-furniture-6 |
  shop-storage-5 + cleaning-tool-5 + pinata-candy-2 | cleaning-tool-8 + design-tool-6 | shop-furniture-8 |
  design-tool-5 + shop-furniture-5 + sewing-curtains-7 | shop-storage-3 + cabinet-transport-4 |
  cabinet-transport-8 | toilet-paper-2 | plant-flower-4 | design-food-5 | repair-tool-8 |
  repair-lighting-6

  tree-apple-2 | cleaning-tool-6 | pinata-candy-3 + garden-statue-7 | repair-tool-4 | design-food-5 |
  garden-tool-7 | garden-tool-5 + pinata-candy-2 | garden-tool-6 | crane-plumbing-3 | garden-statue-5 |
  cleaning-detergent-5 + shop-furniture-5 + shop-storage-2 | toilet-paper-6 | toilet-paper-6 |
  garden-statue-4 | garden-tool-8

  cabinet-transport-6 | repair-lighting-6 | plant-flower-5 | shop-storage-6 | cleaning-tool-6 |
  garden-statue-6 + tree-apple-4 | plant-flower-5 + garden-statue-5 | repair-tool-8 |
  toilet-paper-5 + repair-lighting-3 | repair-lighting-3 + shop-storage-4 |
  tree-apple-2 + garden-statue-6 + cleaning-detergent-2 | garden-statue-6 | garden-tool-7 |
  cleaning-detergent-4 | shop-furniture-5

  garden-statue-6 | design-tool-8 | design-food-6 + crane-plumbing-4 + repair-tool-3 |
  pinata-candy-4 + plant-flower-4 | pinata-candy-5 + sewing-curtains-6 | cleaning-detergent-4 |
  sewing-curtains-8 | plant-flower-4 + cabinet-transport-6 | toilet-paper-3 | shop-furniture-5 |
  garden-statue-7 | design-tool-7 | repair-tool-7 | toilet-paper-4 | toilet-paper-2

  plant-flower-3 | cabinet-transport-4 | cabinet-transport-4 + sewing-curtains-3 + plant-flower-4 |
  design-food-4 + cleaning-detergent-3 | shop-storage-3 + garden-statue-6 | cabinet-transport-8 |
  sewing-curtains-7 | shop-furniture-7 + pinata-candy-2 | sewing-curtains-7 | garden-tool-8 |
  toilet-paper-5 | shop-storage-5 + cleaning-tool-4 | garden-statue-7 | repair-tool-4 + design-tool-6 |
  repair-lighting-4

  sewing-curtains-7 + shop-furniture-4 | cabinet-transport-4 | cleaning-detergent-4 | cleaning-tool-9 |
  shop-storage-6 | cabinet-transport-5 + sewing-curtains-8 | shop-storage-5 |
  cleaning-detergent-4 + crane-plumbing-5 | shop-furniture-4 | shop-storage-6 | design-tool-9 |
  toilet-paper-4 + design-tool-7 | plant-flower-5 | repair-lighting-4 | plant-flower-4
`);
