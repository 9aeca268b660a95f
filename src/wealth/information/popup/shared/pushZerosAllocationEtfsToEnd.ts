/** An allocation that was typed is a text. */
interface Allocated {
  allocation?: number | string;
}

const isZero = ({ allocation }: Allocated) => Number(allocation) === 0;

/** Both groups keep their order. */
export const pushZerosAllocationEtfsToEnd = <Etf extends Allocated>(etfs: readonly Etf[]) => [
  ...etfs.filter((etf) => !isZero(etf)),
  ...etfs.filter(isZero),
];
