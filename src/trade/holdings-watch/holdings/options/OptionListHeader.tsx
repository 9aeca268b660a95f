import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as descending } from '@/forms-charts/icons/phosphor/arrow-down';
import { regular as ascending } from '@/forms-charts/icons/phosphor/arrow-up';
import { useActTranslations } from '@/localisation/context';
import { joinLabels, ListHeading } from '@/trade/holdings-watch/holdings/ListHeading';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { OptionFilter } from './useOptionPositions';

const Ascending = createIcon(ascending, phosphor);
const Descending = createIcon(descending, phosphor);

interface OptionListHeaderProps {
  filter: OptionFilter;
  isEmpty: boolean;
  isAscending: boolean;
  onSort: () => void;
}

/** The titles of the columns, and under them the order of the list, or why it is empty. */
export function OptionListHeader({ filter, isEmpty, isAscending, onSort }: OptionListHeaderProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().holdings_screen;
  const empty = texts.option_empty_view_text[filter];
  return (
    <>
      <ListHeading
        left={joinLabels(texts.asset_text, texts.trade_text, texts.status_text)}
        right={joinLabels(texts.price_text, texts.unrealised_pnl_text, texts.contract_text)}
      />
      {isEmpty ? (
        <View style={styles.empty}>
          <EmptyDrawing />
          <ZUITextView role="heading" variant="Price4-Reg" style={styles.centred}>
            {empty?.heading_text}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
            {empty?.desc_text}
          </ZUITextView>
          <ZUITextButton
            upperCase
            textVariant="Label3-Wide"
            onPress={() => navigation.navigate(ActRoutes.DISCOVER)}
          >
            {texts.explore_the_markets_cta}
          </ZUITextButton>
        </View>
      ) : (
        <AnimatedRipple
          role="button"
          aria-label={isAscending ? texts.earliest_first_label : texts.latest_first_label}
          hitSlop={15}
          showRipple={false}
          style={styles.sort}
          onPress={onSort}
        >
          <ZUIIcon source={isAscending ? Ascending : Descending} size={16} color="B07" />
          <ZUITextView variant="Caption1-Semi" color="B07">
            {texts.expiry_text}
          </ZUITextView>
        </AnimatedRipple>
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  empty: { alignItems: 'center', gap: spacing.s3, paddingTop: spacing.s16 },
  centred: { textAlign: 'center' },
  sort: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.s1,
    marginTop: spacing.s3,
    marginBottom: spacing.s1,
  },
}));
