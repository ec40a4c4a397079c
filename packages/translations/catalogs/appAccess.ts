import { catalog } from '../catalog'
import { PATIENT_WEBSITE_HOST, SUPPORT_EMAIL } from '../names'

// What applicants see of the app until they are enrolled.

export const appAccess = catalog({
  // In Spanish: asks the applicant to complete the application and does not mention the web.
  completeApplication: [
    'It looks like you need to complete enrollment in web.',
    'Parece que debe completar su solicitud.',
  ], // centred introduction of ApplicantWebRedirect, under the greeting
  loginWithWeb: [
    `Log in to ${PATIENT_WEBSITE_HOST}/enrollment using your desktop or mobile browser to continue.`,
    `Para continuar, inicie sesión en ${PATIENT_WEBSITE_HOST}/enrollment con el navegador de su computadora o de su celular.`,
  ], // heading-style line under the introduction of ApplicantWebRedirect
  completeForAccess: [
    `In order to access the Zelto app, you must complete your enrollment requirements at ${PATIENT_WEBSITE_HOST}.`,
    `Para acceder a la aplicación de Zelto, debe completar los requisitos de inscripción en ${PATIENT_WEBSITE_HOST}.`,
  ], // first small footer line of ApplicantWebRedirect
  contactSupport: [
    `If you need assistance, please contact ${SUPPORT_EMAIL}.`,
    `Si necesita ayuda, escriba a ${SUPPORT_EMAIL}.`,
  ], // second small footer line of ApplicantWebRedirect
  completeEnrollment: ['Complete your enrollment to unlock this feature!', ''], // heading of FacadeScreen, under a lock icon
  unlockMoreFeatures: ['Complete your enrollment to unlock more features!', ''], // under the callouts of the applicant's Today
  historyPrimer: [
    'The "History" tab is where you\'ll come to view your daily, monthly, and all-time biomarker readings throughout your Zelto journey.',
    '',
  ], // first text of EnrollmentHistoryScreen
  historyBlurb: [
    'Spot trends, gain insights, and celebrate the milestones as you continue your path to better health!',
    '',
  ], // second text of EnrollmentHistoryScreen
  communityPrimer: [
    'The private opt-in community is your connection to other patients just like you. Ask questions, get inspirations, share recipes and wins along the way.',
    '',
  ], // text of EnrollmentCommunityScreen, above nine sample post pictures
})
