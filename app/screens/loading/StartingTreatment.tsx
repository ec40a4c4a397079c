import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useRef } from 'react'
import { loadProfileIfPatient } from '../../actions/profile/loadProfileIfPatient'
import { transitionApplicantToPatient } from '../../actions/profile/transitionApplicantToPatient'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { useDispatch } from '../../store/hooks'

/**
 * Shown to an applicant who has started the treatment, while the back end hasn't confirmed yet that they are a patient now.
 * It first checks whether they have become one in the meantime. If not, "Try Again" sends the request once more.
 */
export const StartingTreatment = () => {
  const dispatch = useDispatch()
  /** Whether the person has pressed "Try Again". */
  const isPressed = useRef(false)
  const { tryAgain, ...load } = useLoad(() =>
    dispatch(isPressed.current ? transitionApplicantToPatient() : loadProfileIfPatient()),
  )
  const sendAgain = () => {
    isPressed.current = true
    tryAgain()
  }
  return (
    <LoadedPage {...load} tryAgain={sendAgain}>
      {null}
    </LoadedPage>
  )
}
