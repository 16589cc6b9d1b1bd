import { orders } from './orders';

export const OfficeStudioTasksConfig = orders(`
  garden-tool-2 | design-tool-6 | design-food-3 | design-tool-4 | design-tool-6 | design-food-5 |
  design-food-2 | garden-statue-4 | garden-tool-3 + design-food-3 | design-tool-4 + garden-tool-2 |
  design-tool-6 + garden-tool-4 | design-tool-7 | garden-tool-5 | design-food-5 | design-tool-6

  design-tool-4 | design-tool-6 | design-food-3 | design-tool-7 | garden-tool-5 | design-tool-7 |
  garden-tool-5 | garden-statue-3 | design-tool-6 + design-food-4 | garden-tool-3 | garden-statue-2 |
  garden-statue-3 | design-food-5 | garden-statue-2 | garden-tool-3

  design-tool-6 | design-food-3 + garden-tool-2 | garden-statue-4 | garden-statue-2 | garden-statue-3 |
  design-tool-7 | garden-statue-3 | design-tool-4 | design-food-4 |
  design-tool-4 + garden-tool-3 + design-food-4 | garden-statue-4 | design-food-4 + garden-statue-2 |
  design-tool-4 | garden-tool-2 | garden-tool-4

  garden-statue-3 | design-tool-4 | garden-tool-4 | design-tool-6 + garden-tool-4 |
  design-tool-5 + garden-tool-3 + garden-statue-2 | garden-statue-2 + design-food-3 |
  design-tool-4 + garden-statue-3 | design-food-3 + design-tool-5 + garden-tool-2 | design-tool-7 |
  design-tool-7 | garden-statue-4 | design-food-4 | design-food-2 | garden-statue-4 |
  design-food-4 + design-tool-5
`);
