import { useAppSelector } from '@/store/hooks';
import { getGroupedPortfolios } from '@/store/portfolio/selectors';

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** A portfolio's status as the server names it for customers. */
export const useStatusTitle = (status: string) =>
  useAppSelector((state) => {
    const groups = Object.values(getGroupedPortfolios(state));
    // One that has been emptied since may still have its title in an earlier language.
    const bucket = groups
      .map((group) => group?.allPortfolios[status])
      .find((one) => one?.title && one.portfolios.length > 0);
    return bucket?.title ?? capitalise(status);
  });
