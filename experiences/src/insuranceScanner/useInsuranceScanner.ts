import { type RestClient } from '@zelto/components/context/clients'
import { messages } from '@zelto/translations/enrollment'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { useReducer, useRef } from 'react'
import { type HttpError } from '../insurance/HttpError'
import { isCard, completeCard } from './cardValues'
import { hasBothSides, scannerReducer, startScanner } from './scannerFlow'
import { photoForm, submissionForm } from './scannerForms'
import { type Photos } from './ScannerState'
import { isSwitchToManual, type Press } from './stageAfterPress'
import { useReleasedPhoto } from './useReleasedPhoto'

export interface ScannerOptions {
  client: RestClient
  /** Whether the card has to be entered by hand. Then there are neither photos nor links to a phone. */
  forceManualInput?: boolean
  /** The card with which the forms start. */
  initialInsurance?: InsuranceCard
  /** Whether the scanner is shown within the health history. */
  isInRoviviHistory?: boolean
  /** Called when the card was submitted or skipped. */
  onCompletion: () => void
  /** Called when the person decides to enter the card by hand instead of scanning it (`isSwitchToManual`). */
  onSwitchToManualInsurance?: () => void
  /** Called after `onCompletion` if the card was skipped. */
  onSkipInsurance?: () => void
}

/** The text to show for a failed request. Failures without one, such as a lost connection, get a general text. */
const errorMessage = (failure: unknown) =>
  (failure as Partial<HttpError> | undefined)?.messageDescriptor ?? messages.apiError

/** Holds the state of the insurance scanner, and sends its requests. Returns the state together with what the buttons do. */
export const useInsuranceScanner = ({
  client,
  forceManualInput = false,
  initialInsurance,
  isInRoviviHistory = false,
  ...currentCallbacks
}: ScannerOptions) => {
  const [state, dispatch] = useReducer(scannerReducer, { forceManualInput, initialInsurance }, startScanner)
  if (state.forceManualInput !== forceManualInput) dispatch({ type: 'manualInputForced', forceManualInput })

  const { photos } = state
  useReleasedPhoto(photos.front)
  useReleasedPhoto(photos.back)

  const callbacks = useLatest(currentCallbacks)
  const isUnmounted = useIsUnmounted()
  /** `state.isSubmitting` only changes with the next render. A second press may come earlier, so this changes at once. */
  const isSubmitRunning = useRef(false)

  /** Opens the screen to which a button leads (`stageAfterPress`). */
  const press = (button: Press) => {
    dispatch({ type: 'pressed', press: button })
    if (isSwitchToManual(state.stage, button)) callbacks.current.onSwitchToManualInsurance?.()
  }

  const scan = async (bothPhotos: Photos) => {
    // Stays false if the file of a photo can't be opened. The person then has to take another photo.
    let wasSent = false
    try {
      const form = await photoForm(bothPhotos)
      wasSent = true
      const response = await client.post('/insurance_card', form)
      if (!isCard(response)) throw new Error('The response is not a card')
      dispatch({ type: 'scanSucceeded', photos: bothPhotos, card: completeCard(response) })
    } catch (failure) {
      dispatch({ type: 'scanFailed', photos: bothPhotos, error: errorMessage(failure), wasSent })
    }
  }

  return {
    ...state,
    press,

    skip: () => {
      // During a submit it is too late to skip: the card will be stored.
      if (isSubmitRunning.current) return
      const { onCompletion, onSkipInsurance } = callbacks.current
      press('skip')
      onCompletion()
      onSkipInsurance?.()
    },

    /** Sends a link to the scanner to the person's phone. Resolves with whether that has worked. */
    sendLink: async (phoneNumber: string) => {
      dispatch({ type: 'linkRequested' })
      try {
        await client.post('/insurance_collection_sms', { phoneNumber })
        dispatch({ type: 'linkSent' })
        return true
      } catch (failure) {
        dispatch({ type: 'linkFailed', error: errorMessage(failure) })
        return false
      }
    },

    /** Adds a photo. Once there are photos of both sides, they are scanned. */
    addPhoto: (side: keyof Photos, photo: string) => {
      const newPhotos = { ...photos, [side]: photo }
      dispatch({ type: 'photosTaken', photos: newPhotos })
      if (hasBothSides(newPhotos)) void scan(newPhotos)
    },
    discardPhotos: () => dispatch({ type: 'photosDiscarded' }),

    confirmCard: (card: InsuranceCard) => dispatch({ type: 'cardConfirmed', card }),
    answerPrimary: (answer: string) => dispatch({ type: 'primaryAnswered', answer }),

    /** Submits the card and the photos. Resolves with whether that has worked. Only one submit runs at a time. */
    submit: async (card: InsuranceCard) => {
      if (isSubmitRunning.current) return false
      isSubmitRunning.current = true
      dispatch({ type: 'submitStarted', card })
      // Stays false if the file of a photo can't be opened. The next submit then goes without photos.
      let wasSent = false
      try {
        const form = await submissionForm(photos, card)
        wasSent = true
        await client.post('/insurance_info', form)
      } catch (failure) {
        dispatch({ type: 'submitFailed', error: errorMessage(failure), wasSent })
        return false
      } finally {
        isSubmitRunning.current = false
      }

      // If the website has removed the scanner during the request, it doesn't expect `onCompletion` any more.
      if (isUnmounted()) return true
      dispatch({ type: 'submitSucceeded', isInRoviviHistory })
      callbacks.current.onCompletion()
      return true
    },
  }
}
