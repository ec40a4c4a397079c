/** The key under which the person's recent searches in the assistant are stored on the device. */
export const RECENT_SEARCHES_KEY = 'assistantLastSearches'
