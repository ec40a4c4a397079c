/** Where a client store keeps the last search terms of the assistant. */
export const RECENT_SEARCHES_KEY = 'assistantLastSearches'
