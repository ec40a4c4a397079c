import { useAnnounced } from '.'

/** Makes a screen reader say each new text, after what it is saying. Nothing is seen. */
export const Announcement = ({ text }: { text: string }) => {
  useAnnounced(text)
  return null
}
