import { Fragment } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import type { Holding } from '@/store/trade-account/slice';
import { joinLabels, ListHeading } from '@/trade/holdings-watch/holdings/ListHeading';
import { ViewAllCta } from '@/ui/press/ViewAllCta';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { OptionPosition } from './OptionPosition';

const SHOWN = 3;

interface OptionsPreviewProps {
  options: readonly Holding[];
  /** No other holdings stand above it. */
  isFirst: boolean;
}

/** The first of the customer's options, and the way to all of them. */
export function OptionsPreview({ options, isFirst }: OptionsPreviewProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().holdings_screen;
  return (
    <View style={!isFirst && styles.below}>
      <ZUITextView role="heading" variant="Sub3-Semi" style={styles.title}>
        {texts.options_header_text}
      </ZUITextView>
      <ListHeading
        left={joinLabels(texts.type_text, texts.status_text, texts.expiry_text)}
        right={joinLabels(texts.unrealised_pnl_text, texts.price_text, texts.qty_text)}
      />
      {options.slice(0, SHOWN).map((option, index) => (
        <Fragment key={option.ticker}>
          {index > 0 && <ZUIDivider color="B05" />}
          <OptionPosition option={option} />
        </Fragment>
      ))}
      {options.length > SHOWN && (
        <ViewAllCta onPress={() => navigation.navigate(ActRoutes.OPTION_HOLDINGS)} />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  below: {
    marginTop: spacing.s4,
    paddingTop: spacing.s4,
    borderTopWidth: 1,
    borderTopColor: colors.B05,
  },
  title: { marginTop: spacing.s2 },
}));
