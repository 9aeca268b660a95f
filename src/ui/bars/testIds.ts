/*
 * Holds the test identifiers of the two headers. The first set, without a subtitle, is the default
 * of `ZelTopBar`.
 */
import { addPackage } from '@/ui/testIds';

export const topBarTestIds = addPackage({
  BACK_ICON: 'top_bar_back_icon',
  TITLE: 'top_bar_title',
});

export const AppBarTestIDs = addPackage({
  CONTAINER: 'app_bar_container',
  BACK_BUTTON: 'app_bar_back_button',
  TITLE: 'app_bar_title',
  SUBTITLE: 'app_bar_subtitle',
});
