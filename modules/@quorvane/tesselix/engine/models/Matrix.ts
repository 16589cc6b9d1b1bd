/** A table read as `matrix[row][col]`. */
export type Matrix<Slot> = Slot[][];
