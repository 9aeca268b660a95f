/*
 * Shows one CPF account as a row, with its title on the left and its balance or a dash on the
 * right.
 */
import { View } from 'react-native';

import { AppText } from '@/ui/text/AppText';

import { useInk } from './useInk';

interface CPFAccountProps {
  title: string;
  amount?: string | number;
  theme?: 'light' | 'dark';
}

/**
 * An undefined amount, the number 0, an empty text and '0' all show as '-'. The test for text is
 * exact, so '0.00' would be shown as it is.
 */
export function CPFAccount({ title, amount, theme }: CPFAccountProps) {
  const ink = useInk(theme === 'dark');
  return (
    <View accessible style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      <AppText variant="body2" color={ink.quiet}>
        {title}
      </AppText>
      <AppText variant="body2" color={ink.main}>
        {!amount || amount === '0' ? '-' : amount}
      </AppText>
    </View>
  );
}
