// What follows links. It loads behind the first screen.
export { brNavigate } from './brNavigate';
export { DeepLinkService } from './deepLinkService';
export { Links } from './Links';
