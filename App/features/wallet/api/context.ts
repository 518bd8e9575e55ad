import { createContext, useContext } from 'react';
import type { WalletApi } from './WalletApi';

const ApiContext = createContext<WalletApi | null>(null);

export const ApiProvider = ApiContext.Provider;

/** Null while nobody is signed in: then the screens ask for nothing. */
export const useApi = (): WalletApi | null => useContext(ApiContext);
