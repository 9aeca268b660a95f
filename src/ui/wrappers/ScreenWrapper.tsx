import { ProductEnum } from '@/constants/products';
import { useTheme } from '@/ui/theme/useTheme';

import { PageWrapper, type PageWrapperProps } from './trade/PageWrapper';

/** The brokerage's frame as most of its screens use it: the content begins under the status bar. */
export function ScreenWrapper(props: PageWrapperProps) {
  const { colors, isDark } = useTheme();
  return (
    <PageWrapper
      backgroundColor={colors.G01}
      edges={['left', 'right']}
      product={ProductEnum.ACTIVE_TRADING}
      theme="dark"
      barStyle={isDark ? 'light-content' : 'dark-content'}
      {...props}
    />
  );
}
