/**
 * For queries that are sent again after a change. By default the client sends no second one while the first is on its way, and
 * gives both the same answer: what was stored before the change.
 */
export const ALWAYS_SENT = { queryDeduplication: false }
