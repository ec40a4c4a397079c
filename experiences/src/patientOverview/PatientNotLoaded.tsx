/*
 * Tells staff, in a heading, that the patient's details couldn't be retrieved.
 */
import { Heading4 } from '@zelto/components/text/textFamily'

const TEXT = 'Patient Details Could Not Be Retrieved. Please Try Again'

export const PatientNotLoaded = () => <Heading4 message={TEXT} />
