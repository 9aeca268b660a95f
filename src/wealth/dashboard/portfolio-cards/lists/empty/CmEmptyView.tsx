import { type DimensionValue, View } from 'react-native';

import type { GroupedPortfoliosTabCategories } from '@/constants/wealth';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as plant from '@/forms-charts/icons/phosphor/plant';
import * as shield from '@/forms-charts/icons/phosphor/shield-check';
import { useTranslations } from '@/localisation/context';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { isFlexi, isGuaranteed } from '@/wealth/dashboard/portfolio-cards/lists/tabs';
import { cmEmptyViewTestIds as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

import type { EmptyContent } from './getEmptyContent';

const Plant = createIcon(plant.regular, phosphor);
const Shield = createIcon(shield.regular, phosphor);

interface CmEmptyViewProps extends EmptyContent {
  category?: GroupedPortfoliosTabCategories;
  /** All that there is, unless said. */
  height?: DimensionValue;
  onPress: () => void;
}

/** An empty tab of the cash list. */
export function CmEmptyView({ caption, description, category, height, onPress }: CmEmptyViewProps) {
  const styles = useStyles();
  const { explore_cta } = useTranslations().grouped_portfolios_tab;
  const picture = isFlexi(category) ? Plant : isGuaranteed(category) ? Shield : undefined;
  return (
    <View
      style={[styles.block, height === undefined ? styles.full : { height }]}
      testID={ids.EMPTY_VIEW_CONTAINER}
    >
      {picture && (
        <View style={styles.picture}>
          <ZUIIcon source={picture} size={40} color="B07" />
        </View>
      )}
      <CashInvitation caption={caption} description={description} />
      <ZelButton
        size="large"
        containerStyle={styles.button}
        testID={ids.EXPLORE_CTA}
        onPress={onPress}
      >
        {explore_cta}
      </ZelButton>
    </View>
  );
}

export function CashInvitation({ caption, description }: EmptyContent) {
  const styles = useStyles();
  return (
    <View style={styles.texts}>
      <ZUITextView
        role="heading"
        variant="Title-Bolder-Lg"
        style={styles.text}
        testID={ids.EMPTY_VIEW_TEXT}
      >
        {caption}
      </ZUITextView>
      <ZUITextView
        variant="Body2-Reg"
        color="B03"
        style={styles.text}
        testID={ids.EMPTY_VIEW_DESCRIPTION}
      >
        {description}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    paddingHorizontal: spacing.s10,
    paddingVertical: spacing.s16,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
  full: { flexGrow: 1 },
  picture: { padding: spacing.s5, borderRadius: 40, backgroundColor: colors.neutralContainer },
  texts: { gap: spacing.s2 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
}));
