import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import type { EarlyQualificationTask, OpsTasks } from '@zelto/wire/enrollment'
import type { Person } from '../people'

/** A deployment is the contract under which people take part: that of their employer, or "direct to patient". */
type Deployment = NonNullable<OpsTasks['deployment']>

const deployment = (name: string, deploymentKey: string, overrides?: Partial<Deployment>): Deployment => ({
  deploymentKey,
  applicationDisplayName: name,
  eligibilityQualifications: ['type2', 'type2_with_meds_beyond_metformin'],
  isPrelaunch: false,
  isWaitlisted: false,
  isSoftWaitlisted: false,
  ...overrides,
})

/** The deployments of the sample employers, by the names that applicants choose from. */
export const EMPLOYERS: Record<string, Deployment> = {
  'Example Works': deployment('Example Works', 'exampleworksv1'),
  'Example Foods': deployment('Example Foods', 'examplefoodsv1', { isWaitlisted: true }),
  'Example Mills': deployment('Example Mills', 'examplemillsv1', { isPrelaunch: true }),
}

/** For people who pay for the treatment themselves. */
export const DIRECT_TO_PATIENT = deployment('Zelto', DTP_DEPLOYMENT_KEY, { eligibilityQualifications: [] })

/** The deployment of an applicant with these answers. Without a known employer, the person pays for the treatment. */
export const deploymentFor = ({ accessOption, coveringEmployer }: EarlyQualificationTask) =>
  (accessOption === 'covered' && EMPLOYERS[String(coveringEmployer)]) || DIRECT_TO_PATIENT

/** The key of the deployment under which a person takes part. Sample patients have only a profile, which names no employer. */
export const deploymentKeyOf = ({ enrollment, profile }: Person) =>
  enrollment?.opsTasks?.deployment?.deploymentKey ??
  (profile?.participantType === 'Individual' ? DTP_DEPLOYMENT_KEY : 'exampleworksv1')
