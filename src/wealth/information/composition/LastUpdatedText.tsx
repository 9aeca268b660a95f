/*
 * Writes the date of the last update into a translated sentence, as small centred text, and
 * renders nothing without a date.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { writeUpdateDate } from './writeUpdateDate';

const testIds = addPackage({ LAST_UPDATED_DATE: 'last_updated_date' });

interface LastUpdatedTextProps {
  lastUpdatedDate?: string | null;
  /**
   * Applied after the centring, so a caller can override it.
   */
  style?: StyleProp<TextStyle>;
}

/** How old the figures are, when that is known. */
export function LastUpdatedText({ lastUpdatedDate, style }: LastUpdatedTextProps) {
  const { general } = useTranslations();
  // Covers undefined, null and an empty string, so writeUpdateDate gets only a text with content.
  // The hook above must stay before this return.
  if (!lastUpdatedDate) return null;
  const date = writeUpdateDate(lastUpdatedDate);
  return (
    <ZUITextView
      variant="Caption1-Reg"
      color="B03"
      testID={testIds.LAST_UPDATED_DATE}
      style={[{ textAlign: 'center' }, style]}
    >
      {interpolate(general.last_update_text, { date })}
    </ZUITextView>
  );
}
