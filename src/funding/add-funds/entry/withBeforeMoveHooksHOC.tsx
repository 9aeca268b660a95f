import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent } from 'react';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';

interface BeforeMoveProps {
  previousScreen?: string;
  refreshAccountInfo: (options: { topMessage: string }) => void;
}

/** Whoever leaves the funding of a portfolio that they have just added is taken past the page that added it. */
export const withBeforeMoveHooksHOC = <Props extends object>(Component: ComponentType<Props>) =>
  function WithBeforeMoveHooks(props: Props & BeforeMoveProps) {
    useBeforeMove(props);
    return <Component {...props} />;
  };

function useBeforeMove({ previousScreen, refreshAccountInfo }: BeforeMoveProps) {
  const screen = useNavigation();
  const topMessage = useTranslations().add_funds_screen.portfolio_add_success_text;
  const onRemove = useEffectEvent(() => {
    if (previousScreen !== Routes.ADD_PORTFOLIO) return;
    setTimeout(() => {
      refreshAccountInfo({ topMessage });
      // A finished funding has left for the home already.
      if (navigation.getCurrentRoute()?.name === Routes.ADD_PORTFOLIO) navigationRef.goBack();
    });
  });
  useEffect(() => {
    const unsubscribe = screen.addListener('beforeRemove', () => {
      unsubscribe();
      onRemove();
    });
    return unsubscribe;
  }, [screen]);
}
