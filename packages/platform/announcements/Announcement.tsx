import { useAnnounced } from '.'

/** Has screen readers announce each new text, after what they are just saying. Nothing is visible. */
export const Announcement = ({ text }: { text: string }) => {
  useAnnounced(text)
  return null
}
