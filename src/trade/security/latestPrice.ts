interface PriceTime {
  timestampInMillis?: number;
  timestamp?: number | string;
}

const timeOf = ({ timestampInMillis, timestamp }: PriceTime) =>
  timestampInMillis ?? Number(timestamp ?? 0);

/** The newest of a security's known prices; of two as old as each other the live one. */
export const getLatestPrice = <
  Details extends PriceTime,
  Live extends PriceTime,
  Tick extends PriceTime,
>(
  details: Details | undefined,
  live: Live | undefined,
  lastTick: Tick | undefined,
) =>
  [live, details, lastTick]
    .filter((price) => price !== undefined)
    .reduce<Details | Live | Tick | undefined>(
      (latest, price) => (latest && timeOf(latest) >= timeOf(price) ? latest : price),
      undefined,
    );
