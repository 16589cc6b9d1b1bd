import { orders } from './orders';

export const FarmCompetitionTasksConfig = orders(`
   level          level       level level
  others pumpkins fruit dice sweets cards winter order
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
  shop-storage-5 | crane-plumbing-4 + repair-tool-5 + design-food-3 extra | plant-flower-4 extra |
  garden-statue-4 | crane-plumbing-6 + shop-storage-5 extra | design-food-5 extra |
  plant-flower-5 + tree-apple-4 | crane-plumbing-4 extra | tree-apple-4 extra |
  repair-tool-5 + plant-flower-4 | design-food-4 extra | garden-statue-4 extra | tree-apple-4 |
  crane-plumbing-4 extra | plant-flower-4 extra | crane-plumbing-4 | tree-apple-4 + plant-flower-4 |
  crane-plumbing-4 | design-food-4 | tree-apple-4 + repair-lighting-5 | repair-tool-5 |
  crane-plumbing-5 + plant-flower-4 | tree-apple-4 | repair-tool-4 | shop-storage-5 | crane-plumbing-4 |
  garden-statue-4 | design-food-5 | repair-tool-4 | repair-lighting-4 | cabinet-transport-5 |
  pinata-candy-5 + design-tool-5 extra | repair-tool-5 | garden-tool-4 | tree-apple-4 | pinata-candy-4 |
  cabinet-transport-5 + design-tool-4 | garden-tool-4 | sewing-curtains-4 | pinata-candy-5 | repair-tool-4 |
  tree-apple-4 | design-food-5 | design-tool-6 extra | sewing-curtains-4 | cabinet-transport-5 |
  pinata-candy-5 + sewing-curtains-4 | design-tool-4 | repair-tool-4 |
  cabinet-transport-6 + pinata-candy-5 extra | sewing-curtains-4 | design-tool-5 | garden-tool-4 |
  plant-flower-4 | garden-statue-5 | garden-tool-5 | plant-flower-4 | tree-apple-4 + garden-tool-5 |
  tree-apple-4 | repair-tool-4 | tree-apple-4 | sewing-curtains-5 | pinata-candy-4 | plant-flower-4 |
  repair-lighting-6 + repair-tool-6 extra | repair-tool-5 | pinata-candy-5 + sewing-curtains-4 |
  repair-tool-5 | garden-tool-4 | cabinet-transport-5 | tree-apple-4 | plant-flower-4 |
  garden-statue-5 + garden-tool-5 extra | garden-tool-5 | tree-apple-4 | toilet-paper-4 |
  tree-apple-4 + plant-flower-4 | cleaning-tool-4 | garden-tool-4 |
  toilet-paper-5 + tree-apple-4 + plant-flower-4 extra | cleaning-tool-4 | design-tool-5 + toilet-paper-4 |
  design-food-4 | sewing-curtains-4 | pinata-candy-5 | sewing-curtains-4 | cabinet-transport-4 |
  garden-tool-4 + design-tool-4 + pinata-candy-3 | sewing-curtains-4 | design-food-4 | design-tool-4 |
  sewing-curtains-5 + cabinet-transport-5 extra | pinata-candy-4 | toilet-paper-4 |
  design-tool-5 + sewing-curtains-5 + pinata-candy-4 extra | cabinet-transport-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 | cleaning-tool-5 |
  garden-statue-5 + garden-tool-5 extra | plant-flower-4 | toilet-paper-4 | cleaning-detergent-5 |
  cleaning-tool-6 extra | garden-tool-5 | toilet-paper-4 | cleaning-tool-5 + plant-flower-4 | tree-apple-4 |
  tree-apple-4 | toilet-paper-6 + cleaning-tool-5 extra | pinata-candy-4 | garden-tool-5 | tree-apple-4 |
  toilet-paper-4 | plant-flower-5 + garden-statue-4 | garden-tool-4 | design-food-4 |
  design-tool-4 + toilet-paper-4 + plant-flower-3 | garden-statue-4 | garden-tool-5 | toilet-paper-4 |
  design-tool-5 | garden-tool-4 | plant-flower-4 | tree-apple-4 + toilet-paper-5 | tree-apple-4 |
  garden-tool-4 + cleaning-detergent-4 + cleaning-tool-3 | toilet-paper-4 | tree-apple-4 |
  pinata-candy-5 + sewing-curtains-4 | cabinet-transport-5 | cleaning-tool-4 |
  sewing-curtains-4 + pinata-candy-4 + toilet-paper-3 | cabinet-transport-4 | design-food-4
`);
