import { api } from 'App/services/api';
import type { PublicPromo } from 'App/services/records';
import { useEffect, useRef, useState } from 'react';

const ON_A_PAGE = 10;

interface PublicPromos {
  promos: PublicPromo[];
  isLoading: boolean;
  isFailed: boolean;
  hasMore: boolean;
}

/** The public promos, page by page as somebody scrolls. */
export function usePublicPromos() {
  const [state, setState] = useState<PublicPromos>({
    ...{ promos: [], isLoading: true, isFailed: false, hasMore: true },
  });
  const pages = useRef({ loaded: 0, last: 1, isLoading: false });

  const loadNext = async () => {
    // The end is reached again and again while a page is on its way: none may be left out or come twice.
    const { loaded, last, isLoading } = pages.current;
    if (isLoading || loaded >= last) return;
    pages.current.isLoading = true;
    setState((now) => ({ ...now, isLoading: true }));
    const answer = await api.getPublicPromos(loaded + 1, ON_A_PAGE);
    pages.current.isLoading = false;
    if (!answer.ok) return setState((now) => ({ ...now, isLoading: false, isFailed: true }));
    const { data, lastPage = 1 } = answer.data;
    pages.current = { loaded: loaded + 1, last: lastPage, isLoading: false };
    setState(({ promos }) => ({
      ...{ promos: [...promos, ...data], isLoading: false, isFailed: false },
      hasMore: loaded + 1 < lastPage,
    }));
  };
  useEffect(() => void loadNext(), []);

  return { ...state, loadNext };
}
