import { useState } from 'react';

/** Makes a style hook whose styles are built again only when one of its inputs changes. */
export const createUseStyles = <Inputs extends object, Styles>(
  factory: (inputs: Inputs) => Styles,
) =>
  function useStyles(inputs: Inputs): Styles {
    const [last, setLast] = useState(() => ({ inputs, styles: factory(inputs) }));
    const before = Object.values(last.inputs);
    const now = Object.values(inputs);
    if (
      now.length === before.length &&
      now.every((value, index) => Object.is(value, before[index]))
    )
      return last.styles;
    const styles = factory(inputs);
    setLast({ inputs, styles });
    return styles;
  };
