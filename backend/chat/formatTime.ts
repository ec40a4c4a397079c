/** Formats a time as the chats need it: in UTC, with microseconds, such as "2026-03-02T08:30:00.000001+00:00". */
export const formatTime = (time: number, microseconds = 0) =>
  new Date(time).toISOString().replace('Z', `${String(microseconds % 1000).padStart(3, '0')}+00:00`)
