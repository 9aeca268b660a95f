/** Phones tell a row's place by themselves. */
export const ListCell = undefined;
export const renderAroundRows = undefined;
export const renderAroundSections = undefined;
