/**
 * For queries that are sent again after a change. Else one that is still on its way would answer for the new one, too, with
 * what was stored before.
 */
export const ALWAYS_ASKED = { queryDeduplication: false }
