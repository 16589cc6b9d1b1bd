import { orders } from './orders';

export const WilliamCafeTasksConfig = orders(`
  plant-flower-4 | tree-apple-4 | tree-apple-4 | design-tool-4 | plant-flower-5 + garden-tool-5 extra |
  tree-apple-4 | plant-flower-5 | garden-statue-4 | sewing-curtains-4 | pinata-candy-5 | sewing-curtains-4 |
  tree-apple-4 | plant-flower-5 + cabinet-transport-4 | pinata-candy-4 | design-tool-4 | tree-apple-4 |
  plant-flower-4 + sewing-curtains-4 + tree-apple-3 | plant-flower-4 | plant-flower-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | pinata-candy-4 | tree-apple-4 | plant-flower-4 |
  pinata-candy-4 | sewing-curtains-4 + repair-tool-4 + tree-apple-3 | garden-tool-4 | repair-lighting-4 |
  design-tool-5 + repair-tool-4 | design-food-4 | garden-statue-4 | plant-flower-4 |
  tree-apple-4 + garden-tool-4 | tree-apple-4 | plant-flower-4 | repair-tool-6 + plant-flower-5 extra |
  repair-lighting-4 | tree-apple-4 + sewing-curtains-4 | pinata-candy-4 | pinata-candy-4 |
  plant-flower-5 + sewing-curtains-4 | cabinet-transport-4 | garden-tool-4 |
  repair-tool-5 + repair-lighting-4 | tree-apple-4 | sewing-curtains-4 | plant-flower-4 |
  tree-apple-4 + pinata-candy-4 + sewing-curtains-3 | plant-flower-4 | tree-apple-4 |
  repair-tool-6 + repair-lighting-5 extra | pinata-candy-4 |
  sewing-curtains-4 + cabinet-transport-4 + plant-flower-3 | tree-apple-4 | pinata-candy-4 |
  repair-tool-5 + cabinet-transport-4 | sewing-curtains-4 | plant-flower-4 | tree-apple-4 + design-tool-4 |
  repair-lighting-4 | design-food-4 | plant-flower-4 | tree-apple-4 + design-tool-4 | plant-flower-4 |
  tree-apple-4 | sewing-curtains-6 + pinata-candy-5 extra | cabinet-transport-5 | plant-flower-5 |
  tree-apple-4 | repair-tool-4 | pinata-candy-5 | cabinet-transport-4 | sewing-curtains-4 |
  plant-flower-5 + tree-apple-4 | pinata-candy-4 | cabinet-transport-4 | plant-flower-4 | toilet-paper-5 |
  sewing-curtains-4 | tree-apple-4 | plant-flower-5 + toilet-paper-5 + pinata-candy-4 extra |
  sewing-curtains-4 | tree-apple-4 + plant-flower-4 | toilet-paper-4 | cabinet-transport-4 |
  cleaning-tool-5 | tree-apple-4 | pinata-candy-4 | plant-flower-4 + toilet-paper-4 + design-tool-3 |
  tree-apple-4 | cabinet-transport-4 | toilet-paper-4 | plant-flower-5 | tree-apple-4 | plant-flower-4 |
  tree-apple-4 + toilet-paper-5 | sewing-curtains-4 |
  pinata-candy-4 + plant-flower-4 + cabinet-transport-3 | tree-apple-4 | sewing-curtains-4 |
  pinata-candy-4 + toilet-paper-4 + cabinet-transport-3 | tree-apple-4 | sewing-curtains-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | cleaning-tool-4 | toilet-paper-4
`);
