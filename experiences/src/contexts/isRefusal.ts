const REFUSALS: unknown[] = [400, 422]

/** Whether the portal can't read what was sent. */
export const isRefusal = (failure: { status?: unknown } | undefined) => REFUSALS.includes(failure?.status)
