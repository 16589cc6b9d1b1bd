import { orders } from './orders';

export const SurferWeddingTasksConfig = orders(`
  shop-storage-5 | crane-plumbing-3 + toilet-paper-5 | garden-statue-6 + cabinet-transport-7 |
  repair-tool-7 | shop-storage-7 | pinata-candy-3 + garden-statue-4 | sewing-curtains-7 |
  repair-lighting-4 + shop-furniture-7 + pinata-candy-5 | cleaning-tool-8 | repair-tool-8 |
  plant-flower-4 | cleaning-tool-6 + repair-tool-4 | design-tool-10 + shop-storage-6 |
  crane-plumbing-5 + repair-tool-4 | garden-tool-5 + sewing-curtains-5 + plant-flower-4

  crane-plumbing-4 | shop-furniture-8 | cleaning-tool-8 | garden-tool-6 | shop-storage-7 |
  garden-tool-7 + plant-flower-2 | garden-tool-7 | shop-storage-5 | plant-flower-4 + design-tool-10 |
  garden-statue-7 | repair-lighting-5 | sewing-curtains-6 | shop-furniture-8 | repair-lighting-6 |
  garden-tool-6 + pinata-candy-3

  cleaning-tool-7 + tree-apple-2 | tree-apple-5 | garden-statue-5 + design-tool-7 | repair-tool-5 |
  sewing-curtains-8 + design-food-5 | design-food-6 + crane-plumbing-5 | cleaning-tool-8 |
  shop-furniture-5 | sewing-curtains-6 | repair-tool-5 | repair-tool-7 | design-food-6 |
  shop-furniture-5 | cleaning-tool-7 + shop-storage-4 | pinata-candy-5 + shop-storage-4 + garden-statue-5

  shop-storage-6 + repair-tool-5 | cabinet-transport-5 + sewing-curtains-5 | repair-tool-6 |
  sewing-curtains-8 + repair-tool-4 | garden-statue-6 | crane-plumbing-5 |
  tree-apple-5 + garden-statue-4 | garden-tool-9 | cabinet-transport-5 | garden-tool-6 + pinata-candy-3 |
  design-tool-10 | cabinet-transport-6 + garden-tool-6 | shop-furniture-7 |
  tree-apple-4 + shop-storage-4 | sewing-curtains-7

  design-tool-9 | cleaning-tool-5 + plant-flower-2 + shop-storage-2 | repair-lighting-4 |
  crane-plumbing-3 | pinata-candy-3 + repair-tool-7 | shop-furniture-4 + garden-tool-5 |
  sewing-curtains-7 | shop-furniture-7 | tree-apple-5 | shop-storage-4 | garden-tool-8 |
  crane-plumbing-5 | cabinet-transport-7 + pinata-candy-4 | garden-statue-6 + repair-lighting-6 |
  plant-flower-4 + tree-apple-4

  design-tool-9 + plant-flower-5 | sewing-curtains-6 | garden-statue-7 | shop-storage-5 | toilet-paper-5 |
  garden-tool-7 | repair-lighting-6 | toilet-paper-5 | cleaning-detergent-5 + design-tool-7 |
  shop-storage-6 | crane-plumbing-4 | crane-plumbing-3 | crane-plumbing-6 | shop-storage-7 |
  cabinet-transport-5 + crane-plumbing-5

  cleaning-detergent-5 | repair-tool-7 + sewing-curtains-8 | design-tool-9 + pinata-candy-4 |
  plant-flower-4 + cleaning-tool-5 | repair-tool-8 | shop-furniture-7 | design-tool-9 | tree-apple-5 |
  toilet-paper-6 | repair-lighting-5 | design-tool-9 | design-tool-10 | tree-apple-3 | garden-tool-6 |
  design-tool-9

  shop-storage-4 + cleaning-tool-6 + pinata-candy-2 | shop-furniture-6 | cabinet-transport-5 |
  shop-furniture-8 | cabinet-transport-7 | toilet-paper-3 | plant-flower-5 + garden-tool-6 |
  garden-tool-7 + sewing-curtains-8 + cabinet-transport-3 | cleaning-tool-6 | repair-tool-6 |
  design-tool-8 | design-tool-10 | plant-flower-3 | shop-storage-4 | cleaning-tool-9

  crane-plumbing-5 | shop-storage-5 | repair-lighting-5 + pinata-candy-2 + design-tool-8 |
  repair-lighting-4 | cleaning-tool-8 | repair-tool-4 + shop-storage-5 | garden-tool-9 |
  repair-lighting-5 + cleaning-tool-5 | tree-apple-3 | design-tool-8 | toilet-paper-5 | pinata-candy-4 |
  design-food-6 | design-tool-10 + repair-lighting-6 | shop-storage-7

  shop-storage-6 | sewing-curtains-5 + garden-statue-7 | pinata-candy-5 | garden-tool-7 | plant-flower-5 |
  cabinet-transport-6 | garden-statue-7 | plant-flower-4 + cleaning-tool-8 + garden-tool-5 |
  garden-statue-7 | shop-furniture-7 | shop-storage-4 | sewing-curtains-6 + crane-plumbing-2 |
  crane-plumbing-5 | cabinet-transport-8 | tree-apple-3 + pinata-candy-5 + repair-tool-3

  cleaning-detergent-5 | repair-lighting-7 | plant-flower-4 | garden-statue-6 + garden-tool-5 |
  toilet-paper-6 | cleaning-detergent-5 | plant-flower-3 + crane-plumbing-5 | shop-furniture-5 |
  cleaning-tool-7 | repair-lighting-7 | plant-flower-5 | cleaning-tool-6 |
  repair-lighting-4 + cabinet-transport-6 | shop-storage-4 | repair-lighting-4

  tree-apple-4 | shop-furniture-8 | repair-lighting-3 + pinata-candy-3 |
  plant-flower-4 + shop-furniture-4 + pinata-candy-3 | garden-statue-6 | shop-furniture-8 |
  garden-statue-5 | crane-plumbing-4 | cleaning-tool-9 | shop-storage-7 | design-tool-8 |
  cleaning-tool-7 | garden-tool-9 | shop-storage-3 + design-tool-8 | garden-statue-6
`);
