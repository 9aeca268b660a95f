import { act } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import { fetchKycDetails, navigateToActOnboardingScreen } from '@/store/user/kycThunks';
import { setOnboardingProduct } from '@/store/user/slice';
import type { Position } from '@backend/world/customer/onboarding/position';

import { openAboveHome, type Prepare } from './openScreen';
import { settle } from './settle';

interface Options extends Omit<Position, 'step'> {
  /** Another screen of the onboarding than the one at which the step is entered. */
  route?: RouteName;
  params?: object;
  /** Gets the backend once the customer stands at the step. */
  prepare?: Prepare;
}

/** The app with the onboarding of `account` open at `step`; the steps before it have ordinary answers. */
export async function openStep(account: string, step: Position['step'], options: Options = {}) {
  const { route, params, prepare, ...road } = options;
  const { product } = road;
  const container = OnboardingRoutes.ONBOARDING_CONTAINER;
  const place: Prepare = (backend) => {
    backend.putAtStep(account, { step, ...road });
    prepare?.(backend);
  };
  return openAboveHome(account, container, place, async ({ dispatch }) => {
    act(() => {
      if (product) dispatch(setOnboardingProduct(product));
      dispatch(fetchKycDetails(undefined, undefined, true, step.startsWith('options'), product));
    });
    await settle();
    act(() => {
      if (route) show(route, params);
      else dispatch(navigateToActOnboardingScreen());
    });
  });
}

/** Another screen of the onboarding that is open. */
export async function openStepInstead(route: RouteName, params?: object) {
  act(() => show(route, params));
  await settle();
}

const show = (name: RouteName, params?: object) =>
  navigation.reset({
    routes: [
      { name: OnboardingRoutes.ONBOARDING_CONTAINER, state: { routes: [{ name, params }] } },
    ],
  });
