import { View } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

import type { DrawnWidgetProps } from './widget.types';

/** Its items one below the other. */
export function CardWidget({ data, Item }: DrawnWidgetProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {data.content?.map((item, index) => (
        <Item key={index} data={item} />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    backgroundColor: colors.G01,
  },
}));
