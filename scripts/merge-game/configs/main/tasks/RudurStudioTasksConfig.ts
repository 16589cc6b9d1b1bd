import { orders } from './orders';

export const RudurStudioTasksConfig = orders(`
  toilet-paper-5 | crane-plumbing-2 + shop-furniture-6 + design-food-6 |
  repair-lighting-4 + crane-plumbing-3 | cleaning-tool-10 | cabinet-transport-6 | shop-storage-8 |
  cleaning-tool-6 | shop-storage-8 | cleaning-tool-10 | toilet-paper-4 |
  garden-tool-5 + plant-flower-3 + crane-plumbing-2 | sewing-curtains-7 |
  plant-flower-5 + repair-lighting-5 | repair-tool-7 | repair-lighting-3 + shop-furniture-8

  shop-storage-7 | design-food-5 + plant-flower-2 + toilet-paper-5 | pinata-candy-5 + shop-furniture-4 |
  design-tool-10 | toilet-paper-3 | cleaning-tool-6 | garden-statue-6 + shop-furniture-6 | repair-tool-5 |
  repair-tool-8 | toilet-paper-3 + cleaning-tool-5 + repair-lighting-3 | tree-apple-3 |
  repair-lighting-4 + plant-flower-3 + cleaning-detergent-5 | garden-tool-8 | design-tool-9 |
  repair-tool-8

  plant-flower-5 | cleaning-tool-9 + cabinet-transport-7 | toilet-paper-7 | repair-tool-9 |
  garden-tool-6 | garden-statue-5 | garden-statue-5 + cleaning-detergent-4 | crane-plumbing-4 |
  cabinet-transport-7 + crane-plumbing-5 | shop-storage-6 + plant-flower-2 + repair-lighting-5 |
  repair-tool-6 | cleaning-detergent-5 | toilet-paper-7 | garden-tool-7 |
  design-tool-9 + cabinet-transport-8

  plant-flower-5 | garden-statue-5 | crane-plumbing-2 + design-food-6 + garden-statue-7 | repair-tool-6 |
  design-tool-9 + tree-apple-3 | cleaning-tool-8 | crane-plumbing-4 + repair-tool-5 | sewing-curtains-8 |
  garden-statue-7 | crane-plumbing-4 | shop-furniture-8 |
  crane-plumbing-3 + pinata-candy-4 + shop-furniture-4 | design-food-6 | tree-apple-2 | crane-plumbing-6

  cabinet-transport-5 | pinata-candy-3 + plant-flower-3 + repair-tool-7 |
  crane-plumbing-3 + tree-apple-2 | toilet-paper-6 | cleaning-tool-9 | toilet-paper-6 |
  toilet-paper-5 + cleaning-tool-7 | plant-flower-4 | repair-lighting-5 |
  shop-furniture-4 + toilet-paper-3 | garden-tool-9 | repair-tool-7 + plant-flower-3 | repair-tool-9 |
  cleaning-tool-6 | garden-tool-6

  tree-apple-5 + repair-lighting-5 | pinata-candy-4 | toilet-paper-5 |
  sewing-curtains-7 + cabinet-transport-7 | pinata-candy-4 | garden-tool-10 | crane-plumbing-6 |
  design-food-6 | repair-lighting-5 | pinata-candy-5 + toilet-paper-2 | toilet-paper-7 |
  sewing-curtains-7 + tree-apple-5 | garden-statue-7 | garden-tool-10 | crane-plumbing-6

  design-tool-10 + cabinet-transport-5 | shop-furniture-8 | repair-tool-5 |
  shop-furniture-8 + tree-apple-3 | sewing-curtains-8 | cleaning-tool-6 | garden-tool-9 | shop-storage-4 |
  design-food-6 | toilet-paper-3 | garden-tool-9 | design-tool-9 | repair-lighting-5 | shop-furniture-9 |
  garden-tool-8

  tree-apple-4 | plant-flower-3 | cleaning-tool-10 | repair-tool-9 | cleaning-tool-9 | tree-apple-3 |
  toilet-paper-5 | garden-tool-6 + design-tool-9 | shop-furniture-6 | cleaning-tool-6 + shop-furniture-5 |
  crane-plumbing-6 | pinata-candy-5 | shop-furniture-5 | repair-lighting-5 + garden-statue-7 |
  shop-furniture-5 + cabinet-transport-6 + garden-statue-4

  tree-apple-3 | cleaning-tool-9 | crane-plumbing-5 | repair-tool-4 + sewing-curtains-7 + plant-flower-2 |
  toilet-paper-6 | crane-plumbing-3 + cleaning-detergent-4 |
  garden-tool-7 + cleaning-detergent-4 + design-tool-6 | garden-statue-5 | toilet-paper-4 |
  sewing-curtains-7 + design-tool-10 + shop-furniture-7 | repair-lighting-4 + pinata-candy-3 |
  crane-plumbing-3 | toilet-paper-6 + design-tool-10 | tree-apple-2 | cleaning-tool-9

  sewing-curtains-8 | garden-statue-7 + garden-tool-9 | shop-storage-4 | cabinet-transport-9 |
  garden-tool-10 | sewing-curtains-8 | cabinet-transport-5 | plant-flower-4 | cabinet-transport-9 |
  repair-lighting-6 | tree-apple-2 | garden-tool-6 | shop-furniture-7 | toilet-paper-3 | shop-storage-6

  toilet-paper-3 | toilet-paper-7 | cleaning-detergent-5 + cleaning-tool-7 | cabinet-transport-5 |
  crane-plumbing-7 | garden-tool-7 | design-tool-10 | shop-storage-8 | shop-storage-5 | pinata-candy-4 |
  cabinet-transport-8 | cleaning-tool-9 + crane-plumbing-5 | cabinet-transport-8 |
  garden-statue-4 + repair-tool-5 | crane-plumbing-2 + toilet-paper-5

  garden-statue-5 | shop-storage-5 | cleaning-tool-8 | toilet-paper-7 | design-food-6 | shop-storage-5 |
  cleaning-detergent-5 + toilet-paper-6 | tree-apple-3 | design-tool-9 | repair-tool-5 |
  garden-statue-5 + garden-tool-7 | toilet-paper-7 | garden-statue-6 | cabinet-transport-6 |
  crane-plumbing-3

  crane-plumbing-5 | cleaning-tool-6 | toilet-paper-6 | tree-apple-4 |
  shop-storage-3 + repair-lighting-4 | design-food-6 + cabinet-transport-6 |
  sewing-curtains-7 + garden-tool-5 + pinata-candy-5 | toilet-paper-3 | crane-plumbing-3 |
  sewing-curtains-6 + shop-furniture-8 | pinata-candy-4 + shop-furniture-7 | pinata-candy-5 |
  repair-tool-5 | cabinet-transport-9 | garden-tool-7
`);
