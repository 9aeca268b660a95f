import { Information } from '@/forms-charts/icons/Information';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';

/** The small mark after a label that can be explained. The caller makes it pressable. */
export function ToolTipIcon({ tintColor = 'B07' }: { tintColor?: string }) {
  return <ZUIIcon source={Information} size={14} color={tintColor} />;
}
