import { createSharedValue } from '@zelto/experiences/contexts/createSharedValue'
import {
  type EnrollmentContextValue,
  EnrollmentDefaults,
} from '@zelto/experiences/contexts/EnrollmentContext'
import { useMemo, useState } from 'react'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { sessionCheck } from '../../actions/sessionCheck'
import { type Dispatch } from '../../store/actions'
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

type Value = EnrollmentContextValue

/** The websites know more of an applicant than the app. */
const {
  labsRequirement: _labsRequirement,
  isRetrievingFlags: _isRetrievingFlags,
  ...defaults
} = EnrollmentDefaults

/** They change only the fields that are given. */
const settersOf = (dispatch: Dispatch): Partial<Value> => ({
  setUser: user => void dispatch(setEnrollmentUser(user ?? undefined)),
  setEarlyQualification: task => void dispatch(setEnrollmentEarlyQualification(task ?? undefined)),
  setRoviviHistory: task => void dispatch(setEnrollmentRoviviHistory(task ?? undefined)),
  setOpsTasks: tasks => void dispatch(setEnrollmentOpsTasks(tasks ?? undefined)),
  setEnrollmentStatus: status => void dispatch(setEnrollmentStatus(status ?? undefined)),
  setSteps: steps => void dispatch(setEnrollmentSteps(steps)),
})

export const useProvideEnrollment = (): Value => {
  const dispatch = useDispatch()
  const data = useSelector(selectEnrollmentData)
  const steps = useSelector(selectSteps)
  const [isContextLoaded, setContextLoaded] = useState(false)
  const operations = useMemo(() => {
    const isSameSession = dispatch((_dispatch, getState) => sessionCheck(getState))
    return {
      ...settersOf(dispatch),
      statusRetriever: async () => {
        // A flow may ask a moment after its screen has gone, and so after a logout.
        if (!isSameSession()) return
        await dispatch(loadEnrollmentStatuses())
        setContextLoaded(true)
      },
    }
  }, [dispatch])
  return useMemo(
    () => ({
      ...defaults,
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

/** How far the applicant has come. All screens see the same, since the store keeps it. */
export const [EnrollmentContext, EnrollmentProvider, useEnrollmentContext] = createSharedValue(
  defaults as Value,
  useProvideEnrollment,
)
