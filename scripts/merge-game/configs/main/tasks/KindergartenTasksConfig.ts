import { orders } from './orders';

export const KindergartenTasksConfig = orders(`
  cleaning-tool-6 | garden-tool-6 | cabinet-transport-8 | repair-lighting-7 | repair-tool-7 |
  repair-tool-4 + garden-tool-9 | cabinet-transport-6 | design-food-6 | tree-apple-2 |
  cabinet-transport-5 | shop-furniture-8 | repair-lighting-4 | toilet-paper-3 | tree-apple-3 |
  plant-flower-3

  sewing-curtains-6 + tree-apple-5 | sewing-curtains-8 + crane-plumbing-4 + pinata-candy-4 |
  crane-plumbing-5 | repair-lighting-5 | design-tool-8 | pinata-candy-4 |
  cabinet-transport-8 + sewing-curtains-8 | cleaning-tool-7 |
  sewing-curtains-7 + repair-lighting-3 + design-tool-7 | crane-plumbing-6 + sewing-curtains-7 |
  cabinet-transport-8 + crane-plumbing-4 | garden-tool-8 | design-tool-10 | garden-statue-6 |
  cabinet-transport-7

  shop-furniture-6 | garden-statue-4 + garden-tool-8 | repair-lighting-6 | toilet-paper-4 |
  shop-furniture-4 + toilet-paper-4 | design-tool-8 | cabinet-transport-6 | shop-furniture-5 |
  garden-statue-7 + sewing-curtains-6 | repair-tool-7 | shop-storage-7 + pinata-candy-3 |
  shop-furniture-6 | design-tool-10 | cleaning-tool-7 | repair-lighting-6

  repair-lighting-8 | design-food-5 + pinata-candy-5 |
  cleaning-tool-7 + repair-lighting-4 + design-tool-8 | cleaning-tool-7 | garden-tool-10 |
  cabinet-transport-9 | toilet-paper-4 | cleaning-detergent-4 + plant-flower-2 | garden-tool-10 |
  repair-tool-6 | toilet-paper-3 | crane-plumbing-3 + shop-furniture-4 | tree-apple-3 | crane-plumbing-4 |
  shop-furniture-6

  repair-lighting-8 | crane-plumbing-6 | shop-furniture-7 | plant-flower-2 + crane-plumbing-5 |
  tree-apple-3 | repair-tool-7 | garden-statue-7 + crane-plumbing-3 | repair-lighting-4 |
  shop-furniture-7 | repair-tool-6 + pinata-candy-4 + garden-statue-4 |
  shop-furniture-4 + toilet-paper-6 | toilet-paper-4 + garden-tool-7 + sewing-curtains-5 |
  pinata-candy-3 + toilet-paper-5 | toilet-paper-3 + design-food-6 + cleaning-tool-7 |
  repair-tool-4 + cabinet-transport-7

  garden-statue-4 + pinata-candy-3 + crane-plumbing-3 | crane-plumbing-7 |
  cabinet-transport-8 + toilet-paper-6 | sewing-curtains-5 + tree-apple-4 |
  tree-apple-2 + plant-flower-2 | design-tool-9 | repair-lighting-4 + repair-tool-6 | plant-flower-4 |
  plant-flower-5 | tree-apple-2 + cabinet-transport-4 | sewing-curtains-6 | crane-plumbing-6 |
  crane-plumbing-5 | cabinet-transport-8 | toilet-paper-7

  repair-lighting-7 | design-tool-10 + plant-flower-3 | garden-tool-9 + pinata-candy-4 |
  shop-furniture-8 | tree-apple-3 | tree-apple-3 | shop-furniture-9 | garden-statue-6 | garden-statue-5 |
  garden-tool-7 | tree-apple-4 | tree-apple-4 | tree-apple-2 | plant-flower-4 |
  plant-flower-3 + shop-furniture-8

  tree-apple-2 | shop-furniture-7 + crane-plumbing-6 | garden-tool-8 | garden-tool-7 |
  toilet-paper-4 + crane-plumbing-2 | repair-lighting-6 | shop-furniture-7 | repair-lighting-8 |
  shop-storage-6 | cabinet-transport-5 | cleaning-tool-9 | crane-plumbing-6 |
  tree-apple-2 + cleaning-tool-6 | toilet-paper-2 + crane-plumbing-2 | repair-tool-9

  sewing-curtains-7 | cabinet-transport-5 | design-tool-8 | shop-storage-4 | shop-furniture-5 |
  garden-tool-6 | plant-flower-4 + shop-furniture-5 | crane-plumbing-3 + tree-apple-5 | repair-tool-8 |
  shop-storage-7 | cleaning-tool-7 | shop-furniture-5 | cabinet-transport-7 |
  cabinet-transport-7 + shop-furniture-4 | cleaning-tool-9

  crane-plumbing-5 + shop-storage-5 + sewing-curtains-7 | repair-tool-5 |
  sewing-curtains-6 + garden-statue-5 | shop-furniture-8 | toilet-paper-6 |
  toilet-paper-3 + cabinet-transport-8 | cleaning-tool-8 | toilet-paper-6 + crane-plumbing-2 |
  cleaning-tool-9 + pinata-candy-4 | cleaning-tool-6 | shop-storage-6 | cleaning-tool-7 | toilet-paper-4 |
  plant-flower-3 | cabinet-transport-7

  garden-tool-8 + repair-tool-6 + shop-furniture-6 | plant-flower-5 | design-food-5 + repair-lighting-5 |
  garden-tool-6 | shop-furniture-7 | repair-lighting-5 | shop-furniture-8 | cleaning-tool-10 |
  garden-tool-5 + shop-furniture-6 | garden-statue-6 + tree-apple-5 | crane-plumbing-3 |
  cleaning-tool-8 + sewing-curtains-7 | garden-statue-6 + shop-storage-4 + cleaning-tool-8 |
  toilet-paper-5 | tree-apple-4

  repair-lighting-6 | pinata-candy-4 + design-tool-9 + cleaning-tool-7 | shop-furniture-6 |
  repair-tool-6 | tree-apple-2 + cabinet-transport-5 | garden-tool-8 |
  sewing-curtains-8 + repair-lighting-4 + cleaning-detergent-4 | repair-tool-6 | crane-plumbing-5 |
  plant-flower-4 | toilet-paper-4 | toilet-paper-6 | cabinet-transport-8 | shop-furniture-7 | tree-apple-5
`);
