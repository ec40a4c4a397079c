import { BIOMARKERS } from '../readings/biomarkers'
import { openModal } from './operations'
import { type ADD_GLUCOSE_ID } from './screenIds'
import { type PropsOf } from './screenProps'

/** The forms for all kinds of readings have the same properties. */
type FormProps = PropsOf<typeof ADD_GLUCOSE_ID>

/** Opens the form for a kind of reading by its path, such as "glucose". Does nothing for other paths. */
export const navigateToAddBiomarkerModalUsingBiomarkerPath = (path: string, passProps?: FormProps) => {
  const biomarker = Object.values(BIOMARKERS).find(({ formId }) => formId === `/${path}`)
  return biomarker && openModal(biomarker.formId, passProps)
}

/** Opens the form for a kind of reading by the type of the task that asks for it. Does nothing for other tasks. */
export const navigateToAddBiomarkerModalUsingTaskType = (taskType: string, passProps?: FormProps) => {
  const biomarker = Object.values(BIOMARKERS).find(each => each.taskType === taskType)
  return biomarker && openModal(biomarker.formId, passProps)
}
