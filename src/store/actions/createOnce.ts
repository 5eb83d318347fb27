import { APIClientUnknownError } from "@/api/errors";
import { isObject, type JsonObject } from "@/model/json";

import type { AppThunk, RootState } from "../rootState";
import { causeOf, isUnanswered } from "./failures";

interface Kind<Sent, Stored extends Sent> {
  fetch: () => AppThunk<Promise<unknown>>;
  select: (state: RootState) => readonly Stored[];
  /** The texts of two records are equal when the user has put the same into both. */
  contentOf: (record: Sent) => string;
}

/**
 * Lets one form create one record, however often the user saves it. A request without a reply may have been carried
 * out, so the cloud is asked what it holds before the failure is told, and again before the next try. Only a new
 * record with the whole content of a try counts as its result: any other is somebody else's.
 */
export function createOnce<Sent, Stored extends Sent & { id?: string }>({
  fetch,
  select,
  contentOf,
}: Kind<Sent, Stored>) {
  const unsure = new Set<string>();
  let earlier = new Set<string | undefined>();

  const findMade =
    (...contents: string[]): AppThunk<Promise<Stored | undefined>> =>
    async (dispatch, getState) => {
      await dispatch(fetch());
      return select(getState()).find((one) => !earlier.has(one.id) && contents.includes(contentOf(one)));
    };

  return <Answer>(
    record: Sent,
    create: AppThunk<Promise<Answer>>,
    update: (made: Stored) => AppThunk<Promise<unknown>>,
  ): AppThunk<Promise<Answer | Stored>> =>
    async (dispatch, getState) => {
      if (unsure.size === 0) earlier = new Set(select(getState()).map(({ id }) => id));
      const made = unsure.size > 0 ? await dispatch(findMade(...unsure)) : undefined;
      try {
        const saved = made ? await dispatch(update(made)).then(() => made) : await dispatch(create);
        // Whoever saves once more after a success wants a second one.
        unsure.clear();
        return saved;
      } catch (failure) {
        if (!(causeOf(failure) instanceof APIClientUnknownError)) throw failure;
        unsure.add(contentOf(record));
        if (!isUnanswered(failure)) throw failure;
        const found = await dispatch(findMade(contentOf(record))).catch(() => undefined);
        if (!found) throw failure;
        unsure.clear();
        return found;
      }
    };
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
