import { RadioRow } from '@/ui/controls/RadioRow';
import { useTheme } from '@/ui/theme/useTheme';

interface OptionCardProps {
  title: string;
  caption?: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One way to pay, from edge to edge of its sheet. */
export function OptionCard(props: OptionCardProps) {
  const { spacing } = useTheme();
  return <RadioRow {...props} style={{ paddingHorizontal: spacing.s6, borderRadius: 0 }} />;
}
