import { countPlaceholders, encodeForm, fillPath, type FormRecord, type Id } from "./encoding";
import type { HttpReply } from "./transport";

export interface Encoded {
  path: string;
  body?: string;
  contentType?: string;
}

/** The client turns each declared REST operation into a method. */
export interface Operation<Arguments extends unknown[], Result> {
  verb: "GET" | "POST";
  /** This template is the only form of a path that may go into logs and reports. */
  path: string;
  encode: (args: Arguments) => Encoded;
  read: (reply: HttpReply, args: Arguments) => Result;
  options: Options;
}

interface Options {
  headers?: Record<string, string>;
  as?: "bytes";
  /** Failures reach the caller unwrapped, even when the reply could not be read. */
  bareFailures?: boolean;
  /**
   * A link in an e-mail starts this request. After a network error it is retried at once, and if there is
   * still no reply it fails with the plain `HttpFailure`.
   */
  magicLink?: boolean;
}

type PathArguments<Path> = Path extends `${string}{${string}}${infer Rest}`
  ? [Id, ...PathArguments<Rest>]
  : [];
type FieldArguments<Names extends readonly string[]> = { -readonly [Index in keyof Names]: string };

/**
 * In this form the arguments fill the path's placeholders first and then the named fields, which are strings.
 */
interface Named<Path extends string, Names extends readonly string[], Result> extends Options {
  path: Path;
  ids?: undefined;
  query?: Names;
  form?: Names;
  json?: Names;
  result?: (body: unknown) => Result;
}

/**
 * In this form functions build the request from the arguments. The path's identifiers are the first
 * arguments, unless `ids` supplies them.
 */
interface Computed<Arguments extends unknown[], Result> extends Options {
  path: string;
  ids?: (...args: Arguments) => readonly Id[];
  query?: (...args: Arguments) => FormRecord;
  form?: (...args: Arguments) => FormRecord;
  json?: (...args: Arguments) => object;
  result?: (body: unknown, args: NoInfer<Arguments>) => Result;
}

const FORM = "application/x-www-form-urlencoded";
const JSON_TYPE = "application/json";

type Fill = ((...args: unknown[]) => object) | readonly string[] | undefined;

/**
 * Builds the fields to send, either with the declared function or from the arguments after the path's ids.
 */
function fill(source: Fill, args: unknown[], skipped: number): object | undefined {
  if (typeof source === "function") return source(...args);
  return source && Object.fromEntries(source.map((name, index) => [name, args[skipped + index]]));
}

interface AnyDeclaration extends Options {
  path: string;
  ids?: (...args: unknown[]) => readonly Id[];
  query?: Fill;
  form?: Fill;
  json?: Fill;
  result?: (body: unknown, args: unknown[]) => unknown;
}

function declare(verb: "GET" | "POST", declaration: AnyDeclaration): Operation<unknown[], unknown> {
  const { path, ids, query, form, json, result = (body) => body, ...options } = declaration;
  const count = countPlaceholders(path);
  return {
    verb,
    path,
    options,
    encode(args) {
      const filled = fillPath(path, ids ? ids(...args) : (args.slice(0, count) as Id[]));
      const asked = fill(query, args, count);
      const encoded = asked ? `${filled}?${encodeForm(asked as FormRecord)}` : filled;
      const [formRecord, jsonRecord] = [fill(form, args, count), fill(json, args, count)];
      if (formRecord) return { path: encoded, body: encodeForm(formRecord as FormRecord), contentType: FORM };
      if (jsonRecord) return { path: encoded, body: JSON.stringify(jsonRecord), contentType: JSON_TYPE };
      return { path: encoded };
    },
    read: (reply, args) => result(reply.data, args),
  };
}

type Declare = {
  <const Path extends string, const Names extends readonly string[] = [], Result = unknown>(
    declaration: Named<Path, Names, Result>,
  ): Operation<[...PathArguments<Path>, ...FieldArguments<Names>], Result>;
  <Arguments extends unknown[], Result = unknown>(
    declaration: Computed<Arguments, Result>,
  ): Operation<Arguments, Result>;
};

export const get = ((declaration: AnyDeclaration) => declare("GET", declaration)) as Declare;
export const post = ((declaration: AnyDeclaration) => declare("POST", declaration)) as Declare;

/**
 * The event stream reports a command's outcome under this id. There is none when the command is already done.
 */
type CommandEventId = string | undefined;

const eventIdOf = (reply: HttpReply): CommandEventId => reply.headers.get("x-tavelo-event-id") ?? undefined;

/**
 * Declares a command to a hub. The reply only accepts it and names the stream event that will bring the
 * outcome.
 */
export function command<Arguments extends unknown[], Result>(
  operation: Operation<Arguments, Result>,
): Operation<Arguments, [result: Result, eventId: CommandEventId]> {
  return { ...operation, read: (reply, args) => [operation.read(reply, args), eventIdOf(reply)] };
}

/** Declares a command whose reply holds nothing but the event's id. */
export function commandOnly<Arguments extends unknown[]>(
  operation: Operation<Arguments, unknown>,
): Operation<Arguments, CommandEventId> {
  return { ...operation, read: eventIdOf };
}
