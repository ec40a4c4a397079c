import { createSharedValue } from '@zelto/experiences/contexts/createSharedValue'
import {
  type EnrollmentContextValue,
  EnrollmentDefaults,
} from '@zelto/experiences/contexts/EnrollmentContext'
import { useMemo, useState } from 'react'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { sessionCheck } from '../../actions/sessionCheck'
import { type StoreAction } from '../../store/actions'
import {
  setEnrollmentEarlyQualification,
  setEnrollmentOpsTasks,
  setEnrollmentRoviviHistory,
  setEnrollmentStatus,
  setEnrollmentSteps,
  setEnrollmentUser,
} from '../../store/creators/enrollment'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectEnrollmentData, selectSteps } from '../../store/slices/enrollment'
import { applicantStanding } from './applicantStanding'

/**
 * Functions that update the applicant's records in the store. Fields that the new record lacks keep their values. The portal
 * calls the basic information "early qualification", the health history "Rovivi history", and the tasks of its own staff "ops
 * tasks".
 */
const createSetters = (dispatch: (action: StoreAction) => void): Partial<EnrollmentContextValue> => ({
  setUser: user => dispatch(setEnrollmentUser(user ?? undefined)),
  setEarlyQualification: task => dispatch(setEnrollmentEarlyQualification(task ?? undefined)),
  setRoviviHistory: task => dispatch(setEnrollmentRoviviHistory(task ?? undefined)),
  setOpsTasks: tasks => dispatch(setEnrollmentOpsTasks(tasks ?? undefined)),
  setEnrollmentStatus: status => dispatch(setEnrollmentStatus(status ?? undefined)),
  setSteps: steps => dispatch(setEnrollmentSteps(steps)),
})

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
    const statusRetriever = async () => {
      if (!isSameSession()) return
      await dispatch(loadEnrollmentStatuses())
      setContextLoaded(true)
    }
    return { ...createSetters(dispatchInSession), statusRetriever }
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
 * How far the applicant has come with the enrollment, for the app's screens and for the flows that it shares with the
 * websites. Each screen has a provider of its own, but all of them read the same records from the store.
 */
export const [EnrollmentContext, EnrollmentProvider, useEnrollmentContext] = createSharedValue(
  EnrollmentDefaults,
  useProvideEnrollment,
)
