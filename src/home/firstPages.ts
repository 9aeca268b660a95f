// What Singapore and Hong Kong see first after the login.
export { CommonHomeScreen } from './combined/CommonHomeScreen';
export { CommonHomeContainerHK } from './hong-kong/CommonHomeContainerHK';
