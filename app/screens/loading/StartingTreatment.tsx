import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { transitionApplicantToPatient } from '../../actions/profile/transitionApplicantToPatient'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { useDispatch } from '../../store/hooks'

/**
 * For an applicant who has started the treatment, as long as the back end hasn't agreed: perhaps the line is bad. It asks
 * once more, and again whenever the person wants to.
 */
export const StartingTreatment = () => {
  const dispatch = useDispatch()
  return <LoadedPage {...useLoad(() => dispatch(transitionApplicantToPatient()))}>{null}</LoadedPage>
}
