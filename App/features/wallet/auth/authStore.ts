import type { Shape } from 'App/base/shape';
import { parseRecord } from 'App/base/storedRecord';
import { secureStorage } from 'App/platform/storage';
import { User } from 'App/services/records';
import { AuthToken } from './authState';

/** The app's own sign-in writes the same entries. */
const TOKEN = '@AUTH/TOKEN';
const USER = '@USER/DATA';

async function read<T>(shape: Shape<T>, key: string): Promise<T | null> {
  return parseRecord(await secureStorage.get(key), shape);
}

/** Answers whether it has worked. */
async function attempt(change: Promise<void>): Promise<boolean> {
  try {
    await change;
    return true;
  } catch (error) {
    console.error('The stored sign-in could not be changed:', (error as Error).name);
    return false;
  }
}

const write = (key: string, value: object) => attempt(secureStorage.set(key, JSON.stringify(value)));

export const getToken = () => read(AuthToken, TOKEN);
export const setToken = (token: AuthToken) => write(TOKEN, token);
export const clearToken = () => attempt(secureStorage.remove(TOKEN));
export const getUser = () => read(User, USER);
export const setUser = (user: User) => write(USER, user);
export const clearUser = () => attempt(secureStorage.remove(USER));
