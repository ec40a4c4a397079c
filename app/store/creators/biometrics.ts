import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** A reading has reached the back end. Its type is one of `BiomarkerReadingType`. */
export const submitBiometricSuccess = creator(
  ActionType.SUBMIT_BIOMETRIC_SUCCESS,
  (biometricType: string) => ({ biometricType }),
)
