// Ids of the programme's own content. A build for another programme changes them here and nowhere else.

/** The article that introduces the skills. */
export const INTRODUCTORY_ARTICLE_ID = 'learn-about-zeltolife'

type ContentIds = Record<string, string>

const sameInAllSets: ContentIds = {
  'connect-with-an-enrollment-advisor': '40095af9-751a-44bb-a947-cbbd9beb967a',
  'meet-with-a-zelto-provider': '36e00e96-5e1f-4c7e-8e56-cbd3e099123c',
}

const production: ContentIds = {
  ...sameInAllSets,
  'add-your-insurance-information': '16d7e816-94db-4639-8a34-bf2bcc1d516f',
  'complete-health-info': 'f2a29381-1b06-478e-9d80-9ea9a5b6aaf9',
  'start-your-labwork': 'bf54443e-8172-4948-95b4-e0437869b5b6',
}

const staging: ContentIds = {
  ...sameInAllSets,
  'add-your-insurance-information': 'fe0a1683-031d-4373-bec0-ce9d1ac2ecfc',
  'complete-health-info': '1714d8c7-2a14-4bbc-8ea1-dac1704192eb',
  'start-your-labwork': '330210f8-f256-4c80-a56f-ca5f9b12b14e',
}

/** Those of the actions of the enrollment, by URL environment and slug. */
export const actionContentIds = { PRODUCTION: production, STAGING: staging, LOCALHOST: staging }
