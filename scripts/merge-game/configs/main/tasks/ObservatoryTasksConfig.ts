import { orders } from './orders';

export const ObservatoryTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
      1        1     1    1      1     -      - repair-tool-5
      1        1     1    -      1     -      - garden-tool-5 + design-food-4
      1        1     1    1      1     -      - garden-tool-6
      1        1     2    1      1     -      1 garden-tool-7
      1        1     1    1      1     -      - cleaning-tool-6 + garden-statue-3
      1        1     -    -      1     -      - design-tool-6 + cleaning-detergent-3
      1        1     -    -      -     -      - cleaning-tool-5
      1        1     1    -      1     -      - repair-tool-4
      1        1     1    1      1     -      1 repair-tool-6
      1        1     2    2      1     1      1 shop-furniture-4 + cabinet-transport-6
      1        1     2    1      1     -      1 shop-furniture-6
      5        5     5    8      3     3      5 toilet-paper-7
      1        1     1    -      1     -      - design-tool-7
      1        1     1    -      1     -      - cabinet-transport-4
      1        -     -    -      -     -      - design-food-3
      1        1     1    1      1     -      - cleaning-detergent-5
      1        1     1    -      1     -      - garden-statue-4
      1        1     -    -      -     -      - plant-flower-3

  sewing-curtains-8 | cleaning-tool-6 | tree-apple-5 | cleaning-tool-8 | garden-tool-8 |
  repair-lighting-6 | cleaning-tool-7 | repair-tool-7 | repair-lighting-6 + repair-tool-6 |
  repair-tool-6 + toilet-paper-6 | garden-statue-7 + plant-flower-3 + sewing-curtains-8 |
  repair-tool-5 + toilet-paper-4 + plant-flower-3 | repair-lighting-7 + toilet-paper-2 | garden-tool-6 |
  repair-tool-6

  shop-storage-6 | toilet-paper-7 | cleaning-tool-8 + garden-tool-5 + shop-storage-2 | garden-tool-6 |
  crane-plumbing-4 | repair-tool-5 | plant-flower-5 | shop-furniture-8 | garden-statue-7 |
  shop-storage-5 | shop-storage-7 | cleaning-tool-10 | cleaning-tool-6 | shop-storage-6 | garden-statue-5

  sewing-curtains-6 | repair-tool-7 + plant-flower-2 + shop-storage-6 | design-tool-9 + pinata-candy-4 |
  garden-tool-6 + toilet-paper-2 + design-tool-9 | repair-lighting-5 |
  plant-flower-2 + repair-lighting-3 | crane-plumbing-5 | design-food-5 + repair-lighting-6 |
  toilet-paper-3 | repair-tool-5 | repair-lighting-4 | toilet-paper-5 | toilet-paper-2 + garden-statue-7 |
  shop-storage-8 | tree-apple-5 + cabinet-transport-6

  toilet-paper-2 + plant-flower-5 + sewing-curtains-7 | cleaning-tool-9 |
  garden-statue-5 + cleaning-detergent-4 + garden-tool-5 | garden-statue-6 |
  cleaning-tool-9 + crane-plumbing-3 | pinata-candy-4 | shop-furniture-6 |
  repair-tool-5 + cabinet-transport-5 | cleaning-tool-10 | crane-plumbing-6 | toilet-paper-7 |
  shop-storage-2 + cabinet-transport-5 + pinata-candy-4 | repair-lighting-7 | cleaning-tool-6 |
  repair-lighting-4

  shop-storage-4 | cleaning-tool-9 + crane-plumbing-6 | shop-storage-7 + repair-lighting-5 |
  design-tool-10 | toilet-paper-5 | design-food-6 | shop-storage-7 | garden-tool-5 + cleaning-tool-7 |
  crane-plumbing-7 | tree-apple-2 | plant-flower-3 | cleaning-tool-8 + sewing-curtains-8 + design-tool-8 |
  crane-plumbing-3 | cleaning-tool-10 | repair-lighting-8

  repair-lighting-4 | repair-lighting-4 | cabinet-transport-6 + toilet-paper-3 + design-food-6 |
  garden-tool-9 + tree-apple-2 | cabinet-transport-7 | toilet-paper-7 | shop-furniture-9 |
  shop-storage-3 + repair-tool-7 | repair-lighting-6 | design-tool-7 + cleaning-tool-6 + shop-storage-4 |
  cleaning-detergent-5 | design-food-6 | repair-tool-8 | repair-lighting-5 + cabinet-transport-7 |
  toilet-paper-5

  design-tool-9 | plant-flower-3 | repair-lighting-6 | repair-tool-4 + plant-flower-2 |
  toilet-paper-3 + shop-storage-3 | cleaning-tool-6 | design-tool-10 | shop-furniture-7 |
  design-food-5 + cleaning-tool-6 | cabinet-transport-5 | toilet-paper-7 |
  design-food-6 + crane-plumbing-3 | shop-storage-2 + cleaning-tool-7 + sewing-curtains-5 |
  shop-storage-8 | cleaning-detergent-5 + crane-plumbing-2 + design-food-6

  crane-plumbing-6 | cleaning-detergent-5 + design-tool-8 | tree-apple-5 | cabinet-transport-9 |
  garden-tool-7 | garden-statue-5 | cabinet-transport-8 | crane-plumbing-4 |
  tree-apple-4 + sewing-curtains-8 | shop-storage-4 | cabinet-transport-4 + design-tool-8 |
  garden-tool-6 | shop-storage-8 | crane-plumbing-5 + garden-tool-9 | repair-lighting-5

  cleaning-tool-9 + sewing-curtains-8 | garden-tool-10 | shop-storage-7 | repair-tool-9 | pinata-candy-5 |
  garden-statue-7 + crane-plumbing-3 | cleaning-detergent-5 | pinata-candy-5 | cleaning-tool-8 |
  repair-lighting-4 + tree-apple-4 | garden-tool-7 | shop-storage-7 | garden-tool-6 + pinata-candy-4 |
  plant-flower-4 | garden-tool-8

  pinata-candy-4 | repair-lighting-4 | shop-furniture-9 | garden-tool-10 | design-food-6 | tree-apple-2 |
  cabinet-transport-6 + shop-storage-5 | shop-furniture-5 | cleaning-detergent-4 + sewing-curtains-8 |
  garden-tool-9 | shop-storage-5 | toilet-paper-5 | sewing-curtains-6 + shop-storage-6 | toilet-paper-5 |
  shop-storage-6

  garden-tool-6 + crane-plumbing-5 | shop-storage-4 | repair-tool-6 + pinata-candy-3 + tree-apple-3 |
  design-food-6 | cabinet-transport-8 | cleaning-detergent-5 |
  cleaning-detergent-5 + design-tool-10 + repair-tool-4 | tree-apple-2 + cabinet-transport-7 |
  tree-apple-2 | cleaning-detergent-4 + crane-plumbing-5 + cabinet-transport-5 | toilet-paper-6 |
  garden-tool-6 | shop-storage-6 | cleaning-tool-8 + plant-flower-2 | repair-lighting-7 + garden-tool-7
`);
