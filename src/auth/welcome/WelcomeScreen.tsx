import { WelcomeContainer } from './WelcomeContainer';

/** The first screen of whoever has never logged in on this phone. */
export const WelcomeScreen = () => <WelcomeContainer />;
