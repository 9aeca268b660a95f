import { useStatusTitle } from '@/home/portfolios/useStatusTitle';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

interface StatusBadgeProps {
  status: string;
  background: ColorName;
  color: ColorName;
}

export function StatusBadge({ status, background, color }: StatusBadgeProps) {
  const { colors } = useTheme();
  return (
    <ZelBadge
      text={useStatusTitle(status)}
      textProps={{ color }}
      style={{ alignSelf: 'center', backgroundColor: colors[background] }}
    />
  );
}
