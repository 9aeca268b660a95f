/*
 * Turns the stored CPF details into display text and keeps whether the contribution list is
 * expanded. The hook formats the balances and cuts the list, but hands contributions over raw; the
 * row components of both designs format them one at a time. The expanded state belongs to the
 * component that calls the hook, so it starts collapsed on a new mount.
 */
import { useState } from 'react';

import { formatAmountValue } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { COMMON_FULL_DATE_FORMAT, format, getDateInMonthYear } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectCpfDetails } from '@/store/user/onboardingSelectors';
import type { CpfContribution } from '@/store/user/records';

/**
 * This order is the order on screen. A name is both a key in balances and part of a text key, such
 * as cpf_ordinary_text, so these must match.
 */
const ACCOUNTS = ['ordinary', 'special', 'medisave'] as const;
const FIRST_ROWS = 5;

export const describeContribution = ({ employer, amount, month, date }: CpfContribution) => ({
  employer,
  amount: formatAmountValue(amount),
  month: getDateInMonthYear(month),
  date: format(date, COMMON_FULL_DATE_FORMAT),
});

/** The fund's balances and the latest contributions, with the button that shows the others. */
export function useCpf() {
  const { personal_detail_screen: texts, my_info } = useTranslations();
  const cpf = useAppSelector(selectCpfDetails);
  const [isExpanded, setExpanded] = useState(false);
  const all = cpf?.contributions ?? [];
  const accounts = ACCOUNTS.map((account) => {
    const balance = cpf?.balances[account];
    // A missing or otherwise falsy balance stays undefined, and the views put '-' in its place.
    const amount = balance ? formatAmountValue(balance) : undefined;
    return { title: texts[`cpf_${account}_text`], amount };
  });
  // With 5 contributions toggle is false; with 6 the first 5 show and the button's text gets count
  // 6. Nothing is sorted here, so the stored order decides which come first.
  return {
    accounts: cpf ? accounts : [],
    contributions: isExpanded ? all : all.slice(0, FIRST_ROWS),
    toggle: all.length > FIRST_ROWS && {
      children: isExpanded
        ? my_info.show_fewer_cta
        : interpolate(my_info.show_all_cta, { count: all.length }),
      onPress: () => setExpanded(!isExpanded),
    },
  };
}
