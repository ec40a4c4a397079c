import { type MessageDescriptor } from '@zelto/translations/message'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { useRef } from 'react'
import { TOAST_MESSAGES } from './constants'
import { Stage } from './Stage'

/** After so many failed uploads the next one is the last. */
const MOST_RETRIES = 2

/** Sends the photos of the card. After the third failure the check goes on without them. */
export const useCardUpload = (
  saveImages: (front: File, back?: File) => Promise<unknown>,
  setStage: (stage: Stage) => void,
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
          if (failures.current < MOST_RETRIES) {
            failures.current++
            return setNotice(TOAST_MESSAGES.uploadImage)
          }
        }
        setStage(Stage.INELIGIBLE)
      }),
  }
}
