import { orders } from './orders';

export const GrannieGardenTasksConfig = orders(`
  shop-furniture-6 + cabinet-transport-7 | cleaning-detergent-5 | design-tool-9 + shop-storage-6 |
  cabinet-transport-7 | plant-flower-3 | repair-lighting-8 | pinata-candy-5 |
  sewing-curtains-7 + design-food-5 + garden-tool-6 | design-tool-8 | tree-apple-4 | crane-plumbing-6 |
  plant-flower-4 | crane-plumbing-7 | crane-plumbing-5 + repair-tool-5 + garden-statue-6 |
  repair-lighting-7

  sewing-curtains-6 | shop-furniture-7 | garden-tool-6 + design-food-6 |
  toilet-paper-3 + garden-statue-6 | cleaning-tool-7 + plant-flower-4 | design-food-6 | repair-tool-7 |
  toilet-paper-4 + cabinet-transport-5 | repair-lighting-4 | toilet-paper-2 + cleaning-detergent-4 |
  garden-statue-5 | shop-storage-7 | cleaning-tool-8 | garden-tool-8 | toilet-paper-5 + tree-apple-5

  pinata-candy-4 | repair-tool-7 | tree-apple-4 | crane-plumbing-7 |
  shop-furniture-5 + cabinet-transport-6 + shop-storage-5 | garden-tool-9 | cabinet-transport-6 |
  garden-tool-8 | toilet-paper-3 | toilet-paper-6 | repair-lighting-5 + tree-apple-2 | shop-storage-5 |
  cleaning-tool-7 | cleaning-tool-7 | cabinet-transport-5

  shop-furniture-8 + cleaning-tool-7 | cabinet-transport-8 | garden-tool-8 | repair-lighting-7 |
  shop-furniture-5 | cleaning-tool-8 | toilet-paper-5 | plant-flower-4 + repair-tool-5 |
  sewing-curtains-6 | toilet-paper-4 | tree-apple-3 + sewing-curtains-6 + pinata-candy-5 |
  tree-apple-2 + pinata-candy-3 + cabinet-transport-4 | crane-plumbing-7 | garden-tool-9 |
  crane-plumbing-5

  crane-plumbing-7 | repair-lighting-7 + crane-plumbing-4 | garden-tool-8 | garden-tool-9 |
  shop-storage-4 + shop-furniture-6 | repair-lighting-4 | tree-apple-5 | repair-lighting-7 |
  shop-storage-4 + toilet-paper-5 + crane-plumbing-2 | sewing-curtains-6 + toilet-paper-3 |
  garden-statue-4 + tree-apple-3 | pinata-candy-4 + sewing-curtains-5 | garden-statue-6 | shop-storage-6 |
  sewing-curtains-8 + repair-lighting-3

  plant-flower-5 | shop-storage-7 + toilet-paper-3 | cabinet-transport-6 | crane-plumbing-5 |
  crane-plumbing-3 | design-tool-9 | shop-furniture-6 | tree-apple-4 | shop-furniture-9 |
  cabinet-transport-7 | cleaning-tool-8 | shop-storage-6 | shop-furniture-6 + pinata-candy-3 |
  repair-lighting-8 | sewing-curtains-7

  plant-flower-3 | repair-lighting-4 | repair-tool-5 | design-tool-9 + garden-statue-7 + repair-tool-6 |
  cabinet-transport-7 | tree-apple-4 | repair-lighting-4 + repair-tool-7 | garden-statue-6 |
  shop-furniture-6 | cleaning-tool-6 + plant-flower-2 | garden-tool-10 | tree-apple-2 | repair-tool-9 |
  plant-flower-4 | shop-storage-5 + cabinet-transport-5 + pinata-candy-4

  crane-plumbing-6 | cabinet-transport-6 | cleaning-tool-7 | shop-furniture-5 |
  design-tool-8 + crane-plumbing-2 | crane-plumbing-5 + repair-lighting-6 | garden-tool-8 |
  shop-storage-4 | garden-statue-6 | cleaning-tool-9 | cleaning-tool-7 + plant-flower-3 | garden-tool-6 |
  pinata-candy-3 + design-tool-8 | shop-furniture-6 + repair-lighting-3 | plant-flower-4

  garden-tool-6 + shop-furniture-5 | toilet-paper-7 | cleaning-detergent-5 |
  garden-statue-6 + shop-furniture-5 + tree-apple-2 |
  cleaning-tool-5 + sewing-curtains-8 + garden-statue-7 | repair-lighting-8 | tree-apple-2 |
  tree-apple-5 + shop-storage-3 | plant-flower-3 | repair-tool-9 |
  shop-storage-6 + shop-furniture-7 + crane-plumbing-2 | toilet-paper-5 + cabinet-transport-6 |
  cabinet-transport-7 + cleaning-tool-6 + repair-lighting-5 | sewing-curtains-6 | sewing-curtains-7

  repair-tool-5 | crane-plumbing-4 | toilet-paper-7 | cabinet-transport-9 | shop-furniture-9 |
  shop-furniture-7 | garden-tool-7 + toilet-paper-2 | crane-plumbing-6 | pinata-candy-4 |
  crane-plumbing-4 | garden-statue-6 | shop-storage-7 + shop-furniture-5 | sewing-curtains-8 |
  shop-storage-6 + crane-plumbing-5 | shop-furniture-8
`);
