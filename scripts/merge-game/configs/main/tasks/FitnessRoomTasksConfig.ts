import { orders } from './orders';

export const FitnessRoomTasksConfig = orders(`
  plant-flower-3 | repair-tool-7 + tree-apple-5 | tree-apple-5 + repair-tool-4 | garden-statue-5 |
  crane-plumbing-2 + cleaning-detergent-4 + shop-storage-6 | cleaning-tool-8 + garden-statue-4 |
  repair-lighting-8 | cabinet-transport-5 | cabinet-transport-7 + repair-lighting-4 + crane-plumbing-4 |
  repair-tool-6 | tree-apple-2 | plant-flower-2 + garden-statue-6 + crane-plumbing-5 | crane-plumbing-3 |
  design-tool-10 | garden-statue-4 + cleaning-detergent-5

  toilet-paper-7 | sewing-curtains-8 | toilet-paper-7 | tree-apple-4 + plant-flower-2 | repair-tool-5 |
  garden-statue-4 + crane-plumbing-4 | garden-statue-4 + repair-tool-5 | shop-furniture-5 |
  crane-plumbing-6 | garden-tool-10 | design-tool-8 | cleaning-detergent-4 + cleaning-tool-8 |
  cabinet-transport-6 | plant-flower-5 + cabinet-transport-4 | garden-tool-9 + plant-flower-3

  design-tool-8 | repair-tool-4 + toilet-paper-3 + garden-statue-7 | design-tool-9 | toilet-paper-7 |
  repair-tool-7 + crane-plumbing-6 | repair-lighting-5 | cleaning-tool-9 | toilet-paper-7 |
  cleaning-tool-9 | shop-furniture-7 + plant-flower-2 | repair-lighting-6 | repair-tool-8 |
  crane-plumbing-7 | plant-flower-5 + repair-lighting-5 | crane-plumbing-4 + plant-flower-5

  sewing-curtains-8 | toilet-paper-7 | design-tool-9 | cleaning-tool-10 | plant-flower-3 |
  shop-furniture-5 | crane-plumbing-6 | shop-furniture-5 + design-food-6 |
  plant-flower-2 + garden-tool-8 | shop-storage-4 | shop-storage-4 + toilet-paper-5 |
  toilet-paper-4 + pinata-candy-3 | sewing-curtains-6 | repair-lighting-4 + cleaning-tool-8 |
  design-tool-10

  design-tool-10 | crane-plumbing-3 + repair-lighting-6 + design-tool-8 | tree-apple-3 | toilet-paper-3 |
  design-tool-10 | shop-furniture-6 + plant-flower-3 | garden-statue-7 | cleaning-tool-6 |
  cleaning-tool-7 | garden-statue-6 | toilet-paper-7 | cleaning-tool-6 | shop-furniture-8 |
  cleaning-tool-10 | toilet-paper-6 + crane-plumbing-2

  garden-statue-5 | tree-apple-5 | cabinet-transport-6 | tree-apple-4 |
  shop-storage-5 + cabinet-transport-8 | crane-plumbing-7 | plant-flower-3 | plant-flower-5 |
  garden-statue-4 + tree-apple-5 | sewing-curtains-5 + garden-statue-6 | cabinet-transport-5 |
  shop-storage-5 | cleaning-tool-8 | repair-lighting-3 + shop-furniture-6 | sewing-curtains-6

  sewing-curtains-8 | pinata-candy-4 + shop-storage-6 | shop-furniture-9 | sewing-curtains-8 |
  design-tool-9 + pinata-candy-3 | sewing-curtains-8 |
  plant-flower-2 + cabinet-transport-6 + garden-tool-8 | repair-lighting-8 | cabinet-transport-9 |
  tree-apple-5 | garden-tool-7 | tree-apple-3 | garden-statue-6 | cleaning-tool-7 |
  shop-storage-3 + pinata-candy-4

  toilet-paper-6 | cleaning-tool-6 + sewing-curtains-5 + toilet-paper-5 | crane-plumbing-7 |
  tree-apple-3 | sewing-curtains-8 | sewing-curtains-6 | crane-plumbing-3 | garden-tool-10 |
  cabinet-transport-8 + sewing-curtains-5 | garden-tool-9 | shop-furniture-7 + repair-tool-5 |
  toilet-paper-7 | cleaning-tool-6 | shop-furniture-6 | shop-storage-4 + crane-plumbing-5

  shop-furniture-6 | plant-flower-2 + garden-tool-6 | cabinet-transport-4 + shop-storage-3 |
  cabinet-transport-5 | garden-tool-6 | sewing-curtains-8 + tree-apple-5 | shop-storage-8 |
  pinata-candy-5 + tree-apple-3 + crane-plumbing-4 | garden-statue-7 | garden-tool-8 |
  cabinet-transport-8 | cleaning-tool-8 + garden-statue-5 | garden-statue-5 + cabinet-transport-8 |
  cleaning-tool-10 | repair-lighting-2 + pinata-candy-3 + crane-plumbing-2

  toilet-paper-5 | crane-plumbing-6 | repair-lighting-4 + shop-storage-7 | shop-storage-6 |
  design-food-5 + sewing-curtains-7 + shop-furniture-5 | cleaning-tool-6 + shop-furniture-6 |
  repair-lighting-4 | tree-apple-5 | cabinet-transport-9 | design-tool-8 | cabinet-transport-9 |
  plant-flower-4 | repair-tool-9 | toilet-paper-6 | crane-plumbing-4 + tree-apple-3
`);
