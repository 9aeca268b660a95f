/*
 * Lists, bank by bank, how to find the field for the reference code, and ends with a text for any
 * bank. Names and guides come from the translations, so a bank is added there and not here.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BoldedText } from './BoldedText';

/** Where the reference code goes in a banking app. The banks that we know the apps of are Singapore's. */
export function RefGuide({ showHeading = false }: { showHeading?: boolean }) {
  const styles = useStyles();
  // Outside Singapore the bank list is skipped, and just the general text is left.
  const { isSG } = useProductAndCountry();
  const texts = useTranslations().add_fund_method_screen;
  // The heading is off by default, for places that have a title of their own.
  return (
    <View style={styles.list}>
      {showHeading && (
        <ZUITextView role="heading" variant="Sub3-Semi" color="B01">
          {texts.where_to_find_text}
        </ZUITextView>
      )}
      {isSG &&
        texts.bank_ref_guide.map(({ key, name, guide }) => (
          <View key={key} style={styles.bank}>
            <ZUITextView variant="Label3-Wide" color="B03">
              {name}
            </ZUITextView>
            <BoldedText text={guide} />
          </View>
        ))}
      <BoldedText text={texts.any_bank_guide_text} color="B03" />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s3, paddingTop: spacing.s4 },
  bank: { gap: spacing.s1 },
}));
