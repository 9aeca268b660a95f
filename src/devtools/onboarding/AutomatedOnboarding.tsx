/*
 * Renders the container without props, as all state lies there.
 */
import { AutomatedOnboardingContainer } from './AutomatedOnboardingContainer';

export const AutomatedOnboarding = () => <AutomatedOnboardingContainer />;
