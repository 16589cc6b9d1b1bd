import { orders } from './orders';

export const EmberShopTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
      1        1     -    -      -     -      - cleaning-tool-5
      1        -     -    -      -     -      - plant-flower-3
      1        1     1    -      1     -      - design-food-4 + cabinet-transport-4
      1        -     -    -      -     -      - design-tool-6
      1        -     -    -      -     -      - cleaning-tool-4
      1        1     1    -      1     -      - sewing-curtains-4 + cleaning-detergent-4
      1        1     1    1      1     -      - tree-apple-3
      1        -     -    -      -     -      - shop-furniture-3
      1        1     1    1      1     1      1 garden-tool-6 + shop-storage-4
      1        -     -    -      -     -      - garden-statue-3
      1        1     2    2      1     2      1 cabinet-transport-5 + shop-furniture-5 + repair-tool-4
      2        3     4    4      2     2      2 crane-plumbing-6
      1        1     1    1      1     -      - repair-lighting-4
      1        1     1    -      1     -      - garden-tool-5
      1        1     1    1      1     -      - design-tool-7 + design-food-5
      1        1     1    -      1     -      - repair-tool-3
      1        1     1    1      1     -      1 toilet-paper-4
      1        1     1    1      1     -      1 crane-plumbing-4
      1        -     -    -      -     -      - sewing-curtains-3
      1        -     -    -      -     -      - design-food-3 + design-food-2 + design-tool-5
  repair-tool-5 | pinata-candy-5 + sewing-curtains-5 extra |
  design-food-4 + repair-tool-4 + pinata-candy-3 extra | repair-tool-4 | design-food-5 | sewing-curtains-4 |
  pinata-candy-5 + cabinet-transport-5 | sewing-curtains-4 | design-food-5 | pinata-candy-4 |
  cabinet-transport-7 | sewing-curtains-4 | repair-lighting-5 + repair-tool-6 | cabinet-transport-4 |
  repair-lighting-4 + design-food-4 + cabinet-transport-3 |
  repair-tool-5 | sewing-curtains-5 + pinata-candy-5 + repair-tool-4 | sewing-curtains-5 | pinata-candy-4 |
  repair-lighting-5 + repair-tool-6 | sewing-curtains-4 | pinata-candy-5 + repair-lighting-5 |
  repair-tool-6 | design-food-5 + sewing-curtains-4 | pinata-candy-4 | cabinet-transport-6 + design-food-5 |
  repair-lighting-4 | cabinet-transport-5 | cabinet-transport-4 | design-food-5 + repair-lighting-4 |
  repair-tool-6 | design-tool-7 + pinata-candy-5 | design-tool-7 | repair-tool-5 |
  design-tool-6 + pinata-candy-4 + sewing-curtains-3 | pinata-candy-4 | repair-tool-6 + sewing-curtains-5 |
  design-tool-5 | sewing-curtains-5 | pinata-candy-4 | repair-lighting-6 + repair-tool-6 |
  sewing-curtains-4 | cabinet-transport-5 | repair-lighting-4 | design-food-5

  repair-tool-6 | design-tool-6 + sewing-curtains-5 | pinata-candy-5 | repair-tool-4 | design-tool-5 |
  sewing-curtains-4 | repair-lighting-6 + repair-tool-6 | repair-tool-6 | sewing-curtains-5 |
  pinata-candy-4 | design-tool-6 + design-food-5 | repair-lighting-4 |
  pinata-candy-5 + cabinet-transport-4 | sewing-curtains-4 | repair-lighting-5

  repair-tool-6 | sewing-curtains-6 + cabinet-transport-5 | pinata-candy-5 | repair-tool-6 |
  sewing-curtains-4 + cabinet-transport-4 + pinata-candy-3 | repair-tool-4 |
  design-tool-6 + cabinet-transport-5 | pinata-candy-4 | design-food-5 + design-tool-4 | sewing-curtains-4 |
  pinata-candy-5 + cabinet-transport-5 | design-tool-4 | design-food-5 | design-tool-5 |
  sewing-curtains-4 + repair-tool-4 + design-food-3

  design-tool-5 | tree-apple-4 + garden-statue-5 | plant-flower-5 + garden-tool-4 | tree-apple-4 |
  design-tool-4 + plant-flower-4 + garden-tool-3 | tree-apple-4 | pinata-candy-5 + sewing-curtains-5 |
  cabinet-transport-5 | plant-flower-4 + pinata-candy-4 + garden-tool-3 | sewing-curtains-4 |
  cabinet-transport-6 + tree-apple-4 | pinata-candy-4 |
  sewing-curtains-4 + design-tool-4 + garden-statue-3 | design-food-4 | cabinet-transport-5

  pinata-candy-4 | tree-apple-4 + sewing-curtains-5 + design-tool-4 |
  pinata-candy-4 + tree-apple-4 + sewing-curtains-3 | tree-apple-4 | garden-statue-5 + garden-tool-5 |
  design-tool-4 | tree-apple-4 + pinata-candy-5 | sewing-curtains-4 | cabinet-transport-5 + garden-tool-4 |
  pinata-candy-4 | design-tool-7 | design-food-5 | sewing-curtains-5 + plant-flower-4 | garden-tool-5 |
  design-food-5

  tree-apple-4 | plant-flower-5 + design-tool-5 | sewing-curtains-5 | cabinet-transport-5 | tree-apple-4 |
  pinata-candy-4 | garden-tool-6 + sewing-curtains-5 | tree-apple-4 | pinata-candy-5 | garden-statue-4 |
  sewing-curtains-6 + cabinet-transport-6 | pinata-candy-4 | tree-apple-4 | cabinet-transport-5 |
  garden-statue-5

  garden-tool-5 | tree-apple-4 + toilet-paper-5 | tree-apple-4 | garden-tool-4 | cleaning-tool-5 |
  toilet-paper-4 | tree-apple-4 + garden-tool-5 + plant-flower-4 | toilet-paper-4 |
  tree-apple-4 + plant-flower-4 | cleaning-detergent-4 | cleaning-tool-6 + toilet-paper-5 | plant-flower-4 |
  cleaning-detergent-4 + cleaning-tool-4 + garden-statue-3 | design-food-4 | design-tool-5

  tree-apple-4 | toilet-paper-6 + cleaning-tool-5 | tree-apple-4 + toilet-paper-4 | tree-apple-4 |
  garden-tool-5 | plant-flower-4 | toilet-paper-6 + cleaning-tool-5 | garden-tool-5 | tree-apple-4 |
  plant-flower-4 | cleaning-tool-5 + garden-tool-5 + cleaning-detergent-4 | garden-statue-4 |
  plant-flower-5 + garden-tool-6 | garden-statue-4 | design-tool-5 + cleaning-detergent-4

  garden-tool-4 | tree-apple-4 + plant-flower-5 | tree-apple-4 + garden-tool-4 | garden-statue-4 |
  tree-apple-4 | cleaning-tool-4 | garden-tool-6 + garden-statue-5 | tree-apple-4 | design-food-5 |
  design-tool-5 | cleaning-tool-7 | toilet-paper-4 | cleaning-detergent-5 + design-tool-4 | toilet-paper-4 |
  toilet-paper-5

  shop-furniture-5 | tree-apple-4 + toilet-paper-5 | tree-apple-4 + shop-furniture-4 | tree-apple-4 |
  toilet-paper-5 | garden-tool-4 | crane-plumbing-5 + tree-apple-4 + shop-furniture-4 | toilet-paper-4 |
  cleaning-tool-5 | crane-plumbing-4 | cleaning-detergent-5 + cleaning-tool-5 + toilet-paper-4 |
  garden-tool-4 | shop-storage-5 + shop-furniture-5 | crane-plumbing-4 | cleaning-tool-5 + plant-flower-4
`);
