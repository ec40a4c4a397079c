import { createSharedValue } from '@zelto/experiences/contexts/createSharedValue'
import {
  type EnrollmentContextValue,
  EnrollmentDefaults,
} from '@zelto/experiences/contexts/EnrollmentContext'
import { useMemo, useState } from 'react'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { sessionCheck } from '../../actions/sessionCheck'
import { type StoreAction } from '../../store/actions'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectEnrollmentData, selectSteps } from '../../store/slices/enrollment'
import { applicantStanding } from './applicantStanding'
import { createRecordSetters } from './recordSetters'

/**
 * The value of the app's `EnrollmentProvider`: the applicant's records from the store, what follows from them, and functions that
 * load or change them.
 */
export const useProvideEnrollment = (): EnrollmentContextValue => {
  const dispatch = useDispatch()
  const data = useSelector(selectEnrollmentData)
  const steps = useSelector(selectSteps)
  const [isContextLoaded, setContextLoaded] = useState(false)

  const operations = useMemo(() => {
    const isSameSession = dispatch((_dispatch, getState) => sessionCheck(getState))
    // A flow may get the response to a request only after a logout. By then, the store may have the records of another person.
    const dispatchInSession = (action: StoreAction) => {
      if (isSameSession()) dispatch(action)
    }
    const loadStatuses = async () => {
      if (!isSameSession()) return
      await dispatch(loadEnrollmentStatuses())
      setContextLoaded(true)
    }
    return { ...createRecordSetters(dispatchInSession), statusRetriever: loadStatuses }
  }, [dispatch])

  return useMemo(
    () => ({
      // For the fields that only websites fill.
      ...EnrollmentDefaults,
      ...data,
      ...applicantStanding(data),
      ...operations,
      steps,
      isPhoneVerified: !!data.user?.phoneVerified,
      isContextLoaded,
    }),
    [data, steps, operations, isContextLoaded],
  )
}

/**
 * The app's own context with the progress of an applicant's enrollment. The websites have another one with the same type of value, so that
 * both can give it to the flows that they share. Each screen has a provider of its own, but all of them read the same records from the store.
 */
export const [EnrollmentContext, EnrollmentProvider, useEnrollmentContext] = createSharedValue(
  EnrollmentDefaults,
  useProvideEnrollment,
)
