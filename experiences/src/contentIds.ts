// Most ids of the programme's own content, and keys of its deployments. Those of single articles are in `weekReports.ts` and
// `settings.ts` of the app.

/** The article that introduces the skills. */
export const INTRODUCTORY_ARTICLE_ID = 'learn-about-zeltolife'

/** What can be eaten, on one page. */
export const CHEAT_SHEET_ID = 'zelto-cheat-sheet'

/** The form of the help centre that asks what somebody thinks of the assistant. */
export const ASSISTANT_FEEDBACK_FORM_ID = 'assistant-feedback'

/** The same for questions about the government payer. */
export const GOVERNMENT_PAYER_FORM_ID = 'pellar-questions'

/** The same for people who find no lab near them. */
export const LAB_SUPPORT_FORM_ID = 'lab-support'

type ContentIds = Record<string, string>

const sameInAllSets: ContentIds = {
  'connect-with-an-enrollment-advisor': '40095af9-751a-44bb-a947-cbbd9beb967a',
  'meet-with-a-zelto-provider': '36e00e96-5e1f-4c7e-8e56-cbd3e099123c',
}

const production: ContentIds = {
  ...sameInAllSets,
  'add-your-insurance-information': '16d7e816-94db-4639-8a34-bf2bcc1d516f',
  'complete-health-info': 'f2a29381-1b06-478e-9d80-9ea9a5b6aaf9',
  'optionally-start-your-labwork': '8d896fc1-c97d-4fb1-870d-6712c2594e31',
  'start-your-labwork': 'bf54443e-8172-4948-95b4-e0437869b5b6',
}

const staging: ContentIds = {
  ...sameInAllSets,
  'add-your-insurance-information': 'fe0a1683-031d-4373-bec0-ce9d1ac2ecfc',
  'complete-health-info': '1714d8c7-2a14-4bbc-8ea1-dac1704192eb',
  'optionally-start-your-labwork': '808a0238-8367-4c25-af6a-842fdf14f57a',
  'start-your-labwork': '330210f8-f256-4c80-a56f-ca5f9b12b14e',
}

/** The ids of the enrollment's actions, by URL environment and slug. */
export const actionContentIds = { PRODUCTION: production, STAGING: staging, LOCALHOST: staging }

const productionSeries: ContentIds = {
  'about-the-zelto-treatment': 'c3c269cb-672e-4f17-85ca-cb46251dbfc3',
  'get-started-with-zelto': '0e99d057-7aaf-4e01-b2a0-3c9aa3b47d6c',
  'the-basics-of-blood-glucose': '0c09d5e1-e674-42ba-9d0d-58ee9d9559c4',
}

const stagingSeries: ContentIds = {
  'about-the-zelto-treatment': '6ce78b6e-5d8e-402b-bb8f-9c8467dd9234',
  'get-started-with-zelto': '14b00933-b9bc-453d-8dda-127d5e5cdd1c',
  'the-basics-of-blood-glucose': '4b7865fd-d4a5-4df6-b9c9-d621a076d5dd',
}

/** The ids of the series for applicants, by URL environment and slug. */
export const seriesContentIds = {
  PRODUCTION: productionSeries,
  STAGING: stagingSeries,
  LOCALHOST: stagingSeries,
}

/** The deployment of people who come by themselves, without an employer or an insurer. */
export const DTP_DEPLOYMENT_KEY = 'dtpv1'

/** The deployment of the government payer, whose applicants need a referral. */
export const GOVERNMENT_PAYER_DEPLOYMENT_KEY = 'pellarv1'

/** The deployments whose applicants do their lab work elsewhere. */
export const NON_LABCORP_DEPLOYMENTS = [
  'citycouncilv1',
  'countyschoolsv1',
  'ferryworkersv1',
  'foresterstrustv1',
  'harborunionv1',
  'hillsidehospitalv1',
  'lakesideclinicsv1',
  'metalworkersv1',
  'musiciansfundv1',
  'publiclibrariesv1',
  'railwaytrustv1',
  'statecollegesv1',
  'teachersfundv1',
]
