import { View } from 'react-native';

import { COUNTRIES } from '@/constants/countries';
import { Check } from '@/forms-charts/icons/Check';
import { useLocale } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ic_gift_filled } from './ic_gift_filled';

const promoSectionsIDs = addPackage({ APPLY_PROMO_CODE_TEXT: 'APPLY_PROMO_CODE_TEXT' });

interface PromoSectionProps {
  promoCode?: string;
  isValid: boolean;
}

/** The promotion that comes with the new account. */
export function PromoSection({ promoCode, isValid }: PromoSectionProps) {
  const { appCountry, strings } = useLocale();
  const styles = useStyles();
  if (appCountry === COUNTRIES.AU || !isValid || !promoCode) return null;
  return (
    <View style={styles.strip}>
      <ZUIIcon source={ic_gift_filled} size={12} />
      <ZUITextView
        variant="Caption1-Reg"
        testID={promoSectionsIDs.APPLY_PROMO_CODE_TEXT}
        style={styles.text}
      >
        <Interpolate
          str={strings.sign_up_screen.promo_code_text}
          values={{ code: promoCode }}
          components={{ Bold: <ZUITextView variant="Caption1-Semi" color="GR02" upperCase /> }}
        />
      </ZUITextView>
      <ZUIIcon source={Check} size={12} color="GR02" />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.s,
  },
  text: { flex: 1 },
}));
