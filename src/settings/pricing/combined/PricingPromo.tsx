import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/seal-percent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { SectionPromo } from './section.types';

export const testIDs = addPackage({
  CONTAINER: 'pricing_promo_container',
  TITLE: 'pricing_promo_title',
  DESCRIPTION: 'pricing_promo_description',
});

const Promotion = createIcon(regular, phosphor);

interface PricingPromoProps {
  promo: SectionPromo;
  /** Draws a small element at the end of the description. */
  renderSubscript?: () => ReactNode;
  testID?: string;
}

/** What makes a product line cheaper. With a link, all of it leads there. */
export function PricingPromo({
  promo: { title, description, link },
  renderSubscript,
  testID = testIDs.CONTAINER,
}: PricingPromoProps) {
  const styles = useStyles();
  const follow = (url: string) => () =>
    DeepLinkService.setDeepLinkData({ url, isAuthPath: true, skipDelay: true });
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      showRipple={false}
      testID={testID}
      style={styles.promo}
      onPress={link ? follow(link) : undefined}
    >
      <ZUIIcon source={Promotion} size={24} color="G02" />
      <View style={styles.texts}>
        <ZUITextView upperCase variant="Label3-Wide" testID={testIDs.TITLE}>
          {title}
        </ZUITextView>
        <View style={styles.row}>
          <ZUITextView
            variant="Caption1-Reg"
            color="B03"
            testID={testIDs.DESCRIPTION}
            style={styles.description}
          >
            {description}
          </ZUITextView>
          {renderSubscript?.()}
        </View>
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  promo: {
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.secondaryContainer,
  },
  texts: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s2 },
  description: { flex: 1 },
}));
