// The developer tools load together, and in test builds only: import this file nowhere but in devtools.ts.
export { CatalogueScreen } from './catalogue/CatalogueScreen';
export { UATLogin } from './environment/UATLogin';
export { DevMenuButtons } from './menu/DevMenuButtons';
export { DevOverlay } from './menu/DevOverlay';
export { AutomatedOnboarding } from './onboarding/AutomatedOnboarding';
export { NetworkLogging } from './views/NetworkLogging';
export { ResourceView } from './views/ResourceView';
export { SentCodes } from './views/SentCodes';
