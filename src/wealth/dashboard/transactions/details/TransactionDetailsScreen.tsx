/*
 * Turns the route's params into one row of transactions, splits that row into sections by status
 * and shows them as a list. Each section gets a header with its date and status, items drawn by a
 * component chosen by the row's type, and a footer that decides for itself whether to appear. The
 * outer component only logs the visit and passes the params on; the inner one finds the data and
 * draws it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { getTransactionNameMapping } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { format, FULL_MONTH_DATE_FORMAT } from '@/localisation/dates';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import type { TransactionItem } from '@/store/portfolio/records';
import { Divider } from '@/ui/surfaces/Divider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { SectionListPage } from '@/ui/wrappers/SectionListPage';
import { TransactionStatusEnum } from '@/wealth/dashboard/transactions/constants';
import { DETAILS_LOG_EVENTS } from '@/wealth/dashboard/transactions/events';
import {
  getTypeToDisplay,
  groupTransactionsByStatus,
  type TransactionSection,
} from '@/wealth/dashboard/transactions/model';
import type { TransactionParams } from '@/wealth/dashboard/transactions/params';
import { StatusPill } from '@/wealth/dashboard/transactions/StatusPill';
import { useTransaction } from '@/wealth/dashboard/transactions/useTransaction';

import { ITEMS } from './items';
import { SectionFooter } from './SectionFooter';
import { testIds } from './testIds';

/**
 * Logging is kept apart from the lookup, so the visit is logged even when no row is found and the
 * page stays blank.
 */
export function TransactionDetailsScreen() {
  const params = useParams(Routes.TRANSACTION_DETAILS);
  // Runs after the first render and again only if the params object changes, not on every update
  // of the store.
  useEffect(() => {
    logAnalytics(DETAILS_LOG_EVENTS.screenLoadEvent(params.transactionType));
  }, [params]);
  return <TransactionDetailsContainer {...params} />;
}

/** The transactions behind one row of the list. */
function TransactionDetailsContainer(params: TransactionParams) {
  const styles = useStyles();
  const strings = useTranslations().transaction_details_screen;
  const { goBack } = useAppNavigation();
  const names = useAppSelector(getTransactionNameMapping);
  const row = useTransaction(params);
  // The early return comes after all the hooks, because React needs them called in the same order
  // on each render. An absent row becomes an empty list here, and both cases then draw nothing.
  const sections = row ? groupTransactionsByStatus(row) : [];
  if (!row || sections.length === 0) return null;

  const { currency } = params;
  // Uses the same name lookup as the row in the list, so the title matches it. Only the fallback
  // differs: here it is the screen's own title.
  const title = names[getTypeToDisplay(row.type, row.transferToTrade)] ?? strings.title_text;
  // Chosen once for the whole page, since all the sections belong to one row and share its type. A
  // type without a component leaves the item containers empty, while headers and footers are still
  // drawn. The item's fields are spread last, so they win over the named props of the same name.
  const Item = ITEMS[row.type];
  return (
    <SectionListPage<TransactionItem, TransactionSection>
      bar={{ title, onBackPress: goBack, testID: testIds.CONTAINER }}
      sections={sections}
      renderSectionHeader={({ section }) => <SectionHeader section={section} />}
      renderItem={({ item, section: { hasDifferentFxRate, hasOnlyTransaction } }) => (
        <View style={styles.item} testID={testIds.ITEM_CONTAINER}>
          {Item && (
            <Item
              currency={currency}
              hasDifferentFxRate={hasDifferentFxRate}
              hasOnlyTransaction={hasOnlyTransaction}
              strings={strings}
              {...item}
            />
          )}
        </View>
      )}
      renderSectionFooter={({ section }) => <SectionFooter section={section} currency={currency} />}
      ItemSeparatorComponent={Separator}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * The date is the section's own, so groups of one row can carry different dates. The pill's label
 * is looked up by the status value itself, which must therefore exist as a key in the
 * translations.
 */
function SectionHeader({ section: { date, status } }: { section: TransactionSection }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const strings = useTranslations().transaction_details_screen;
  // Two looks cover all the statuses: completed has its own colours, and anything else takes the
  // pair that StatusPill also uses by default.
  const isCompleted = status === TransactionStatusEnum.COMPLETED;
  return (
    <View style={styles.header} testID={testIds.SECTION_CONTAINER}>
      <ZUITextView role="heading" variant="Sub3-Semi" testID={testIds.DATE}>
        {format(date, FULL_MONTH_DATE_FORMAT)}
      </ZUITextView>
      <StatusPill
        background={isCompleted ? colors.GR01 : colors.G03}
        color={isCompleted ? 'GR02' : 'G04'}
        testID={testIds.STATUS}
      >
        {strings[status]}
      </StatusPill>
    </View>
  );
}

/**
 * Defined outside the screen so that its identity stays the same between renders; a component
 * created inside would be mounted afresh each time.
 */
const Separator = () => <Divider />;

/**
 * The side padding sits on the list's content, so headers, items, dividers and footers line up
 * without setting it themselves.
 */
const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, paddingTop: spacing.s4 },
  item: { gap: spacing.s1, paddingVertical: spacing.s4 },
}));
