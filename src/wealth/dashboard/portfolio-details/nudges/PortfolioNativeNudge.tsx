/*
 * Takes a portfolio's nudges from the store, shows them in the carousel and opens what a pressed
 * one calls for. A single state names what is open, so the sheet and the top-up popup cannot show
 * together. The ways out to other screens close it before they navigate.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import type { PortfolioNudge } from '@/store/portfolio/records';
import { selectPortfolioNativeNudge } from '@/store/portfolio/selectors';
import { addPackage } from '@/ui/testIds';

import { NativeNudgeCarousel } from './NativeNudgeCarousel';
import { NativeNudgeModal } from './NativeNudgeModal';
import { TopupNudgePopup } from './TopupNudgePopup';

const testIds = addPackage({ CONTAINER: 'container' });

interface PortfolioNativeNudgeProps {
  id: number;
  portfolioType: string;
}

/** A portfolio's nudges across the whole width, and what they open. */
export function PortfolioNativeNudge({ id, portfolioType }: PortfolioNativeNudgeProps) {
  const { general } = useTranslations();
  const { navigate } = useAppNavigation();
  // The comparison goes element by element, so a new array holding the same nudges causes no
  // render.
  const nudges = useAppSelector((state) => selectPortfolioNativeNudge(state, id), shallowEqual);
  const [open, setOpen] = useState<'sheet' | 'topUp'>();
  // It stays while the sheet slides away.
  const [sheetNudge, setSheetNudge] = useState<PortfolioNudge>();
  // Placed after the hooks, so the list may fill or empty between renders without changing their
  // order.
  if (nudges.length === 0) return null;

  const close = () => setOpen(undefined);
  // Content comes first: a local nudge that has some opens the sheet, not the popup. A nudge with
  // neither opens nothing.
  const show = (nudge: PortfolioNudge) => {
    if (nudge.nudgeContent) {
      setSheetNudge(nudge);
      setOpen('sheet');
    } else if (nudge.nudgeMeta?.isLocalNudge) setOpen('topUp');
  };
  const addFunds = () => {
    close();
    navigate(Routes.ADD_FUNDS, {
      portfolioId: id,
      previousScreen: Routes.PORTFOLIO_ACTIVE,
      sourceScreen: Routes.PORTFOLIO_ACTIVE,
    });
  };
  const learnMore = (webViewUrl: string) => {
    close();
    navigate(Routes.WEBVIEW, { webViewUrl, isBlogUrl: true, title: general.learn_more_cta });
  };

  // The carousel plays only while nothing is open. The modal stays mounted and follows its visible
  // flag, which leaves it time to slide away, whereas the popup is mounted just while it is open.
  return (
    <View testID={testIds.CONTAINER}>
      <NativeNudgeCarousel
        nudges={nudges}
        portfolioType={portfolioType}
        autoPlay={open === undefined}
        onPress={show}
      />
      <NativeNudgeModal
        visible={open === 'sheet'}
        nudge={sheetNudge}
        portfolioType={portfolioType}
        onDismiss={close}
      />
      {open === 'topUp' && (
        <TopupNudgePopup onAddFunds={addFunds} onLearnMore={learnMore} onDismiss={close} />
      )}
    </View>
  );
}
