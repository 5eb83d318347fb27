/**
 * A report tells only a failure's name, message and stack. A failure may carry the whole request with it, and
 * with that the user's token and e-mail address.
 */
export function toException(failure: unknown): { type: string; value: string; stack?: string } {
  if (!(failure instanceof Error)) return { type: "Error", value: typeof failure };
  const { name, message, stack } = failure;
  // A parser's message quotes the text that it could not read, which may be the stored login.
  if (failure instanceof SyntaxError) return { type: name, value: "" };
  return { type: name, value: message, ...(stack && { stack }) };
}
