/*
 * Stacks a card for each contract in a box, passing the same title props to them all.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

import { type Contract, ContractCard, type ContractCardProps } from './ContractCard';

interface ContractListProps extends Pick<ContractCardProps, 'titleProps'> {
  /**
   * `viewKey` is the React key, so it must be unique within the list. An empty list still draws
   * the box.
   */
  contracts: readonly Contract[];
  style?: StyleProp<ViewStyle>;
}

/** Document cards in a bordered box. */
export function ContractList({ contracts, titleProps, style }: ContractListProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, style]}>
      {contracts.map((contract) => (
        <ContractCard key={contract.viewKey} {...contract} titleProps={titleProps} />
      ))}
    </View>
  );
}

/**
 * The theme's card style comes first, so the gap and paddings given here win over its own.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  box: {
    ...card,
    gap: spacing.s2,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
  },
}));
