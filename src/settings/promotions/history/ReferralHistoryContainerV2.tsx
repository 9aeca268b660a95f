/*
 * Lists each reward of the applied codes as a HistoryRow and explains the one that is pressed.
 * Promos and status descriptions come from the store, and v3ToV2Transformer flattens the promos
 * into rows. A press keeps the row with its status in words, then shows it through the caller's
 * infoModal or, without one, through InformationPopup.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { REFERRAL_HISTORY_EVENTS } from '@/services/analytics/account';
import { logAnalytics } from '@/services/analytics/logEvent';
import { empty_promo } from '@/settings/promotions/promoPictures';
import { useAppSelector } from '@/store/hooks';
import { getUserReferralHistory } from '@/store/user/selectors';
import { TertiaryEmptyView } from '@/ui/feedback/EmptyView';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InformationPopup } from '@/ui/sheets/InformationPopup';
import { legacyColors } from '@/ui/theme/legacyColors';
import { useTheme } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

import { historyLooks } from './historyLooks';
import { HistoryRow } from './HistoryRow';
import { describeStatus, type PromoHistoryRow, v3ToV2Transformer } from './historyRows';
import { NoHistory } from './NoHistory';

/** A row whose state is put into words. */
export type ExplainedRow = Omit<PromoHistoryRow, 'status'> & { status: string };

export interface ReferralHistoryV2Props {
  /**
   * Picks both the entry of historyLooks and the empty view.
   */
  theme?: keyof typeof historyLooks;
  /** Draws the explanation of a row, in place of the pop-up. */
  infoModal?: (row: ExplainedRow | undefined, isVisible: boolean, close: () => void) => ReactNode;
}

/** A line for each reward of a code. */
export function ReferralHistoryContainerV2({ theme = 'dark', infoModal }: ReferralHistoryV2Props) {
  const { colors } = useTheme();
  const texts = useTranslations().referral_history_screen;
  const { userPromos, promoStatusDescription } = useAppSelector(getUserReferralHistory);
  const [isVisible, show, hide] = useBooleanState();
  // Hiding leaves this set, so the words stay in place until another row is pressed.
  const [selected, setSelected] = useState<ExplainedRow>();
  const look = historyLooks[theme];

  // Covers an undefined list as well as an empty one. It stands after the hooks, so their order
  // holds when the first promo arrives.
  if (!userPromos?.length)
    return theme === 'at' ? (
      <TertiaryEmptyView title="" description={texts.no_code_text} image={empty_promo} />
    ) : (
      <NoHistory />
    );

  const explain = (row: PromoHistoryRow) => {
    const { displayText, description } = describeStatus(promoStatusDescription, row.status);
    // Works on a copy, so the list's row keeps the status code that its colour depends on. The
    // reward's own description wins, and `||` lets an empty string fall back to the status's
    // description. Highlight tags stay in: infoModal may style them, while the pop-up strips them,
    // so "<highlight>5</highlight> days" reads "5 days" there.
    setSelected({ ...row, status: displayText, description: row.description || description });
    show();
    logAnalytics(REFERRAL_HISTORY_EVENTS.promoDetailsClick());
  };
  // Only what depends on the theme is set here: opacity is 0.25 for "dark" and 1 for "at".
  const divider = { backgroundColor: colors.B05, opacity: look.dividerOpacity };
  // A code with two rewards gives two rows with the same header, so the key adds the index: ABC
  // becomes ABC0 and ABC1.
  return (
    <>
      <LongList
        data={v3ToV2Transformer(userPromos)}
        keyExtractor={({ header }, index) => `${header}${index}`}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={() => <View style={[styles.divider, divider]} />}
        renderItem={({ item }) => (
          <HistoryRow
            data={item}
            themeConf={look}
            promoStatusDescription={promoStatusDescription}
            openTooltip={explain}
          />
        )}
      />
      {infoModal ? (
        infoModal(selected, isVisible, hide)
      ) : (
        <InformationPopup
          isThemeDark
          modalVisible={isVisible}
          modalPosition="flex-end"
          backgroundOverlay={{ backgroundColor: legacyColors.OVERLAY_COLOR }}
          modalTitle={selected?.status}
          modalInformation={selected?.description.replaceAll(/<\/?highlight>/g, '')}
          onClose={hide}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ divider: { alignSelf: 'center', width: '90%', height: 1 } });
