import { catalog } from '../catalog'

// The questionnaire about how somebody is doing. Its own texts are English in both languages.
export const screener = catalog({
  screenerThanks: ['Thanks', ''],
  DONE_VIEW_DEFAULT_SUBTEXT: ['You’ll be asked to reflect again in a few weeks to monitor changes.', ''],
  screenerFollowUpTitle: ['Learn About ZeltoLife (5 min)', ''],
  screenerFollowUpText: [
    'We know challenges can arise that disrupt your routine, which is why self-reflection is important. Learning skills in ZeltoLife can support your long-term success by helping you navigate these challenges. Click below to review an intro to ZeltoLife and check your Action List for your new ZeltoLife skill.',
    '',
  ],
  'behavioralRoviviScreener.labelMessage.openLearnAboutZeltoLifeActivity': ['Learn about ZeltoLife', ''],
  'behavioralRoviviScreener.labelMessage.dismissActivity': ['Not right now', ''],

  screenerNotLoaded: [
    'We couldn’t open this questionnaire. If it is still on your list, please try again later.',
    'No pudimos abrir este cuestionario. Si sigue en su lista, inténtelo de nuevo más tarde.',
  ],
  screenerNotSent: [
    'We couldn’t save your answers. Please open the questionnaire again and answer its last question.',
    'No pudimos guardar sus respuestas. Por favor, abra de nuevo el cuestionario y responda la última pregunta.',
  ],
})
