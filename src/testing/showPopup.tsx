import { type ComponentType, useState } from 'react';

import { getInitDetails } from '@/app/init/getInitDetails';
import { Routes } from '@/constants/routes';
import { updateUserLocalePreferences } from '@/localisation/store/slice';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';
import { fetchPortfolioContentData } from '@/wealth/catalogue/store/requests';
import { getPortfolioContentData } from '@/wealth/catalogue/store/selectors';
import { type Backend, createBackend } from '@backend/index';

import { renderScreen } from './renderScreen';
import { settle } from './settle';
import { logIn, storeOver } from './signIn';

interface HostProps {
  isVisible: boolean;
  selectedPortfolio: CatalogueEntry;
  onDismiss: (isDone?: boolean) => void;
  onSubmit: jest.Mock;
}

const destinations = [
  Routes.CALENDLY_WEBVIEW,
  Routes.COMPOSITION_PAGE,
  Routes.DIVIDEND_THEME_COMPOSITION_PAGE,
  Routes.DIVIDEND_YIELD,
  Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE,
  Routes.FORECAST_PAGE,
  Routes.PAST_RETURNS,
  Routes.WEBVIEW,
];

/** A pop-up about one entry of the account's catalogue, over a host that hides it when asked. */
export async function showPopup(
  account: string,
  type: string,
  Popup: ComponentType<HostProps>,
  prepare?: (backend: Backend) => void,
) {
  const backend = createBackend();
  const store = storeOver(backend);
  const { region } = backend.customer(account);
  store.dispatch(updateUserLocalePreferences({ countryCode: region }));
  await store.dispatch(getInitDetails({ appLocale: `en-${region}` }));
  await logIn(store, backend, account);
  store.dispatch(fetchUserInfoData());
  store.dispatch(fetchPortfolioContentData());
  await settle();
  const entry = getPortfolioContentData(store.getState())
    ?.data.flatMap(({ portfolios = [] }) => portfolios)
    .find(({ portfolioType }) => portfolioType === type);
  if (!entry) throw new Error(`${account} isn't offered ${type}.`);
  prepare?.(backend);

  const onDismiss = jest.fn();
  const onSubmit = jest.fn();
  const Host = () => {
    const [isVisible, setVisible] = useState(true);
    return (
      <Popup
        isVisible={isVisible}
        selectedPortfolio={entry}
        onSubmit={onSubmit}
        onDismiss={(...flag) => {
          onDismiss(...flag);
          setVisible(false);
        }}
      />
    );
  };
  renderScreen(store, Host, { destinations });
  await settle();
  return { entry, onDismiss, onSubmit };
}
