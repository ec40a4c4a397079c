// The steps of an applicant. Each step is a card on Today, which the back end calls an "action". The back end itself assigns the
// first steps. The app assigns the last two, the lab work and the visit to a provider: see `nextEnrollmentActions.ts`.
//
// Short names of the enrollment, here and elsewhere:
//
// | name        | what it means                                                                          |
// | ----------- | -------------------------------------------------------------------------------------- |
// | IC          | the call with an enrollment advisor ("intake call")                                    |
// | HP          | the video visit to a provider. In the name of one function it is "CIC"                 |
// | deployment  | the employer or health plan through which an applicant has come, with a key of its own |
// | DTP         | the deployment of people who come by themselves ("direct to patient")                  |
// | control     | the enrollment as it was at first, without a card for the visit                        |
// | streamlined | any newer enrollment. The call is optional in some variants of it (`featureFlags.ts`)  |

import { actionContentIds, seriesContentIds } from '../contentIds'

// The steps, by the names ("slugs") of their actions.
export const ROVIVI_INFO_ACTION = 'complete-health-info'
export const INSURANCE_ACTION = 'add-your-insurance-information'
export const SCHEDULE_IC_ACTION = 'connect-with-an-enrollment-advisor'
export const LABS_ACTION = 'start-your-labwork'
export const OPTIONAL_LABS_ACTION = 'optionally-start-your-labwork'
export const SCHEDULE_HP_ACTION = 'meet-with-a-zelto-provider'

// Series of articles for applicants.
export const GET_STARTED_WITH_ZELTO_SERIES = 'get-started-with-zelto'
// Websites import it by this misspelt name.
export const BASICS_OF_BLOOD_GUCOSE_SERIES = 'the-basics-of-blood-glucose'
export const ABOUT_THE_ZELTO_TREATMENT_SERIES = 'about-the-zelto-treatment'

/** Each environment of the back end, such as "PRODUCTION", has ids of its own. Without a name, it is the local one. */
const idsIn = (idsByEnv: Record<string, Record<string, string>>, env = 'LOCALHOST') => idsByEnv[env]

/** Returns the ids of all actions by their slugs, or undefined if the environment is unknown. */
export const retrieveActionIdsByEnv = (env?: string) => idsIn(actionContentIds, env)
/** The same for the series. */
export const retrieveSeriesIdsByEnv = (env?: string) => idsIn(seriesContentIds, env)
/** Returns the id of one action. */
export const getContentId = (env: string | undefined, slug: string) => retrieveActionIdsByEnv(env)?.[slug]
