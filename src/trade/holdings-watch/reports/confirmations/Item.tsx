import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { useTranslations } from '@/localisation/context';
import { getDateAndMonth } from '@/localisation/dates';
import type { TradeConfirms } from '@/store/trade-account/slice';
import { ic_statement_download as DownloadIcon } from '@/trade/holdings-watch/reports/reportIcons';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type Confirmation, downloadNameOf } from './sections';

/** The list has come in by then. */
const OPENING_DELAY = 500;

interface ItemProps {
  /** One month */
  item: TradeConfirms;
  handleDownload: (confirmation: Confirmation & { displayName: string }) => unknown;
  openByDefault?: boolean;
}

/** A month's card, which opens to its confirmations. */
export function Item({ item, handleDownload, openByDefault = false }: ItemProps) {
  const styles = useStyles();
  const { download_cta } = useTranslations().at.trade_confirmations_screen;
  const [isOpen, setOpen] = useState(false);
  useTimeout(() => setOpen(true), openByDefault ? OPENING_DELAY : undefined);

  const [month, confirmations] = Object.entries(item)[0] ?? [];
  return (
    <View style={[styles.card, isOpen && styles.open]}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isOpen}
        throttleTime={0}
        scaleOnPress={false}
        style={[styles.row, styles.inset]}
        onPress={() => setOpen(!isOpen)}
      >
        <ZUITextView variant="Caption1-Semi">{month}</ZUITextView>
        <ZUIIcon source={isOpen ? MinusHeavy : PlusHeavy} size={16} color="B03" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isOpen} style={styles.inset}>
        {confirmations?.map((confirmation, index) => (
          <Fragment key={`${confirmation.date}${index}`}>
            {index > 0 && <ZUIDivider color="B05" />}
            <View style={styles.row}>
              <ZUITextView variant="Caption1-Reg">{getDateAndMonth(confirmation.date)}</ZUITextView>
              <AnimatedRipple
                role="button"
                aria-label={`${download_cta} ${getDateAndMonth(confirmation.date)}`}
                hitSlop={20}
                scale={0.8}
                showRipple={false}
                onPress={() =>
                  handleDownload({ ...confirmation, displayName: downloadNameOf(confirmation) })
                }
              >
                <DownloadIcon />
              </AnimatedRipple>
            </View>
          </Fragment>
        ))}
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  card: {
    ...card,
    overflow: 'hidden',
  },
  open: { backgroundColor: colors.W01 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
  },
  inset: { paddingHorizontal: spacing.s4 },
}));
