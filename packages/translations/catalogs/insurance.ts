import { catalog } from '../catalog'

export const insurance = catalog({
  insuranceHeader: ['Insurance Information', 'Información del seguro'],
  insuranceDescription: [
    'In order to verify your coverage for the Zelto treatment, you’ll need to enter your insurance information.',
    'Para verificar su cobertura para el tratamiento de Zelto, deberá ingresar la información de su seguro.',
  ],
  initialInsuranceText: [
    'In order to verify your coverage for the Zelto treatment, you’ll need to enter your insurance information.',
    'Para verificar su cobertura para el tratamiento de Zelto, deberá ingresar la información de su seguro.',
  ],
  getReadyText: [
    'Please have your insurance card ready for this next step.',
    'Tenga a la mano su tarjeta del seguro para el siguiente paso.',
  ],
  readyButton: ["I'm ready", 'Empecemos'],
  noInsuranceCard: ['I do not have my insurance card', 'No tengo mi tarjeta del seguro'],
  hintBoxHeader: ['Get ready to scan your card', 'Prepárese para escanear su tarjeta'],
  hintBoxMessage: [
    'Please have your insurance card and smart phone ready for this next step.',
    'Tenga a la mano su tarjeta del seguro y su teléfono inteligente para el siguiente paso.',
  ],
  insuranceSubHeader: [
    'Verify your information and send the link',
    'Verifique su información y envíe el enlace',
  ],
  insuranceSMSDescription: [
    'We’ll send you a link to scan your insurance card. Please be sure the number you’ve input is correct and click “Send Link”. (Standard message rates apply.)',
    'Le enviaremos un enlace para escanear su tarjeta del seguro. Asegúrese de que el número que ingresó sea correcto y haga clic en “Enviar enlace”. (Se aplican las tarifas estándar de mensajes).',
  ],
  insuranceInput: ['Phone Number', 'Número de teléfono'],
  insuranceInputPlaceholder: ['999-999-9999', '999-999-9999'],
  insuranceSMSButton: ['Send Link', 'Enviar enlace'],
  insuranceSmsSentSubHeader: ['Link Sent', 'Enlace enviado'],
  insuranceSMSSentDescription: [
    'We’ve sent a link to the phone number listed below. If you have not received the link, check that the phone number below is correct and click “Resend Link”.',
    'Enviamos un enlace al número de teléfono que aparece abajo. Si no lo ha recibido, verifique que el número sea correcto y haga clic en “Enviar otro enlace”.',
  ],
  insuranceSMSSentButton: ['Resend Link', 'Enviar otro enlace'],

  scanInsuranceHeader: ['Scan your insurance card:', 'Escanee su tarjeta del seguro:'],
  cameraDirectionFront: ['Front', 'Frente'],
  cameraDirectionBack: ['Back', 'Reverso'],
  helpScreenTipHeader: ['Tips for getting a successful card scan', 'Consejos para escanear bien su tarjeta'],
  helpScreenTip1: [
    'Make sure you’re in a well lit room (or outside in direct sunlight)',
    'Busque una habitación bien iluminada (o salga a la luz del sol)',
  ],
  helpScreenTip2: [
    'Place your card on a flat surface with a dark background (no patterns)',
    'Coloque la tarjeta sobre una superficie plana y de fondo oscuro (sin diseños)',
  ],
  helpScreenTip3: [
    'Try to capture as much of the card as possible without cutting any of it off',
    'Procure que salga toda la tarjeta, sin cortar ninguna parte',
  ],
  loadingMessage: ['Updating your information...', 'Actualizando su información...'],
  scannerTroubleBackButton: ['Try again', 'Intentar de nuevo'],
  scannerTroubleContinueButton: ['Continue', 'Continuar'],

  insuranceProviderInputPlaceholder: ['e.g. Aetna', 'p. ej., Aetna'],
  insuranceMemberInput: ['Member ID', 'Número de miembro (“Member ID” en su tarjeta del seguro)'],
  insuranceMemberInputPlaceholder: ['e.g. 5829434', 'p. ej., 5829434'],
  insuranceGroupInput: ['Group ID', 'Número de grupo'],
  insuranceGroupInputHelperText: ['If Applicable', 'Si corresponde'],
  insuranceGroupInputPlaceholder: ['e.g. 534654', 'p. ej., 534654'],
  legalFName: ['Legal First Name', 'Nombre legal'],
  legalLName: ['Legal Last Name', 'Apellido legal'],
  dob: ['Date of Birth', 'Fecha de nacimiento'],
  insuranceIssueDateInputPlaceholder: ['MM/DD/YYYY', 'MM/DD/AAAA'],
  requiredErrorText: ['Required', 'Obligatorio'],
  manualInsuranceText: [
    'Please enter your insurance information below.',
    'Ingrese la información de su seguro abajo.',
  ],
  reviewInsuranceInfo: [
    'Review and edit this information if necessary.',
    'Revise esta información y corríjala si es necesario.',
  ],
  newInsuranceCoverage: [
    'We are working to improve coverage with more insurance plans and encourage you to enter your information in case you qualify for a lower rate.',
    'Estamos trabajando para ampliar la cobertura a más planes de seguro. Le recomendamos que ingrese su información por si califica para una tarifa más baja.',
  ],
  insuranceDisclaimer: [
    'By submitting your insurance information, you consent to Zelto working with your insurance to potentially reduce your out-of-pocket cost, although we cannot guarantee any reduction to the price you commit to at this time.',
    'Al enviar la información de su seguro, usted acepta que Zelto trabaje con su aseguradora para tratar de reducir lo que usted paga de su bolsillo, aunque no podemos garantizar ninguna reducción del precio que acepta en este momento.',
  ],
  insuranceRetakeButton: ['Retry', 'Reintentar'],
  insuranceNextConfirmButton: ['This is correct', 'Es correcto'],
  insuranceNextButton: ['Next', 'Siguiente'],
  skipInput: ['Skip this step for now.', 'Omitir este paso por ahora.'],

  primaryInsuranceHeader: ['Primary Insurance', 'Seguro principal'],
  primaryInsuranceRequirementLbl: [
    'Please note: Zelto is required to bill your primary insurance first.',
    'Tenga en cuenta que Zelto debe facturar primero a su seguro principal.',
  ],
  primaryInsuranceRadioLbl: ['Is this your primary insurance?', '¿Es este su seguro principal?'],
  primaryInsuranceClarificationLbl: [
    '* If you have coverage under a plan from your employer in addition to coverage from a partner’s or other plan (TRICARE, Medicaid, etc.), your own plan will be primary and the other plan will be secondary.',
    '* Si tiene cobertura de un plan de su empleador y, además, del plan de su pareja o de otro plan (TRICARE, Medicaid, etc.), su propio plan será el principal y el otro será el secundario.',
  ],
  backButton: ['Back', 'Atrás'],
  submitButton: ['Update', 'Actualizar'],

  somethingsNotRight: ['Something’s not right...', 'Algo no está bien...'],
  possibleUpdates: ['We’ve found some possible updates', 'Encontramos algunas posibles actualizaciones'],
  suggestedInformation: ['Use Suggested Information', 'Usar la información sugerida'],
  originalInformation: ['Use Original Information', 'Usar la información original'],
  uploadImage: ['Upload images of your card', 'Suba imágenes de su tarjeta'],
  attachImageTroubleShooting: [
    'Sorry, we’re still having trouble. To help us verify your coverage, please attach photos or PDF copies of your insurance card.',
    'Lo sentimos, seguimos teniendo problemas. Para ayudarnos a verificar su cobertura, adjunte fotos o copias en PDF de su tarjeta del seguro.',
  ],
  fileTypes: [
    '• File types accepted are .pdf, .jpg, .png, and .gif',
    '• Se aceptan archivos .pdf, .jpg, .png y .gif',
  ],
  imageFileSize: ['• Maximum file size is 25mb', '• El tamaño máximo del archivo es de 25 MB'],
  cardFileRefused: [
    'This file is empty or larger than 25 MB. Please choose another one.',
    'Este archivo está vacío o supera los 25 MB. Elija otro.',
  ],
  front: ['Front', 'Frente'],
  upload: ['Upload', 'Subir'],
  issueUploadingCard: [
    'There was an issue uploading your card, please try again.',
    'Hubo un problema al subir su tarjeta. Inténtelo de nuevo.',
  ],
  eligibilityVerified: [
    "Your eligibility for Zelto has been verified and we've updated your information on file. You can now log in to the Zelto app.",
    'Verificamos que usted es elegible para Zelto y actualizamos sus datos en nuestros registros. Ya puede iniciar sesión en la aplicación de Zelto.',
  ],
  eligibilityVerifiedFinalSteps: [
    "Your eligibilty for Zelto has been verified and we've updated your information on file.",
    'Verificamos que usted es elegible para Zelto y actualizamos sus datos en nuestros registros.',
  ],
  eligibilityStatusCoveredSecondParagraphNext: [
    'Click Next to begin filling out your Rovivi History.',
    'Haga clic en “Siguiente” para comenzar a completar su historial de salud.',
  ],
  lookingIntoIt: ['We’re looking into it', 'Lo estamos revisando'],
  unableToVerifyEligibility: [
    "We weren’t able to verify your eligibility for Zelto, so our team is looking into your coverage details. We'll be in touch with next steps as soon as possible.",
    'No pudimos verificar si usted es elegible para Zelto, así que nuestro equipo está revisando los detalles de su cobertura. Nos comunicaremos con usted lo antes posible para indicarle los próximos pasos.',
  ],
  timeoutCoverage: [
    'We’re working on verifying your coverage. In the meantime, you can continue with your enrollment.',
    'Estamos verificando su cobertura. Mientras tanto, puede continuar con su inscripción.',
  ],
  verifyingCoverageParagraph: [
    'We’re working on verifying your coverage. We’ll be in touch with any next steps or requests for additional information.',
    'Estamos verificando su cobertura. Nos comunicaremos con usted para indicarle los próximos pasos o si necesitamos más información.',
  ],

  confirmationHeader: ['Insurance submitted!', '¡Información del seguro enviada!'],
  confirmationHeaderHH: ['Next Steps', 'Próximos pasos'],
  nextStepDialogue: [
    'Thank you for submitting your insurance information. Your next steps are to schedule your Intake Call and provide a brief overview of your health history.',
    'Gracias por enviar la información de su seguro. Los próximos pasos son programar su llamada de admisión y dar un breve resumen de su historial de salud.',
  ],
  nonSubmitMessage: [
    'Your next steps are to schedule your Intake Call and provide a brief overview of your health history.',
    'Los próximos pasos son programar su llamada de admisión y dar un breve resumen de su historial de salud.',
  ],
  nextStepSubheader: ['Check your email', 'Revise su correo electrónico'],
  nextStepDirectionLink: ['We’ve sent a link to:', 'Enviamos un enlace a:'],
  nextStepDirectionContinue: [
    'Click continue to schedule your Intake Call.',
    'Haga clic en “Continuar” para programar su llamada de admisión.',
  ],
  nonEmailConfirmationHeader: ['Insurance submitted!', '¡Información del seguro enviada!'],
  nonEmailConfirmationBody: [
    'Thank you for submitting your insurance information. Your next step is to provide a brief overview of your health history.',
    'Gracias por enviar la información de su seguro. El próximo paso es dar un breve resumen de su historial de salud.',
  ],
  nonEmailConfirmationBodytwo: [
    'Click next to finish filling out your health history information.',
    'Haga clic en “Siguiente” para terminar de completar su historial de salud.',
  ],
  nonEmailConfirmationSubBody: [
    '* Please contact your enrollment advisor for more information around eligibility.',
    '* Para obtener más información sobre su elegibilidad, comuníquese con su asesor de inscripción.',
  ],
})
