/** Under the line of the plainer graphs. */
export const FAINT_GRADIENT = ['#2F51C90D', '#2F51C900'];
