import { orders } from './orders';

export const SurferTerraceTasksConfig = orders(`
  garden-tool-5 | design-tool-5 + garden-tool-3 + plant-flower-3 | tree-apple-4 | design-tool-4 |
  repair-tool-5 + repair-lighting-5 extra | repair-tool-5 | tree-apple-4 + garden-tool-4 | plant-flower-4 |
  design-tool-4 | pinata-candy-5 | sewing-curtains-4 | cabinet-transport-4 | tree-apple-4 | repair-tool-4 |
  pinata-candy-4 | tree-apple-4 | cabinet-transport-5 | sewing-curtains-4 | garden-tool-4 |
  tree-apple-4 + repair-tool-5 | design-tool-4 | sewing-curtains-5 | pinata-candy-4 | cabinet-transport-4 |
  tree-apple-4 | design-food-4 | design-tool-4 | pinata-candy-4 + sewing-curtains-4 | garden-tool-4 |
  cabinet-transport-4 | sewing-curtains-4 | design-tool-4 + tree-apple-3 + pinata-candy-3 |
  cabinet-transport-4 | repair-lighting-4 | repair-tool-6 + sewing-curtains-4 extra | pinata-candy-4 |
  cabinet-transport-4 + repair-lighting-4 | repair-tool-4 | sewing-curtains-4 | garden-tool-5 |
  plant-flower-4 | pinata-candy-4 | garden-statue-4 + design-tool-4 | plant-flower-4 | garden-tool-4 |
  sewing-curtains-4 | pinata-candy-5 | cabinet-transport-5 | sewing-curtains-4 |
  design-tool-6 + design-food-4 extra | pinata-candy-4 | cabinet-transport-5 | sewing-curtains-4 |
  plant-flower-4 | tree-apple-4 + garden-tool-4 | plant-flower-4 | garden-statue-4 |
  tree-apple-4 + design-food-4 | garden-tool-4 | design-tool-4 | tree-apple-4 |
  sewing-curtains-4 + plant-flower-4 | pinata-candy-4 | garden-tool-4 |
  cabinet-transport-6 + sewing-curtains-4 extra | pinata-candy-4 | plant-flower-5 | garden-tool-5 |
  tree-apple-4 | garden-statue-5 | sewing-curtains-4 | pinata-candy-4 | garden-tool-5 + tree-apple-4 |
  garden-statue-4 | repair-lighting-4 | garden-tool-5 | toilet-paper-4 + tree-apple-4 | plant-flower-4 |
  sewing-curtains-4 | toilet-paper-5 + pinata-candy-5 extra | sewing-curtains-4 |
  cabinet-transport-4 + cleaning-tool-4 | toilet-paper-4 | garden-tool-4 |
  sewing-curtains-4 + pinata-candy-3 + tree-apple-3 | cabinet-transport-4 | plant-flower-4 | garden-tool-5 |
  garden-statue-4 | tree-apple-4 | tree-apple-4 | toilet-paper-4 + garden-tool-3 + sewing-curtains-3 |
  plant-flower-4 | tree-apple-4 | pinata-candy-5 + cabinet-transport-4 | sewing-curtains-4 |
  garden-tool-4 + plant-flower-3 + pinata-candy-3 | toilet-paper-4 | sewing-curtains-4 |
  cabinet-transport-5 | garden-statue-4 | garden-tool-4 | cleaning-tool-4 + pinata-candy-4 |
  sewing-curtains-4 | design-food-4
`);
