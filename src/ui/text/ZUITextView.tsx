import { Text } from 'react-native';

import { type KitTextProps, useTextProps } from './useTextProps';

/** Text of the first generation of components. */
export function ZUITextView(props: KitTextProps) {
  return <Text {...useTextProps(props, { variant: 'Body2-Reg', color: 'B01' })} />;
}
