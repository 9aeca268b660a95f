import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { NotFoundScreen } from '@/app/errors/NotFoundScreen';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import type { ComponentsMap, StepProps } from './step';

const Stack = createNativeStackNavigator<ParamListBase>();

const OnboardingContainerTestIds = addPackage({ ONBOARDING_CONTAINER: 'onboarding-container' });

/** These stand beside the steps, not among them. */
const outside: RouteName[] = [
  OnboardingRoutes.ONBOARDING_CONTAINER,
  OnboardingRoutes.PRODUCT_INTRO,
  OnboardingRoutes.PRODUCT_WALKTHROUGH,
  OnboardingRoutes.SINGPASS,
];

export interface StepScreenProps {
  step: ComponentType<StepProps>;
  route: { name: RouteName; params?: Record<string, unknown> };
  navigation: NativeStackNavigationProp<ParamListBase>;
}

interface StepStackProps {
  components: ComponentsMap;
  /** Screens of other features that are steps of this flow. In others the same route opens above the onboarding. */
  borrowed?: readonly RouteName[];
  /** Screens that need no frame. */
  bare?: readonly { name: string; component: ComponentType }[];
  /** For whoever comes without naming a step; else the first bare screen. */
  initialRouteName?: RouteName;
  children: (props: StepScreenProps) => ReactNode;
}

/** The screens of a flow. Only their configuration leads back, so there is no gesture for it. */
export function StepStack({
  components,
  borrowed = [],
  bare = [],
  initialRouteName,
  children,
}: StepStackProps) {
  const { colors } = useTheme();
  const steps = new Map(components.map(({ sourceScreen, component }) => [sourceScreen, component]));
  const names = [...new Set([...borrowed, ...Object.values(OnboardingRoutes)])];
  return (
    <View testID={OnboardingContainerTestIds.ONBOARDING_CONTAINER} style={{ flex: 1 }}>
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={({ route: { params = {} } }) => ({
          headerShown: false,
          gestureEnabled: false,
          animation: 'slide_from_right',
          animationTypeForReplace:
            'isPreviousScreen' in params && params.isPreviousScreen ? 'pop' : 'push',
          contentStyle: { backgroundColor: colors.G01 },
        })}
      >
        {bare.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
        {names
          .filter((name) => !outside.includes(name))
          .map((name) => (
            <Stack.Screen key={name} name={name}>
              {({ route, navigation }) =>
                children({
                  // A link may name a step that only others take.
                  step: steps.get(name) ?? NotFoundScreen,
                  route: route as StepScreenProps['route'],
                  navigation,
                })
              }
            </Stack.Screen>
          ))}
      </Stack.Navigator>
    </View>
  );
}
