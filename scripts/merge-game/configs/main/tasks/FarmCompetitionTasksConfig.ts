import { orders } from './orders';

export const FarmCompetitionTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
      1        1     1    1      1     -      1 repair-lighting-5
      1        1     2    1      1     1      1 design-tool-4 + design-tool-9
      2        2     3    3      2     2      2 tree-apple-5
      2        2     4    4      2     3      2 plant-flower-5 + crane-plumbing-4 + cabinet-transport-4
      2        2     3    3      1     2      1 garden-tool-7 + tree-apple-4
      1        1     1    1      1     -      - cleaning-detergent-5
      1        1     1    -      1     -      - repair-tool-4
      1        1     1    1      1     -      1 garden-statue-5
      1        1     2    2      1     2      1 shop-furniture-7 + cleaning-tool-5
      1        1     1    1      1     -      - garden-tool-6 + garden-tool-4
      1        1     -    -      -     -      - design-tool-6 + cleaning-tool-4
      1        -     -    -      -     -      - design-tool-5
      1        -     -    -      -     -      - sewing-curtains-4
      2        2     4    4      2     2      2 shop-furniture-6 + crane-plumbing-5
      1        1     1    1      1     -      - sewing-curtains-6
      1        1     1    1      1     -      - design-food-6
  shop-storage-5 | plant-flower-5 + crane-plumbing-5 extra | tree-apple-4 extra | design-food-5 |
  plant-flower-4 + crane-plumbing-4 + garden-statue-3 extra | design-food-4 extra |
  tree-apple-4 + crane-plumbing-5 | plant-flower-4 extra | design-food-5 | tree-apple-4 |
  garden-statue-6 + plant-flower-5 | shop-storage-4 | tree-apple-4 + crane-plumbing-4 | garden-statue-4 |
  shop-storage-5 |
  tree-apple-4 | plant-flower-5 + crane-plumbing-5 | tree-apple-4 + garden-statue-4 + plant-flower-3 |
  crane-plumbing-4 | tree-apple-4 + plant-flower-4 | tree-apple-4 | garden-statue-6 + plant-flower-5 |
  crane-plumbing-4 | design-food-5 + shop-storage-4 | garden-statue-4 | crane-plumbing-6 + design-food-5 |
  shop-storage-4 | garden-statue-5 | design-food-4 | shop-storage-5 |
  repair-tool-5 | pinata-candy-5 | design-tool-7 | cabinet-transport-5 | repair-tool-5 | pinata-candy-4 |
  design-tool-5 + cabinet-transport-5 + sewing-curtains-4 | pinata-candy-4 | design-tool-5 |
  cabinet-transport-4 | repair-tool-6 + sewing-curtains-5 | repair-lighting-4 | pinata-candy-5 |
  design-food-4 | design-tool-5 + repair-lighting-4 |
  garden-tool-7 | garden-tool-7 | garden-tool-7 + tree-apple-4 + plant-flower-3 | garden-tool-7 |
  plant-flower-5 | tree-apple-4 | plant-flower-5 + design-tool-5 | tree-apple-4 |
  design-food-5 + design-tool-5 | plant-flower-4 | tree-apple-4 + sewing-curtains-5 | cabinet-transport-5 |
  pinata-candy-5 + design-tool-4 | sewing-curtains-4 | cabinet-transport-5 |
  garden-tool-5 | tree-apple-4 + plant-flower-5 | tree-apple-4 + garden-tool-5 | tree-apple-4 |
  design-tool-5 | pinata-candy-4 | cabinet-transport-7 | sewing-curtains-4 |
  pinata-candy-5 + garden-tool-4 | tree-apple-4 | sewing-curtains-6 + pinata-candy-5 | plant-flower-4 |
  cabinet-transport-4 + sewing-curtains-4 + pinata-candy-3 | design-food-4 |
  design-tool-4 + cabinet-transport-4 + sewing-curtains-3

  pinata-candy-4 | sewing-curtains-6 + cabinet-transport-5 | pinata-candy-5 | repair-tool-4 |
  sewing-curtains-5 | pinata-candy-4 | repair-lighting-6 + repair-tool-6 | repair-tool-6 |
  pinata-candy-4 + design-tool-4 + repair-tool-3 | cabinet-transport-4 |
  repair-lighting-6 + sewing-curtains-5 | cabinet-transport-5 |
  design-tool-4 + repair-lighting-4 + sewing-curtains-3 | design-food-4 |
  design-tool-5 + cabinet-transport-4

  repair-tool-7 | pinata-candy-5 | repair-tool-6 | repair-tool-5 |
  pinata-candy-4 + sewing-curtains-4 + cabinet-transport-3 | sewing-curtains-4 |
  pinata-candy-5 + repair-lighting-5 | repair-tool-6 | cabinet-transport-5 | sewing-curtains-4 |
  design-food-6 + design-tool-6 | design-tool-5 | cabinet-transport-5 | design-tool-5 |
  design-food-5 + design-tool-6

  tree-apple-4 | pinata-candy-5 | design-tool-5 | tree-apple-4 |
  tree-apple-4 + sewing-curtains-4 + garden-tool-3 | pinata-candy-4 | tree-apple-4 + sewing-curtains-5 |
  cabinet-transport-4 | pinata-candy-5 | design-tool-4 | garden-tool-6 + plant-flower-5 |
  cabinet-transport-4 | sewing-curtains-5 + cabinet-transport-5 | pinata-candy-4 |
  garden-statue-4 + plant-flower-4 + garden-tool-3

  garden-tool-4 | tree-apple-4 + plant-flower-5 | sewing-curtains-5 | pinata-candy-4 |
  tree-apple-4 + garden-tool-4 | cabinet-transport-4 | tree-apple-4 + garden-statue-5 | garden-tool-5 |
  plant-flower-4 + garden-tool-5 + tree-apple-3 | plant-flower-4 | design-food-6 + design-tool-6 |
  design-tool-5 | design-tool-5 + garden-statue-4 + pinata-candy-3 | cabinet-transport-4 |
  sewing-curtains-5 + cabinet-transport-5

  garden-tool-5 | tree-apple-4 | pinata-candy-5 | plant-flower-4 | tree-apple-4 + design-tool-4 |
  sewing-curtains-4 | tree-apple-4 + cabinet-transport-5 | garden-tool-4 |
  pinata-candy-5 + sewing-curtains-4 | cabinet-transport-4 |
  tree-apple-4 + pinata-candy-5 + sewing-curtains-4 | cabinet-transport-4 | design-tool-5 + plant-flower-4 |
  garden-tool-6 | garden-statue-5

  cleaning-tool-5 | toilet-paper-6 + tree-apple-4 | garden-tool-5 | cleaning-tool-4 | toilet-paper-5 |
  tree-apple-4 | plant-flower-5 + cleaning-tool-5 | toilet-paper-4 | tree-apple-4 | garden-tool-4 |
  design-tool-6 + design-food-5 | tree-apple-4 | toilet-paper-4 + garden-tool-4 + plant-flower-3 |
  garden-statue-4 | design-food-5 + design-tool-5

  tree-apple-4 | tree-apple-4 + garden-tool-5 + design-tool-4 | tree-apple-4 | toilet-paper-4 |
  cleaning-tool-5 | design-tool-4 | tree-apple-4 + toilet-paper-5 + cleaning-detergent-4 | cleaning-tool-4 |
  plant-flower-5 + garden-tool-5 | garden-statue-4 | design-tool-5 + plant-flower-5 + garden-tool-6 |
  garden-statue-4 | garden-tool-5 + plant-flower-4 + toilet-paper-3 | design-food-4 |
  garden-statue-5 + cleaning-tool-4

  garden-tool-5 | tree-apple-4 + design-food-5 | design-tool-6 | garden-tool-5 | tree-apple-4 |
  tree-apple-4 | design-tool-7 | design-food-4 | garden-tool-5 | tree-apple-4 |
  design-tool-6 + design-food-5 | plant-flower-4 | garden-tool-5 + plant-flower-4 + garden-statue-3 |
  cleaning-detergent-4 | toilet-paper-5 + cleaning-tool-4

  shop-furniture-7 | shop-furniture-6 + crane-plumbing-5 + tree-apple-4 |
  shop-furniture-5 + plant-flower-4 | crane-plumbing-4 | tree-apple-4 + shop-furniture-5 | cleaning-tool-4 |
  tree-apple-4 + garden-tool-5 | crane-plumbing-4 | garden-statue-5 + garden-tool-5 | tree-apple-4 |
  cleaning-tool-7 | toilet-paper-4 | garden-tool-5 | cleaning-detergent-4 | toilet-paper-5 + plant-flower-4
`);
