import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { useRef } from 'react'

/** After so many failures the check goes on without the photos. */
const MOST_FAILURES = 3

/** Sends the photos of the card. `onEnd` is called when people can look into them, or when they can't be sent. */
export const useCardUpload = (
  saveImages: (front: File, back?: File) => Promise<unknown>,
  onEnd: () => void,
  setNotice: (notice: MessageDescriptor | undefined) => void,
) => {
  const { run, isRunning } = useOneAtATime()
  const failures = useRef(0)
  return {
    isUploadingImages: isRunning,
    postImages: (front: File, back?: File) =>
      run(async () => {
        setNotice(undefined)
        try {
          await saveImages(front, back)
        } catch {
          failures.current++
          if (failures.current < MOST_FAILURES) return setNotice(messages.issueUploadingCard)
        }
        onEnd()
      }),
  }
}
