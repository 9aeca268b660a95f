// What loads together when the walkthrough is first seen, on the welcome screen or on a page of its own.
export { ProductWalkthroughPage } from './ProductWalkthroughPage';
export { ProductWalkthroughScreen } from './ProductWalkthroughScreen';
