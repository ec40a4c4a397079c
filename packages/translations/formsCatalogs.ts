import { catalog, textsById, textsOf, type MessageCatalogModule } from './catalog'
import { appAccess as appsOwnAppAccess } from './catalogs/appAccess'
import * as clinicalIntake from './catalogs/clinicalIntake'
import { languages, months, numbers, states } from './catalogs/constants'
import { enrollmentBase } from './catalogs/enrollmentBase'
import { forms } from './catalogs/forms'
import { insurance } from './catalogs/insurance'
import { login } from './catalogs/login'
import { navigation } from './catalogs/navigation'
import { primitives } from './catalogs/primitives'
import { profile } from './catalogs/profile'
import { enrollmentCatalogs } from './enrollment'
import { PATIENT_WEBSITE_HOST } from './names'

// The catalogs for forms that a server writes (`packages/forms`). Most are the app's own. This file has the differences: texts
// with other words, additional ones, and some that are left out. The server's forms refer to all of them: if one is missing,
// the form shows an error in place of the question.

/** The texts of a catalog, except those with the given ids. */
const without = <Id extends string, Omitted extends Id>(
  catalogModule: MessageCatalogModule<Id>,
  ...omittedIds: Omitted[]
) => {
  const ids = (Object.keys(catalogModule.en) as Id[]).filter(
    (id): id is Exclude<Id, Omitted> => !omittedIds.includes(id as Omitted),
  )
  return textsOf(catalogModule, ...ids)
}

/** Texts of a catalog, with curly apostrophes in English. */
const withCurlyApostrophes = <Id extends string, Some extends Id>(
  { en, es }: MessageCatalogModule<Id>,
  ...ids: Some[]
) => textsById(ids, id => [en[id].replaceAll("'", '’'), es[id]])

/** Texts of a catalog without their Spanish translation. */
const untranslated = <Id extends string, Some extends Id>({ en }: MessageCatalogModule<Id>, ...ids: Some[]) =>
  textsById(ids, id => [en[id], ''])

/** The server's forms spell the name of this consent correctly, while its id has a typing error. */
const MISSPELLED_CONSENT = 'assignmentOfBenefitConsentParragraph'

/** The text without the blank before its last value. */
const withoutBlank = (texts: { formattedInsuranceInfoCallout: string }) =>
  texts.formattedInsuranceInfoCallout.replace(' {v6}', '{v6}')

const { convertToPatient: _, historyInsights: __, communityPosts: ___, ...app } = enrollmentCatalogs

export const formsCatalogs = {
  common: {
    forms: catalog({
      ...without(forms, 'removeX', 'notes', 'characterCount'),
      questionError: ['Error displaying question', 'Error al mostrar la pregunta'],
    }),
    login,
    navigation: catalog(without(navigation, 'closeMenu', 'pageNotLoaded', 'zelto')),
    primitives: catalog({ ...textsOf(primitives), selectOne: ['Select one...', ''] }),
    profile: catalog({
      ...textsOf(profile),
      editProfileTitle: ['Edit Profile Info', 'Editar la información del perfil'],
      contactInformationSection: ['Contact Information', 'Información de contacto'],
      shippingAddress: ['Shipping address', 'Dirección de envío'],
      useHomeAsShippingAddress: ['Use home as shipping address', 'Usar el domicilio como dirección de envío'],
      street: ['Street', 'Calle'],
      addressAptSuite: ['Apt/Suite', 'Apto./Suite'],
      occupation: ['Occupation', 'Ocupación'],
      goals: ['Goals', 'Metas'],
      race: ['Race', 'Raza'],
      ethnicity: ['Ethnicity', 'Origen étnico'],
    }),
  },
  constants: { languages, months, numbers, states },
  enrollment: {
    ...app,
    aboutYou3: catalog({
      ...without(
        app.aboutYou3,
        'haveConditionsOrHistory',
        'anxiety',
        'breastfeedingCurrently',
        'depression',
        'heartAttackCoronaryArteryDisease',
        'kidneyDisease',
        'poorCirculationPeripheralVascularDisease',
        'thyroidDisease',
        'congestiveHeartFailure',
        'noneOfTheAbove',
      ),
      highBloodPressure: ['High blood pressure or hypertension', 'Presión arterial elevada o hipertensión'],
      highCholesterol: [
        'High cholesterol or triglycerides',
        'Niveles elevados de colesterol o triglicéridos',
      ],
      stroke: ['Stroke', 'Accidente cerebrovascular'],
      gestationalDiabetesHistory: ['Gestational diabetes', 'Diabetes gestacional'],
    }),
    basicInformation: catalog({
      ...textsOf(app.basicInformation),
      ...textsOf(enrollmentBase, 'hasTakenInsulin2', 'insulinStartYear', 'insulinEndYear'),
      selectEmployer: ['Select Employer', app.basicInformation.es.selectEmployer],
    }),
    eligibility: catalog({
      ...without(app.eligibility, MISSPELLED_CONSENT),
      assignmentOfBenefitConsentParagraph: [
        app.eligibility.en[MISSPELLED_CONSENT],
        app.eligibility.es[MISSPELLED_CONSENT],
      ],
      formattedInsuranceInfoCallout: [withoutBlank(app.eligibility.en), withoutBlank(app.eligibility.es)],
      ...textsOf(enrollmentBase, 'consentFormsTitle'),
      ...textsOf(
        insurance,
        'insuranceMemberInput',
        'insuranceMemberInputPlaceholder',
        'insuranceGroupInput',
        'insuranceGroupInputHelperText',
        'insuranceGroupInputPlaceholder',
        'verifyingCoverageParagraph',
        'lookingIntoIt',
        'unableToVerifyEligibility',
      ),
    }),
    finalSteps: catalog({
      ...without(
        app.finalSteps,
        'sendDownloadText',
        'downloadAppNow',
        'textLinkToApp',
        'downloadAppBannerTitle',
        'downloadAppBannerDescription',
        'historyFeatureDescription',
        'messagingFeatureDescription',
        'communityFeatureDescription',
        'previewInApp',
        'availableNowInApp',
      ),
      currentlyReviewing: [
        'Our clinical team is currently reviewing your information to make sure that Zelto is a good fit for you.',
        'Nuestro equipo médico está revisando su información para asegurarse de que Zelto sea adecuado para usted.',
      ],
      mayRequireVideoVisit: [
        'You may be asked to schedule a video visit with one of our providers and send us the results of a basic set of labs. Your Enrollment Advisor will discuss your next steps during your intake call.',
        'Es posible que le pidamos que programe una visita por video con uno de nuestros proveedores de atención médica y que nos envíe los resultados de algunos análisis de laboratorio básicos. Su asesor de inscripción hablará con usted de los próximos pasos durante su llamada de admisión.',
      ],
      intakeIsScheduled: ['Your Intake Call is Scheduled', 'Su llamada de admisión está programada'],
      intakeNotScheduled: ['Your Intake Call is Not Scheduled', 'Su llamada de admisión no está programada'],
      hpVisitNotScheduled: [
        'Your Provider Video Visit is Not Scheduled',
        app.finalSteps.es.hpVisitNotScheduled,
      ],
      noActionsNextSteps: ["Looks like there's nothing here. Check the status of your tasks above.", ''],
    }),
    findLab: catalog({
      ...textsOf(app.findLab),
      noLabcorp: ['I can not locate a Labcorp facility near me.', app.findLab.es.noLabcorp],
    }),
    roviviProfile1: catalog(
      without(
        app.roviviProfile1,
        'autoimmuneDiseaseWithExamples',
        'haveFamilyHistoryOfTheFollowingConditions',
        'provideBestCareFamilyHistoryUnskippable',
      ),
    ),
    roviviProfile2: catalog({
      ...textsOf(app.roviviProfile2),
      ...untranslated(
        app.roviviProfile2,
        'heartSurgery',
        'gallbladderRemoval',
        'gastricBypass',
        'lapBandSurgery',
        'pancreasSurgery',
        'sleeveGastrectomy',
        'otherInPastyear',
      ),
    }),
    roviviProfile5: catalog({
      ...textsOf(app.roviviProfile5),
      faxNumberNoticeInstruction: [
        'If you would like us to update your Primary Care Provider or Specialist on your progress and medication changes on Zelto, please enter the fax number for your provider.',
        'Si desea que informemos a su proveedor de atención primaria o especialista de cómo avanza usted en Zelto y de los cambios en sus medicamentos, ingrese el número de fax de ese profesional.',
      ],
    }),
    roviviProfile6: catalog({
      ...textsOf(app.roviviProfile6),
      lifestyle: ['Lifestyle', app.roviviProfile6.es.lifestyle],
    }),
    roviviProfile8: catalog(
      without(
        app.roviviProfile8,
        'roviviProfileComplete',
        'thanksForSubmittingYourInfoYouMayContinueYourEnrollment',
      ),
    ),
    intakeScheduling: catalog({
      ...without(app.intakeScheduling, 'providerVideoVisit', 'scheduleVideoVisit', 'optionalIntakeCallPitch'),
      scheduleYourIntakeCall: ['Schedule Your Intake Call', 'Programe su llamada de admisión'],
      scheduleIntake: ['Schedule Intake', 'Llamada de admisión'],
      intakeCallScheduled: ['Your intake call is scheduled!', '¡Su llamada de admisión está programada!'],
      interestedInTalkingWithSomeoneOrMovingForwardOnOwnQuestion: [
        'Interested in talking with someone or would you like to move forward on your own?',
        '',
      ],
      speakWithSomeoneOption: ['I’d like to speak with someone about my enrollment', ''],
    }),
    leadCapture: catalog({
      ...without(
        app.leadCapture,
        'step1of3',
        'finishAccountCreation',
        'step2of3',
        'passwordMustHeader',
        'verifyAccountSms',
        'step3of3',
      ),
      passwordMinLength: [
        'Password must be 8 characters or longer',
        'La contraseña debe tener 8 caracteres o más',
      ],
      oneLowercaseCharacter: ['At least one lowercase character', 'Al menos una letra minúscula'],
      minOneNumber: ['At least one number', 'Al menos un número'],
      minOneSpecialCharacter: ['At least one special character', 'Al menos un carácter especial'],
      oneUppercaseCharacter: ['At least one uppercase character', 'Al menos una letra mayúscula'],
      createAnAccount: ['Create an account', 'Cree una cuenta'],
    }),
    status: catalog({
      ...without(
        app.status,
        'goodNews',
        'thanksForSubmittingV2',
        'mayContinue',
        'fullyCovered',
        'unQualifiedTitle',
        'thinkYouShouldBeQualified',
        'thinkYouShouldBeQualifiedDescription',
        'consultPhysician',
        'scheduleTIme',
        'questionsV2',
        'sorryCanNotProvideCare',
        'commitedToSaftey',
        'ifYouBelieveV2',
        'ifYouBelieveReferralV2',
        'pausedDeploymentWaitList',
        'waitListCapped',
        'pellarGoodNews',
        'pellarToEnroll',
        'pellarToEnrollDescription',
        'pellarNeedAssistance',
        'pellarWaitlistQuestions',
      ),
      ...withCurlyApostrophes(
        app.status,
        'unableToOfferCoverage',
        'weWillReachOutWaitlist',
        'reviewedYourApplication',
        'receivedInfoAndDisqualifyingReferral',
        'practicingMedClinicReferral',
        'type1Eligibility',
        'deploymentLimitedAllSpotsHaveBeenFilled',
        'deploymentOfferingStartingOnDate',
        'prelaunchAlmostReady',
        'prelaunchWillReachOut',
      ),
    }),
    intakeCallConfirmation: catalog(
      without(
        app.intakeCallConfirmation,
        'providerCallConfirmationMainTitlePersonalized',
        'providerCallConfirmationMainDescription',
        'cancelAppointment',
        'providerCallInfo',
      ),
    ),
    downloadApp: catalog({
      ...textsOf(app.downloadApp, 'downloadAppDescription', 'downloadAppContinueWithWeb'),
      downloadAppMainTitle: ['Welcome!', ''],
      downloadAppMainDescription: [
        'It looks like you’ll qualify for Zelto based on your information. Download the app to continue.',
        '',
      ],
    }),
  },
  clinicalIntake: { ...clinicalIntake },
}

const { eligibility } = formsCatalogs.enrollment
eligibility.messages.assignmentOfBenefitConsentParagraph = app.eligibility.messages[MISSPELLED_CONSENT]

/** Belongs to the texts of the forms package, but not to its message tree. */
export const appAccess = catalog({
  ...without(appsOwnAppAccess, 'unlockMoreFeatures'),
  completeApplication: [
    'It looks like you need to complete your application.',
    appsOwnAppAccess.es.completeApplication,
  ],
  loginWithWeb: [
    `Log in to ${PATIENT_WEBSITE_HOST} using your desktop or mobile browser to continue.`,
    `Para continuar, inicie sesión en ${PATIENT_WEBSITE_HOST} con el navegador de su computadora o de su celular.`,
  ],
})
