import { messages } from '@zelto/translations/messages'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { useRef } from 'react'
import { type CheckStore } from './checkState'

const MAX_FAILED_UPLOADS = 3

interface Options extends Pick<CheckStore, 'setState'> {
  /** Sends the photos to the portal. Rejects if that fails. */
  saveImages: (front: File, back?: File) => Promise<unknown>
}

/**
 * Uploads the photos of the insurance card. After that the applicant reads that people look into their insurance. They read
 * the same after the third failure, since the programme's staff can also do that without photos.
 */
export const useCardUpload = ({ setState, saveImages }: Options) => {
  const { run, isRunning } = useOneAtATime()
  const failedUploads = useRef(0)

  const showManualReview = () => setState(before => ({ ...before, stage: 'manualReview' }))

  return {
    isUploadingImages: isRunning,
    postImages: (front: File, back?: File) =>
      run(async () => {
        setState(before => ({ ...before, notice: undefined }))
        try {
          await saveImages(front, back)
        } catch {
          // `saveImages` has logged the failure.
          failedUploads.current++
          if (failedUploads.current < MAX_FAILED_UPLOADS)
            return setState(before => ({ ...before, notice: messages.issueUploadingCard }))
        }
        showManualReview()
      }),
  }
}
