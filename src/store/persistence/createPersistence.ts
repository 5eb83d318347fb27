import type { Action, Middleware } from "@reduxjs/toolkit";

import { describeError } from "@/api/errors";

import { Actions } from "../action";
import { ActionType } from "../actionTypes";
import { restored } from "../rootReducer";
import type { AccountState, AppDispatch, AuthState, RootState } from "../rootState";
import { readAccount, writeAccount } from "./accountRecord";
import { RecordWriter } from "./RecordWriter";
import { whenReadingsAreDue } from "./whenIdle";
import { whenUnlocked } from "./whenUnlocked";

interface RecordStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export interface PersistenceOptions {
  storage: RecordStorage;
  secureStorage: RecordStorage;
  captureException: (error: unknown) => unknown;
  setAccessToken: (token: string) => void;
  /**
   * The large account record is written only when this resolves: between frames, and after `busy` has ended.
   */
  whenIdle: (busy: Promise<unknown>) => Promise<void>;
}

export interface Persistor {
  /** This turns true once both records have been read, and stays true. */
  isRestored(): boolean;
  subscribe(listener: () => void): () => void;
  /** Postpones writing the account until `busy` has ended. Changes made meanwhile are written afterwards. */
  writeAfter(busy: Promise<unknown>): void;
  /** Removes both records. Until the reset that follows, nothing is written any more. */
  purge(): Promise<void>;
}

const ACCOUNT_KEY = "root";
const AUTH_KEY = "auth";

/** Hubs and energy equipment measure all day. */
const MEASURED: readonly string[] = [ActionType.StreamSensor, ActionType.EchonetLiteState];

type Reading<Value> = { isReadable: boolean; value?: Value };

async function read<Value>(
  storage: RecordStorage,
  key: string,
  parse: (text: string) => Value,
): Promise<Reading<Value>> {
  try {
    const text = await whenUnlocked(() => storage.getItem(key));
    return { isReadable: true, value: text ? parse(text) : undefined };
  } catch (error) {
    console.error(`the stored "${key}" can't be used:`, describeError(error));
    return { isReadable: false };
  }
}

/** Keeps the account and the login across launches. */
export function createPersistence(options: PersistenceOptions) {
  const { storage, secureStorage, captureException, setAccessToken, whenIdle } = options;
  const accountWriter = new RecordWriter(() => whenIdle(busy));
  const authWriter = new RecordWriter();
  const listeners = new Set<() => void>();
  let busy: Promise<unknown> = Promise.resolve();
  let endWaits = () => {};
  const untilLogout = () => new Promise<void>((resolve) => (endWaits = resolve));
  let nextLogout = untilLogout();
  let isDone = false;
  let isPurged = false;
  let areReadingsWaiting = false;

  async function saveAccount(account: AccountState): Promise<void> {
    try {
      await storage.setItem(ACCOUNT_KEY, writeAccount(account));
    } catch (error) {
      captureException(error);
    }
  }

  async function saveAuth({ isRestored: _marker, ...auth }: AuthState): Promise<void> {
    try {
      await secureStorage.setItem(AUTH_KEY, JSON.stringify(auth));
    } catch (error) {
      console.error("the login is not stored:", describeError(error));
    }
  }

  /** Readings can arrive many times a second, so they are saved in batches instead of one by one. */
  async function saveReadings(getState: () => RootState): Promise<void> {
    if (areReadingsWaiting) return;
    areReadingsWaiting = true;
    await whenReadingsAreDue();
    areReadingsWaiting = false;
    if (!isPurged) await accountWriter.write(() => saveAccount(getState().account));
  }

  const middleware: Middleware<object, RootState> = (store) => (next) => (action) => {
    const before = store.getState();
    const result = next(action);
    const after = store.getState();
    const { type } = action as Action;
    const isReset = type === ActionType.Reset;
    if (isReset) isPurged = false;
    if (isPurged || isRestoring(before, after)) return result;

    const isChanged = (key: "account" | "auth") => isReset || before[key] !== after[key];
    if (after.isAccountRestored && isChanged("account")) {
      if (MEASURED.includes(type)) void saveReadings(() => store.getState());
      else void accountWriter.write(() => saveAccount(after.account));
    }
    if (after.auth.isRestored && isChanged("auth")) void authWriter.write(() => saveAuth(after.auth));
    return result;
  };

  async function restore(dispatch: AppDispatch): Promise<void> {
    const reading = read(storage, ACCOUNT_KEY, readAccount);
    const auth = await read(secureStorage, AUTH_KEY, (text) => JSON.parse(text) as AuthState);
    dispatch(restored("auth", auth.value));
    const account = await reading;
    // An interrupted logout can leave the account stored without its login, and such an account is not
    // restored.
    const isLeftOver = auth.isReadable && !auth.value?.accessToken;
    dispatch(restored("account", isLeftOver ? undefined : account.value));
    if (auth.value?.accessToken) setAccessToken(auth.value.accessToken);
    dispatch(Actions.Restore());
    isDone = true;
    for (const listener of listeners) listener();
  }

  async function remove(writer: RecordWriter, from: RecordStorage, key: string): Promise<void> {
    let failure: { error: unknown } | undefined;
    await writer.write(async () => {
      try {
        await from.removeItem(key);
      } catch (error) {
        failure = { error };
      }
    });
    if (failure) throw failure.error;
  }

  const persistor: Persistor = {
    isRestored: () => isDone,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    writeAfter(work) {
      busy = Promise.race([work, nextLogout]);
    },
    async purge() {
      isPurged = true;
      // On a slow network the page would stay empty until the refresh has ended.
      endWaits();
      nextLogout = untilLogout();
      // The login is removed first, because an account without a login is never restored.
      await remove(authWriter, secureStorage, AUTH_KEY);
      await remove(accountWriter, storage, ACCOUNT_KEY);
    },
  };

  return { middleware, persistor, restore };
}

const isRestoring = (before: RootState, after: RootState): boolean =>
  before.isAccountRestored !== after.isAccountRestored || before.auth.isRestored !== after.auth.isRestored;
