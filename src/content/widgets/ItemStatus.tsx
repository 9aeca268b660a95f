/*
 * Turns a status into a short coloured text: in progress, or completed with a check mark before
 * it.
 */
import { View } from 'react-native';

import { MIREL_ITEM_STATUS, type MirelItemStatus } from '@/constants/names';
import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface ItemStatusProps {
  status?: { type: MirelItemStatus };
  /**
   * Matters only for a completed item, where it picks between the texts for watched and read.
   */
  isVideo?: boolean;
}

/** How far the customer is; nothing before they have begun. */
export function ItemStatus({ status, isVideo = false }: ItemStatusProps) {
  const { colors } = useTheme();
  const texts = useTranslations().content_status;
  if (status?.type === MIREL_ITEM_STATUS.IN_PROGRESS)
    return (
      <ZUITextView variant="Caption1-Reg" color="G04">
        {texts.in_progress}
      </ZUITextView>
    );
  // A missing status ends here too, since undefined differs from COMPLETED. What passes this line
  // is completed for certain, so the rest needs no further check.
  if (status?.type !== MIREL_ITEM_STATUS.COMPLETED) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
      <CheckFilled width={12} color={colors.GR02} />
      <ZUITextView variant="Caption1-Reg" color="GR02">
        {isVideo ? texts.watched : texts.read}
      </ZUITextView>
    </View>
  );
}
