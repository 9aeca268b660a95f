/*
 * Lets the customer set the share of each ETF and then go on, or update a live portfolio.
 * `useCartLoad` gets the cart ready, and `useCartActions` decides what adding, confirming and
 * going back do. The component itself keeps only what the page needs: whether the popup is open,
 * whether a share is being typed, and a counter that tells the cards to finish typing. The bottom
 * button depends on the last two.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { Plus } from '@/forms-charts/icons/Plus';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { BuilderPage } from '@/wealth/create/custom/BuilderPage';
import { ConfirmButton } from '@/wealth/create/custom/ConfirmButton';
import { LeavePopup } from '@/wealth/create/custom/LeavePopup';
import { NoEtfs } from '@/wealth/create/custom/NoEtfs';
import type { CartParams } from '@/wealth/create/custom/params';
import { RowsSkeleton } from '@/wealth/create/custom/RowsSkeleton';
import { EtfCard } from '@/wealth/information/composition/EtfCardEdit';
import { SCOPES } from '@/wealth/information/scopes';

import { CartComposition } from './CartComposition';
import { CART, selectCart, selectCustomType, selectIsCartEdited } from './selectors';
import { splitCartEvenly } from './thunks';
import { useCartActions } from './useCartActions';
import { useCartLoad } from './useCartLoad';

/**
 * The entry for the route: it spreads the route's parameters into props, so that `CustomCart` can
 * also be drawn by a page that passes its own.
 */
export function CustomPortfolioData() {
  return <CustomCart {...useParams(Routes.CUSTOM_PORTFOLIO_DATA)} />;
}

/** The whole page on which ETFs get their shares: those that were ticked, or with `portfolioId` a live portfolio's. */
export function CustomCart(props: CartParams) {
  const { isThemeDark = true, isEditComposition } = props;
  const texts = useTranslations().add_etf_screen;
  const dispatch = useAppDispatch();
  const portfolioType = useAppSelector(selectCustomType);
  // Selecting the cart and keeping just this flag is enough here, as the cards and
  // `CartComposition` are drawn without being handed the ETFs.
  const isEmpty = useAppSelector(selectCart).length === 0;
  const isEdited = useAppSelector(selectIsCartEdited);
  const { isReady, hasFailed, retry } = useCartLoad(props);
  const actions = useCartActions(props);
  const [isAsking, setAsking] = useState(false);
  const [isTyping, setTyping] = useState(false);
  // Each rise tells the cards to take what is typed and close their input.
  const [commits, setCommits] = useState(0);

  // With an input open, a press only raises the counter, say from 0 to 1, and the typed share is
  // taken. It needs another press, with `isTyping` false again, to proceed, so the customer sees
  // the resulting shares first.
  const confirm = () => (isTyping ? setCommits(commits + 1) : actions.proceed());
  const addInvestment = () => {
    // Falls back to 0 and does not rise, so going off to add ETFs is no order to take what is half
    // typed.
    setCommits(0);
    actions.onPressAddInvestment();
  };
  // Runs straight from the back button when nothing has changed, and from the popup otherwise;
  // closing a popup that is not open does no harm.
  const leave = () => {
    setAsking(false);
    setCommits(0);
    actions.navigateGoBack();
  };

  const renderContent = () => {
    // Failure is looked at before readiness. The other way round, a failed load that never became
    // ready would show bones and no way to retry.
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    if (!isReady) return <RowsSkeleton />;
    if (isEmpty)
      return <NoEtfs text={texts.empty_text} ctaText={texts.add_etf_cta} onPress={addInvestment} />;
    // `setEditedValue` is given the counter itself, not a setter, while `setEditModeToggle` is how
    // the cards report that an input is open. `CartComposition` draws nothing as long as the
    // shares break a rule.
    return (
      <>
        <ZUITextView variant="Body2-Reg" color="B03">
          {texts.cart_description_text}
        </ZUITextView>
        <View style={styles.links}>
          <ZUITextButton icon={Plus} iconAlignment="left" onPress={addInvestment}>
            {texts.add_etf_cta}
          </ZUITextButton>
          {isEdited && (
            <ZUITextButton onPress={() => dispatch(splitCartEvenly())}>
              {texts.split_evenly_cta}
            </ZUITextButton>
          )}
        </View>
        <EtfCard
          portfolioType={CART.portfolioType}
          isThemeDark={isThemeDark}
          isEditComposition={isEditComposition}
          setEditModeToggle={setTyping}
          setEditedValue={commits}
        />
        <CartComposition />
      </>
    );
  };

  // The button is there only for a cart that is ready and has ETFs, so `confirm` cannot be pressed
  // while loading or on an empty page. The popup sits inside the `ThemeScope` to share the page's
  // theme.
  return (
    <ThemeScope isDark={isThemeDark}>
      <BuilderPage
        title={texts.cart_caption}
        onBack={actions.hasChanges ? () => setAsking(true) : leave}
        footer={
          isReady &&
          !isEmpty && (
            <ConfirmButton
              scope={actions.isLive ? SCOPES.UPDATE_PORTFOLIO : SCOPES.CONTINUE}
              portfolioType={portfolioType}
              showLoader={actions.isSubmitting}
              onButtonPress={confirm}
            />
          )
        }
      >
        {renderContent()}
        <LeavePopup
          isVisible={isAsking}
          text={texts.lose_your_changes_text}
          onLeave={leave}
          onStay={() => setAsking(false)}
        />
      </BuilderPage>
    </ThemeScope>
  );
}

/**
 * Uses nothing from the theme, so a constant outside the component will do in place of
 * `makeStyles`.
 */
const styles = {
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
} as const;
