import { type RestClient } from '@zelto/components/context/clients'
import { messages } from '@zelto/translations/enrollment'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { useEffect, useReducer, useRef } from 'react'
import { type HttpError } from '../insurance/HttpError'
import { isCard, readCard } from './readCard'
import { advance, type Photos, type Press, start } from './scannerFlow'
import { photoForm, submissionForm } from './scannerForms'

export interface ScannerOptions {
  client: RestClient
  /** The data has to be typed: there are neither links nor photos. */
  forceManualInput?: boolean
  /** The card to start from. */
  initialInsurance?: InsuranceCard
  /** The flow is part of the health history. */
  isInRoviviHistory?: boolean
  /** Called after a submission that worked, and when the person skips it. */
  onCompletion: () => void
  /** Called when the person types the data in place of a scan. */
  onSwitchToManualInsurance?: () => void
  onSkipInsurance?: () => void
}

/** A lost line, for example, has no words for people. */
const textOf = (failure: unknown) =>
  (failure as Partial<HttpError> | undefined)?.messageDescriptor ?? messages.apiError

/** Frees the memory of a photo as soon as the flow no longer has it. */
const useRelease = (photo: string) =>
  useEffect(
    () => () => {
      if (photo) URL.revokeObjectURL(photo)
    },
    [photo],
  )

/** Takes the person through the screens, and sends what they photograph and enter. */
export const useInsuranceScanner = ({
  client,
  forceManualInput = false,
  initialInsurance,
  isInRoviviHistory = false,
  ...host
}: ScannerOptions) => {
  const [scanner, tell] = useReducer(advance, undefined, () => start(forceManualInput, initialInsurance))
  if (scanner.isForced !== forceManualInput) tell({ type: 'force', isForced: forceManualInput })
  const { photos } = scanner
  useRelease(photos.front)
  useRelease(photos.back)
  const latestHost = useLatest(host)
  const isUnmounted = useIsUnmounted()
  const isSubmitting = useRef(false)

  const follow = (press: Press) => tell({ type: 'press', press })

  const scan = async (taken: Photos) => {
    tell({ type: 'scan' })
    let isRead = false
    try {
      const form = await photoForm(taken)
      isRead = true
      const answer = await client.post('/insurance_card', form)
      if (!isCard(answer)) throw new Error('The answer is no card')
      tell({ type: 'scanned', photos: taken, card: readCard(answer) })
    } catch (failure) {
      tell({ type: 'scanFailed', photos: taken, error: textOf(failure), isRead })
    }
  }

  return {
    ...scanner,
    follow,
    switchToManual: (press: Press) => {
      follow(press)
      host.onSwitchToManualInsurance?.()
    },
    skip: () => {
      // It is too late for that once the data is on its way.
      if (isSubmitting.current) return
      follow('skip')
      host.onCompletion()
      host.onSkipInsurance?.()
    },
    /** Gives whether it has worked. */
    sendLink: async (phoneNumber: string) => {
      tell({ type: 'sendLink' })
      try {
        await client.post('/insurance_collection_sms', { phoneNumber })
        tell({ type: 'linkSent' })
        return true
      } catch (failure) {
        tell({ type: 'linkFailed', error: textOf(failure) })
        return false
      }
    },
    takePhoto: (side: keyof Photos, photo: string) => {
      const taken = { ...photos, [side]: photo }
      tell({ type: 'takePhotos', photos: taken })
      if (taken.front && taken.back) void scan(taken)
    },
    retakePhotos: () => tell({ type: 'retakePhotos' }),
    review: (card: InsuranceCard) => tell({ type: 'review', card }),
    selectPrimary: (answer: string) => tell({ type: 'selectPrimary', answer }),
    /** Gives whether it has worked. Does nothing while another submission runs. */
    submit: async (card: InsuranceCard) => {
      if (isSubmitting.current) return false
      isSubmitting.current = true
      tell({ type: 'submit', card })
      let isRead = false
      try {
        const form = await submissionForm(photos, card)
        isRead = true
        await client.post('/insurance_info', form)
      } catch (failure) {
        tell({ type: 'submissionFailed', error: textOf(failure), isRead })
        return false
      } finally {
        isSubmitting.current = false
      }
      if (isUnmounted()) return true
      tell({ type: 'submitted', isInRoviviHistory })
      latestHost.current.onCompletion()
      return true
    },
  }
}
