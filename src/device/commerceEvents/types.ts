/** Events of the push vendor's own analytics, by its names. */
export type LogCommerceEvent = (
  name: string,
  parameters?: Record<string, unknown>,
) => Promise<void>;
