/**
 * For a radio group whose choice does no more than change a value: in a browser the arrow keys then choose at
 * once. In all others they lead from one to the next, and Space chooses.
 */
export const arrowsChoose = { dataSet: { arrowsChoose: '' } };
