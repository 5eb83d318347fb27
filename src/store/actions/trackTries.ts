import { APIClientUnknownError } from "@/api/errors";
import { isObject, type JsonObject } from "@/model/json";

import type { AppThunk, RootState } from "../rootState";
import { WrappedError } from "./failures";

interface Kind<Made> {
  fetch: () => AppThunk<Promise<unknown>>;
  select: (state: RootState) => readonly Made[];
  /** The texts of two records are equal when the user has put the same into both. */
  contentOf: (record: Made) => string;
}

/**
 * Keeps the tries of one form from making a second record, since a request without an answer may have been
 * carried out. Only a record with the whole content of such a try counts as its result: any other is somebody
 * else's.
 */
export function trackTries<Made extends { id?: string }>({ fetch, select, contentOf }: Kind<Made>) {
  const unanswered = new Set<string>();
  let earlier = new Set<string | undefined>();

  const findMade = (): AppThunk<Promise<Made | undefined>> => async (dispatch, getState) => {
    if (unanswered.size > 0) await dispatch(fetch());
    else earlier = new Set(select(getState()).map(({ id }) => id));
    return select(getState()).find((one) => !earlier.has(one.id) && unanswered.has(contentOf(one)));
  };

  async function track<Answer>(record: Made, request: Promise<Answer>): Promise<Answer> {
    try {
      return await request;
    } catch (failure) {
      const cause = failure instanceof WrappedError ? failure.error : failure;
      if (cause instanceof APIClientUnknownError) unanswered.add(contentOf(record));
      throw failure;
    }
  }

  return { findMade, track };
}

/**
 * The cloud adds ids to the parts of a stored record, the user to a location that names nobody, and the present
 * state to each hub and appliance.
 */
function withoutAdditions(key: string, value: unknown): unknown {
  if (key === "users") return undefined;
  return isObject(value) && value.id ? value.id : value;
}

export const toContent = (settings: unknown[], parts: readonly { toJson(): JsonObject }[]): string =>
  JSON.stringify([settings, parts.map((part) => ({ ...part.toJson(), id: undefined }))], withoutAdditions);
