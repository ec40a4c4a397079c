/**
 * The Apollo `context` of queries that are repeated after a change. By default, Apollo joins a query with an identical one that
 * is still running. The repeated query would then get a response from before the change.
 */
export const WITHOUT_DEDUPLICATION = { queryDeduplication: false }
