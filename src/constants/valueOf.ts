/** The values of a constant table, as a type. */
export type ValueOf<Table> = Table[keyof Table];
