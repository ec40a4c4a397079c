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

type Value = EnrollmentContextValue

/** The websites know more of an applicant than the app. */
const {
  labsRequirement: _labsRequirement,
  isRetrievingFlags: _isRetrievingFlags,
  ...defaults
} = EnrollmentDefaults

/** They change only the fields that are given. */
const settersOf = (dispatch: (action: StoreAction) => void): Partial<Value> => ({
  setUser: user => dispatch(setEnrollmentUser(user ?? undefined)),
  setEarlyQualification: task => dispatch(setEnrollmentEarlyQualification(task ?? undefined)),
  setRoviviHistory: task => dispatch(setEnrollmentRoviviHistory(task ?? undefined)),
  setOpsTasks: tasks => dispatch(setEnrollmentOpsTasks(tasks ?? undefined)),
  setEnrollmentStatus: status => dispatch(setEnrollmentStatus(status ?? undefined)),
  setSteps: steps => dispatch(setEnrollmentSteps(steps)),
})

export const useProvideEnrollment = (): Value => {
  const dispatch = useDispatch()
  const data = useSelector(selectEnrollmentData)
  const steps = useSelector(selectSteps)
  const [isContextLoaded, setContextLoaded] = useState(false)
  const operations = useMemo(() => {
    const isSameSession = dispatch((_dispatch, getState) => sessionCheck(getState))
    // What a flow has sent may be answered after a logout. Nothing of it must reach the next person.
    return {
      ...settersOf(action => {
        if (isSameSession()) dispatch(action)
      }),
      statusRetriever: async () => {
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
