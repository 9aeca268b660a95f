/*
 * Draws the bottom sheet that explains one reward: its status as the title, its description, and
 * the expiry date if it has one. The status arrives already in words, because
 * ReferralHistoryContainerV2 replaces the code before it calls infoModal.
 */
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { getUtcDate } from '@/localisation/dates';
import { Interpolate, interpolateOrPlain } from '@/localisation/interpolate';
import { ActBottomSheet } from '@/ui/modals/ActBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';

import type { ExplainedRow } from './ReferralHistoryContainerV2';

interface HistoryInfoModalProps {
  /**
   * Undefined until a row has been pressed. The sheet then has no title and an empty description.
   */
  row?: ExplainedRow;
  isVisible: boolean;
  onClose: () => void;
}

/** What the state of a reward means, in the brokerage. */
export function HistoryInfoModal({ row, isVisible, onClose }: HistoryInfoModalProps) {
  const { expiry_text } = useActTranslations().promo_history_screen.details_modal;
  // One element serves both texts, standing in for the highlight tag in the description and in the
  // expiry line.
  const highlight = <ZUITextView variant="Sub3-Semi" />;
  return (
    <ActBottomSheet isVisible={isVisible} title={row?.status} onDismiss={onClose}>
      <View style={{ gap: 12 }}>
        <ZUITextView color="B03">
          {interpolateOrPlain(row?.description ?? '', {}, { highlight })}
        </ZUITextView>
        {row?.expiryDate && (
          <ZUITextView color="B03">
            <Interpolate
              str={expiry_text}
              values={{ date: getUtcDate(row.expiryDate) }}
              components={{ highlight }}
            />
          </ZUITextView>
        )}
      </View>
    </ActBottomSheet>
  );
}
