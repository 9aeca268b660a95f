/*
 * Explains in three steps how a portfolio of one's own is built, and leads on to the ETF
 * categories. The component is drawn either on its own route or inside another page, and tells the
 * two apart by the route's name. Inside another page it begins a new build, so it empties the
 * builder when it mounts and has the suitability checked. On its own route it keeps the ETFs that
 * are already ticked. Leaving empties the builder in both places, after a question if there is a
 * selection to lose.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { createDrawing } from '@/assets/vectors/createDrawing';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as pie from '@/forms-charts/icons/phosphor/chart-pie-slice';
import * as checks from '@/forms-charts/icons/phosphor/list-checks';
import * as plant from '@/forms-charts/icons/phosphor/plant';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { SCOPES } from '@/wealth/information/scopes';

import { BuilderPage } from './BuilderPage';
import { selectCustomType } from './cart/selectors';
import { clearBuilder } from './cart/thunks';
import { ConfirmButton } from './ConfirmButton';
import { dropBuilder } from './dropBuilder';
import { IconTile } from './IconTile';
import { LeavePopup } from './LeavePopup';
import { useSelection } from './useSelection';

/**
 * The first entry of each pair is the key into `texts.steps` as well as the React key, so a step
 * added here needs its texts under the same name. The order is that of the page.
 */
const STEPS = [
  ['choose', createIcon(checks.regular, phosphor)],
  ['allocate', createIcon(pie.regular, phosphor)],
  ['invest', createIcon(plant.regular, phosphor)],
] as const;

/** A pie whose last slice is being put in. */
const PieDrawing = createDrawing(
  [56, 62, 12],
  [
    ['M98 98V58a40 40 0 0 0-28.3 68.3z', 'primaryPrimary'],
    ['M98 98l-28.3 28.3A40 40 0 0 0 138 98z', 'primaryOnFixedVariant'],
    ['M106 90V50a40 40 0 0 1 40 40z', 'B08'],
  ],
);

interface CustomPortfolioIntroProps {
  /** How the page that carries it goes back. */
  goBack?: () => void;
}

/** Says how a portfolio of one's own is built. A page of its own, and what the add-portfolio page shows for the type. */
export function CustomPortfolioIntro({ goBack }: CustomPortfolioIntroProps) {
  const styles = useStyles();
  const texts = useTranslations().custom_portfolio_intro;
  const { sourceScreen, checkSuitability, isKidsFlow, withdrawingPortfolioId } = useParams(
    Routes.CUSTOM_PORTFOLIO_INTRO,
  );
  // `useRoute` gives the route of the screen that this is drawn in. Carried by another page, the
  // name is that page's and the flag is true; opened as the intro itself, it is false.
  const isNewPortfolio = useRoute().name !== Routes.CUSTOM_PORTFOLIO_INTRO;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const portfolioType = useAppSelector(selectCustomType);
  const { hasSelection } = useSelection();
  const [isAsking, setAsking] = useState(false);

  // The last portfolio that was built or changed has left its ETFs behind.
  useEffect(() => {
    // The intro's own route is left out because `AddEtf` comes back to it in the edit flow without
    // clearing. Emptying the builder here would throw that cart away.
    if (isNewPortfolio) dispatch(clearBuilder());
  }, [dispatch, isNewPortfolio]);

  // Serves the back button when nothing is ticked, and the popup's answer otherwise. The popup is
  // closed first, as the page that carries this one may stay on screen. That page's own `goBack`
  // wins over the navigator's.
  const leave = () => {
    setAsking(false);
    dispatch(clearBuilder());
    (goBack ?? navigation.goBack)();
  };

  // Whether going back asks first is settled anew on each render: it does as soon as one ETF is
  // ticked, and stops when the last tick is gone.
  return (
    <BuilderPage
      title={texts.title}
      onBack={hasSelection ? () => setAsking(true) : leave}
      footer={
        <ConfirmButton
          scope={SCOPES.CONTINUE}
          portfolioType={portfolioType}
          onButtonPress={() => {
            // Has to run before `navigate`, so that the categories open on the stack as
            // `dropBuilder` leaves it.
            if (isNewPortfolio) navigation.dispatch(dropBuilder);
            // A new portfolio sends `checkSuitability` as true whatever came in. On the intro's
            // own route the value goes on as it was received, undefined included.
            navigation.navigate(Routes.ADD_ETF, {
              sourceScreen,
              // What the onboarding has checked was the type, not yet a mix.
              checkSuitability: isNewPortfolio || checkSuitability,
              isKidsFlow,
              withdrawingPortfolioId,
            });
          }}
        />
      }
    >
      <View style={styles.lead}>
        <PieDrawing />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.caption}>
          {texts.caption}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.description}>
          {texts.description_text}
        </ZUITextView>
      </View>
      {STEPS.map(([step, icon]) => (
        <View key={step} style={styles.step}>
          <IconTile icon={icon} />
          <View style={styles.words}>
            <ZUITextView variant="Sub3-Semi">{texts.steps[step].title_text}</ZUITextView>
            <ZUITextView variant="Body2-Reg" color="B03">
              {texts.steps[step].description_text}
            </ZUITextView>
          </View>
        </View>
      ))}
      <LeavePopup isVisible={isAsking} onLeave={leave} onStay={() => setAsking(false)} />
    </BuilderPage>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  lead: { alignItems: 'center', gap: spacing.s2, padding: spacing.s4 },
  caption: { marginTop: spacing.s4, textAlign: 'center' },
  description: { textAlign: 'center' },
  step: { flexDirection: 'row', gap: spacing.s4, paddingHorizontal: spacing.s2 },
  words: { flex: 1 },
}));
