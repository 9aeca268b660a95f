export { TradeContextInitialise } from './TradeContextInitialise';
export { WealthContextInitialise } from './WealthContextInitialise';
