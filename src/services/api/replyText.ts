const textOf = (value: unknown): string | undefined =>
  typeof value === 'string' && value !== '' ? value : undefined;

/** What to tell the customer about a refused reply or a failed request. Logs show it, never the
 * error itself, which may hold a token or a card. */
export function replyText(replyOrError: unknown, fallback: string): string {
  if (typeof replyOrError !== 'object' || replyOrError === null) {
    return textOf(replyOrError) ?? fallback;
  }
  const {message_en, errorString, message} = replyOrError as Record<string, unknown>;
  return textOf(message_en) ?? textOf(errorString) ?? textOf(message) ?? fallback;
}

/** Some routes refuse inside an answer with a success status. */
export function isRefused(reply: {status?: unknown; success?: unknown}): boolean {
  return reply.success === false || (reply.status !== undefined && Number(reply.status) !== 200);
}
