// What loads together when the first of a portfolio's own screens opens.
export {};
