import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT_INPUT_WITH_TIME } from '@/localisation/dates';
import { Interpolate } from '@/localisation/interpolate';
import { useUcitsLocalDates } from '@/trade/orders/entry/useUcitsLocalDates';
import { ucitsInfoBannerTestIDs as testIDs } from '@/trade/security/testIds';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { UCITSInfoModal } from './UCITSInfoModal';

interface UCITSInfoBannerProps {
  /** Names the time of the next execution, once that is known. */
  hasDetailedDescription?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says that an order for a UCITS fund waits for the day's one execution. */
export function UCITSInfoBanner({ hasDetailedDescription = true, style }: UCITSInfoBannerProps) {
  const styles = useStyles();
  const { trade_screen, stock_details_screen } = useActTranslations();
  const { description_text, learn_more_cta } = stock_details_screen.ucits_info;
  const { orderExecutionTime } = useUcitsLocalDates();
  const [isOpen, setOpen] = useState(false);
  const link = { testID: testIDs.LEARN_MORE_CTA, onPress: () => setOpen(true) };
  return (
    <>
      {orderExecutionTime && hasDetailedDescription ? (
        <ZUIBanner
          showInfoIcon
          pointerEvent="box-none"
          textVariant="Caption1-Reg"
          testID={testIDs.INFO_BANNER}
          style={style}
          text={
            <Interpolate
              str={trade_screen.ucits_expanded_orders_scheduled_text}
              values={{ time: orderExecutionTime.format(DATE_FORMAT_INPUT_WITH_TIME) }}
              components={{
                Link: (
                  <ZUITextView
                    role="link"
                    variant="Caption1-Reg"
                    color="B07"
                    style={styles.link}
                    {...link}
                  />
                ),
              }}
            />
          }
        />
      ) : (
        <View testID={testIDs.INFO_BANNER} style={[styles.box, style]}>
          <ZUITextView variant="Caption1-Reg" color="B09">
            <Interpolate
              str={description_text}
              components={{ Highlight: <ZUITextView variant="Caption1-Semi" color="B09" /> }}
            />
          </ZUITextView>
          <ZUITextButton textVariant="Body2-Reg" {...link}>
            {learn_more_cta}
          </ZUITextButton>
        </View>
      )}
      <UCITSInfoModal isVisible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  link: { textDecorationLine: 'underline' },
  box: {
    alignItems: 'flex-start',
    gap: spacing.s1,
    padding: spacing.s3,
    borderRadius: radius.s,
    backgroundColor: colors.B06,
  },
}));
