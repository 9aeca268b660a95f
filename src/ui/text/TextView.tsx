import { Text } from 'react-native';

import { type KitTextProps, useTextProps } from './useTextProps';

/** Text of the second generation of components. */
export function TextView(props: KitTextProps) {
  return (
    <Text {...useTextProps(props, { variant: 'Body-Regular-Md', color: 'materialOnSurface' })} />
  );
}
