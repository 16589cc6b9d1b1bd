import { orders } from './orders';

export const AmusementParkTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      2        2     3    3      1     2      2      1 toilet-paper-4 + sewing-curtains-5 + cleaning-tool-7
      1        1     1    1      1     -      -      - cleaning-detergent-5
      1        -     -    -      -     -      -      - design-tool-6
      1        1     2    2      1     2      2      1 sewing-curtains-4 + shop-furniture-5 + shop-storage-5
      1        1     2    1      1     -      -      1 cabinet-transport-6
      2        2     4    4      2     2      2      2 repair-tool-7 + cleaning-tool-3 + repair-lighting-4
      1        1     -    -      -     -      -      - design-tool-7
      1        1     1    1      1     -      1      1 garden-tool-5 + garden-statue-5
      1        -     -    -      -     -      -      - design-tool-5
      5       15     6    8      5     5      5     15 crane-plumbing-9 + garden-tool-11 + shop-furniture-10 extra
      1        1     1    1      1     -      -      - shop-storage-4
      1        1     1    1      1     -      -      - tree-apple-3
      1        1     1    1      1     -      -      - repair-tool-5
      2        2     3    3      2     2      3      2 crane-plumbing-5 + cleaning-detergent-5 + cleaning-tool-4
      1        1     1    -      1     -      -      - shop-furniture-4
      1        1     1    1      1     -      -      - garden-tool-6

  crane-plumbing-6 + sewing-curtains-7 | pinata-candy-4 | garden-tool-6 | shop-storage-7 |
  cleaning-tool-9 + garden-tool-9 | plant-flower-5 | shop-storage-7 | repair-lighting-8 |
  plant-flower-5 + shop-furniture-4 + toilet-paper-4 | plant-flower-4 | cabinet-transport-7 |
  shop-furniture-8 | garden-tool-6 | cleaning-tool-7 | shop-storage-5

  crane-plumbing-5 | garden-tool-8 | shop-storage-5 | crane-plumbing-2 + repair-tool-8 | shop-storage-6 |
  sewing-curtains-6 | design-food-6 | crane-plumbing-4 | shop-storage-7 | shop-furniture-7 |
  repair-lighting-8 | crane-plumbing-4 + design-tool-8 | repair-lighting-6 + sewing-curtains-8 |
  cleaning-tool-8 + sewing-curtains-6 | cabinet-transport-7

  shop-storage-6 | sewing-curtains-5 + repair-lighting-5 | tree-apple-2 | tree-apple-2 |
  pinata-candy-4 + cleaning-detergent-5 + repair-lighting-5 | plant-flower-4 | repair-lighting-6 |
  toilet-paper-6 | garden-tool-5 + tree-apple-4 | design-tool-9 + repair-tool-7 | shop-furniture-8 |
  sewing-curtains-6 | cabinet-transport-8 | cleaning-detergent-5 + plant-flower-5 + design-tool-9 |
  repair-tool-5

  repair-tool-6 | shop-furniture-7 | plant-flower-4 | repair-tool-5 + repair-lighting-5 |
  cabinet-transport-4 + shop-storage-6 | cabinet-transport-8 | design-tool-10 | repair-lighting-8 |
  cleaning-tool-7 + garden-tool-7 + crane-plumbing-5 | toilet-paper-3 |
  cabinet-transport-5 + repair-lighting-6 | repair-tool-7 | repair-tool-9 | sewing-curtains-8 |
  garden-statue-7

  shop-furniture-6 + design-tool-9 | tree-apple-4 + crane-plumbing-4 | cabinet-transport-7 |
  tree-apple-5 + toilet-paper-6 | toilet-paper-3 | toilet-paper-7 | repair-tool-7 | repair-lighting-8 |
  garden-statue-7 | repair-tool-9 | toilet-paper-7 | garden-tool-9 + plant-flower-4 |
  sewing-curtains-7 + repair-tool-6 | design-tool-7 + toilet-paper-6 |
  design-tool-10 + plant-flower-3 + cleaning-tool-5

  design-tool-10 + cleaning-tool-7 | sewing-curtains-8 | sewing-curtains-6 + repair-lighting-5 |
  garden-tool-9 | cabinet-transport-8 | garden-tool-10 | tree-apple-3 |
  garden-statue-6 + plant-flower-3 + garden-tool-7 | design-food-5 + plant-flower-4 |
  design-tool-10 + repair-tool-6 | repair-tool-4 + shop-furniture-6 + pinata-candy-5 | repair-tool-7 |
  tree-apple-5 | crane-plumbing-2 + plant-flower-2 | cabinet-transport-7

  cleaning-tool-9 + tree-apple-3 | toilet-paper-4 | shop-furniture-8 | garden-tool-7 |
  garden-tool-9 + cabinet-transport-4 | plant-flower-2 + repair-lighting-3 | cleaning-tool-7 |
  pinata-candy-3 + garden-statue-7 | cleaning-detergent-4 + shop-furniture-8 | garden-statue-5 |
  garden-tool-8 + design-tool-10 + repair-tool-7 | sewing-curtains-7 | repair-lighting-7 |
  repair-lighting-7 | cabinet-transport-9

  garden-statue-7 | shop-storage-5 | plant-flower-3 + shop-storage-5 + cabinet-transport-4 |
  cleaning-tool-6 | shop-storage-6 + repair-lighting-5 | garden-tool-9 |
  repair-tool-5 + shop-storage-5 + crane-plumbing-5 | crane-plumbing-6 + repair-lighting-3 |
  repair-tool-5 + design-tool-10 | cleaning-tool-7 | crane-plumbing-3 | crane-plumbing-4 |
  sewing-curtains-7 | repair-lighting-4 | plant-flower-3

  garden-tool-8 | cabinet-transport-6 | cleaning-tool-7 | toilet-paper-4 | cleaning-tool-10 |
  cabinet-transport-6 | toilet-paper-6 | repair-lighting-6 | crane-plumbing-5 | crane-plumbing-4 |
  cabinet-transport-6 | shop-furniture-5 | toilet-paper-3 | tree-apple-4 | pinata-candy-5

  sewing-curtains-8 | design-tool-10 + shop-furniture-7 | repair-lighting-7 |
  cabinet-transport-6 + shop-furniture-4 | repair-lighting-6 | sewing-curtains-6 | design-food-6 |
  garden-tool-8 + shop-furniture-4 + garden-statue-7 | pinata-candy-5 + repair-lighting-6 |
  garden-tool-6 | shop-furniture-5 | shop-storage-5 | design-tool-9 | repair-tool-8 | toilet-paper-7

  design-tool-8 + tree-apple-3 | design-tool-7 + repair-lighting-7 | repair-lighting-7 |
  toilet-paper-2 + cleaning-tool-5 | garden-tool-7 | toilet-paper-5 + repair-lighting-6 + design-tool-6 |
  crane-plumbing-6 | garden-statue-6 | design-food-6 |
  design-food-6 + cleaning-tool-8 + cabinet-transport-6 | plant-flower-5 + repair-tool-4 |
  repair-tool-7 + design-tool-7 | pinata-candy-4 | shop-storage-7 | tree-apple-3

  repair-tool-6 | cleaning-detergent-5 | repair-lighting-4 | shop-storage-6 | pinata-candy-4 |
  repair-lighting-6 | repair-tool-9 | cabinet-transport-7 + toilet-paper-5 | cleaning-tool-10 |
  crane-plumbing-5 | crane-plumbing-3 | sewing-curtains-8 | repair-tool-5 + shop-storage-6 |
  shop-storage-3 + repair-lighting-4 + garden-statue-7 | design-tool-8 + sewing-curtains-7

  repair-tool-7 | garden-tool-9 | sewing-curtains-8 | repair-lighting-5 | tree-apple-2 |
  tree-apple-2 + design-food-5 | cleaning-tool-8 | cleaning-tool-8 + garden-tool-8 + shop-storage-3 |
  repair-tool-5 | design-tool-9 | shop-storage-6 | cabinet-transport-6 |
  plant-flower-5 + cleaning-detergent-5 | cleaning-tool-6 | shop-furniture-5
`);
