/** A time in UTC as the chats have it: with microseconds. */
export const formatTime = (time: number, microseconds = 0) =>
  new Date(time).toISOString().replace('Z', `${String(microseconds % 1000).padStart(3, '0')}+00:00`)
