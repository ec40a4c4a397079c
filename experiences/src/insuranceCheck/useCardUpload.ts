import { messages } from '@zelto/translations/messages'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { useRef } from 'react'
import { type Check } from './checkState'
import { type useSaves } from './useSaves'

/** After so many failures the check goes on without the photos. */
const MOST_FAILURES = 3

/** Sends the photos of the card, which people at the programme look into. */
export const useCardUpload = ({ change }: Check, { saveImages }: ReturnType<typeof useSaves>) => {
  const { run, isRunning } = useOneAtATime()
  const failures = useRef(0)
  return {
    isUploadingImages: isRunning,
    postImages: (front: File, back?: File) =>
      run(async () => {
        change(before => ({ ...before, notice: undefined }))
        try {
          await saveImages(front, back)
        } catch {
          failures.current++
          if (failures.current < MOST_FAILURES)
            return change(before => ({ ...before, notice: messages.issueUploadingCard }))
        }
        change(before => ({ ...before, stage: 'unsettled' }))
      }),
  }
}
