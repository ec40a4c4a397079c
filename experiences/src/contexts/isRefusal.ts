const REFUSAL_STATUSES: unknown[] = [400, 422]

/** Whether the enrollment portal has refused the content of a request. Sending the same again would fail again. */
export const isRefusal = (failure: { status?: unknown } | undefined) =>
  REFUSAL_STATUSES.includes(failure?.status)
