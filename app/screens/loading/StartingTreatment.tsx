import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useRef } from 'react'
import {
  loadProfileIfPatient,
  transitionApplicantToPatient,
} from '../../actions/profile/transitionApplicantToPatient'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { useDispatch } from '../../store/hooks'

/**
 * For an applicant who has started the treatment, as long as the back end hasn't agreed: perhaps the line is bad. It looks
 * whether they are a patient by now, and asks again whenever they want to.
 */
export const StartingTreatment = () => {
  const dispatch = useDispatch()
  const isPressed = useRef(false)
  const { tryAgain, ...load } = useLoad(() =>
    dispatch(isPressed.current ? transitionApplicantToPatient() : loadProfileIfPatient()),
  )
  const start = () => {
    isPressed.current = true
    tryAgain()
  }
  return (
    <LoadedPage {...load} tryAgain={start}>
      {null}
    </LoadedPage>
  )
}
