/*
 * Lists the advantages of a product line in a modal sheet, under its logo. The product picks an
 * entry of PRODUCT_LINES, whose benefits key selects both the title and the bullet points from the
 * translations. A feature flag of the account can add further points, and visibility stays with
 * the caller.
 */
import { View } from 'react-native';

import { MetaFlags } from '@/constants/flags';
import { useTranslations } from '@/localisation/context';
import { PRODUCT_LINES, type ProductLine } from '@/onboarding/flow/common/productLines';
import { useAppSelector } from '@/store/hooks';
import { getFeatures } from '@/store/user/selectors';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { BulletList } from '@/ui/text/BulletList';
import { makeStyles } from '@/ui/theme/useTheme';

interface BenefitsSheetProps {
  product: ProductLine;
  isVisible: boolean;
  onDismiss: () => void;
}

/** What a product line offers this account. */
export function BenefitsSheet({ product, ...sheet }: BenefitsSheetProps) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.homepage_product_popup;
  // Features that are absent, or that lack this flag, count as off.
  const isSrsOn = useAppSelector(getFeatures)?.[MetaFlags.SRS_PORTFOLIO] ?? false;
  const { benefits, logo } = PRODUCT_LINES[product];
  // The brokerage gets no such lines even with the flag on. Elsewhere they follow the general
  // points: four of those and two of these would make six bullets.
  const srsLines = isSrsOn && benefits !== 'brokerage' ? texts.srs_desc_points[benefits] : [];
  return (
    <ZUIBottomSheetModal {...sheet} title={texts.product_titles[benefits]}>
      <View style={styles.content}>
        <ZUIIcon source={logo} size={40} color="primaryOnContainer" />
        <BulletList lines={[...texts.desc_points[benefits], ...srsLines]} variant="Body2-Reg" />
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4, marginVertical: spacing.s2 },
}));
