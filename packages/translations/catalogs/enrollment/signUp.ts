import { catalog, textsOf } from '../../catalog'
import { SUPPORT_EMAIL } from '../../names'
import { enrollmentBase } from '../enrollmentBase'
import { login } from '../login'

// Signing up and getting into the account.

export const leadCapture = catalog({
  ...textsOf(login, 'signIntoAccount', 'forgotPassword', 'dontHaveAccount', 'enrollNow'),
  getInTouch: ['How should we get in touch?', '¿Cómo podemos comunicarnos con usted?'], // prompt to enter the contact details
  createAnAccount: ['Create an account to get started', 'Cree una cuenta para comenzar'], // heading of LeadCaptureScreen
  startHereToConfirm: [
    'Start here to confirm you will be covered for care. No commitment is needed at this stage.',
    'Comience aquí para confirmar que tendrá cobertura para su atención. En esta etapa no se compromete a nada.',
  ],
  accountCreationContext: [
    'Please enter the contact details you’ll use when you start care.',
    'Ingrese los datos de contacto que usará cuando comience su atención.',
  ],
  step1of3: ['(step 1 of 3)', '(paso 1 de 3)'], // subheading of LeadCaptureScreen
  agreementToTermsAndPrivacy: [
    'I have read and agree to the <a1>Terms of Service</a1> & <a2>Privacy Policy</a2>.',
    'He leído y acepto los <a1>Términos de Servicio</a1> y la <a2>Política de Privacidad</a2>.',
  ], // label of the terms check box of LeadCaptureScreen
  alreadyHaveApplication: ['Already have an application started?', '¿Ya comenzó una solicitud?'],
  letsKeepInfoSafe: ["Let's keep your info safe.", 'Mantengamos segura su información.'], // nudge to create a password
  finishAccountCreation: ['Finish account creation', 'Termine de crear su cuenta'], // heading of LeadAccountCreationScreen
  step2of3: ['(step 2 of 3)', '(paso 2 de 3)'], // subheading of LeadAccountCreationScreen
  passwordMustHeader: ['Password must:', 'La contraseña debe:'],
  setPassword: ['Set Password', 'Guardar contraseña'], // button that saves the password
  passwordMinLength: ['Be at least 8 characters long', 'Tener al menos 8 caracteres'], // first password rule of LeadAccountCreationScreen
  oneLowercaseCharacter: ['Have at least one lowercase letter', 'Tener al menos una letra minúscula'], // third password rule
  minOneNumber: ['Have at least one number', 'Tener al menos un número'], // fourth password rule
  minOneSpecialCharacter: ['Have at least one special character', 'Tener al menos un carácter especial'], // fifth password rule
  oneUppercaseCharacter: ['Have at least one uppercase letter', 'Tener al menos una letra mayúscula'], // second password rule
  verifyYourMobileNumber: ['Verify your mobile number', 'Verifique su número de celular'],
  verifyAccountSms: ['Please verify your account', 'Verifique su cuenta'], // heading of SMSVerification and of PhoneNumberUpdater
  step3of3: ['(step 3 of 3)', '(paso 3 de 3)'], // subheading of both
  sentVerificationCode: [
    "We've sent a verification code to your phone number ending in {phoneNumber}. Please enter the 6 digit code below to continue.",
    'Enviamos un código de verificación a su número de teléfono que termina en {phoneNumber}. Ingrese abajo el código de 6 dígitos para continuar.',
  ], // body of SMSVerification, above the code field
  codeRequiredLength: [
    'Verification code must be 6 digits',
    'El código de verificación debe tener 6 dígitos',
  ], // validation message
  resentVerificationCode: ['Resend Verification Code', 'Enviar otro código'], // text button of SMSVerification
  editPhoneNumber: ['Edit your phone number', 'Editar su número de teléfono'], // text button of SMSVerification
  confirmOrEditPhoneNumber: [
    'Please confirm or edit the mobile phone number below and click “Send Code”.',
    'Confirme o edite el número de celular de abajo y haga clic en “Enviar código”.',
  ], // prompt of PhoneNumberUpdater, above the number field
  sendCode: ['Send Code', 'Enviar código'], // submit button of PhoneNumberUpdater
  stillHavingTrouble: [
    'Still having trouble? <e>Contact us</e>.',
    '¿Sigue teniendo problemas? <e>Comuníquese con nosotros</e>.',
  ], // last line of PhoneNumberUpdater
  getStarted: ['Get Started', 'Comenzar'], // label of the get-started step of EnrollmentStatusBar
  accountError: [
    'We encountered an unexpected error creating your account. If you started an application in the past, log in to continue.',
    'Encontramos un error inesperado al crear su cuenta.',
  ],
  numberVerified: ['Mobile number verified!', '¡Número de celular verificado!'], // heading of Verified, above a success picture
  youMayContinue: ['You may continue your enrollment.', 'Puede continuar con su inscripción.'], // body of Verified
})

export const smsVerification = catalog({
  accountVerifiedSmsVerification: ['Account verified!', '¡Cuenta verificada!'], // success message
  editYourPhoneNumberSmsVerification: ['Edit your phone number', 'Editar su número de teléfono'], // link
  failedToSendSmsVerification: [
    'Failed to send verification code. Please try again.',
    'No se pudo enviar el código de verificación. Inténtelo de nuevo.',
  ], // shown when sending the code fails
  mobilePhoneNumberSmsVerification: ['Mobile Phone Number', 'Número de celular'], // label of the mobile number input
  pleaseConfirmMobileNumberSmsVerification: [
    'Please confirm or edit your mobile number below, then click "Send Code".',
    'Confirme o edite abajo su número de celular y luego haga clic en “Enviar código”.',
  ],
  resendVerificationCodeSmsVerification: ['Resend verification code', 'Enviar otro código'], // button
  sendCodeSmsVerification: ['Send Code', 'Enviar código'], // button of the phone-number page
  sentVerificationCodeSmsVerification: [
    "We've sent a verification code to your phone number ending in <styleB>{phoneNumber}</styleB>. Please enter the 6 digit code below to continue.",
    'Enviamos un código de verificación a su número de teléfono que termina en <styleB>{phoneNumber}</styleB>. Ingrese abajo el código de 6 dígitos para continuar.',
  ],
  stillHavingTroubleSmsVerification: [
    'Still having trouble? <e>Contact us</e>.',
    '¿Sigue teniendo problemas? <e>Comuníquese con nosotros</e>.',
  ],
  thankYouForConfirmingSmsVerification: [
    'Thank you for confirming your mobile number.',
    'Gracias por confirmar su número de celular.',
  ], // success message
  verificationCodeSmsVerification: ['Verification Code', 'Código de verificación'], // label of the code input
  verifyYourAccountSmsVerification: ['Verify your account', 'Verifique su cuenta'], // prompt to verify the mobile number
})

export const forgotPassword = catalog({
  couldNotConfirmPhone: [
    'The code submitted was incorrect, please try again.',
    'El código que ingresó no es correcto. Inténtelo de nuevo.',
  ], // error after a wrong verification code
  forgotPasswordTitle: ['Forgot My Password', 'Olvidé mi contraseña'], // page title
  forgotPasswordInstructions: [
    'Please enter your email below so that we can provide instructions to reset your password.',
    'Ingrese abajo su correo electrónico para que podamos darle las instrucciones para restablecer su contraseña.',
  ], // instructions above the e-mail field
  phoneVerifyHeader: ['Verify Mobile Number', 'Verifique su número de celular'], // page heading
  sentVerificationCodeNoPhone: [
    'We’ve sent a verification code to the phone number associated with your account, if one exists. Please enter the 6 digit code below to continue',
    'Si hay un número de teléfono asociado a su cuenta, ya enviamos un código de verificación a ese número. Ingrese abajo el código de 6 dígitos para continuar',
  ], // shown when the code was sent to a user who is not logged in
  ifProblemsContactSupport: [
    'If you have any problems, please contact us at {supportEmailLink}',
    'Si tiene algún problema, escríbanos a {supportEmailLink}',
  ], // supportEmailLink is the support e-mail address or a link to it
  locationSent: [
    'If an account with this email exists, instructions to reset your password were sent to:',
    'Si existe una cuenta con este correo electrónico, las instrucciones para restablecer su contraseña se enviaron a:',
  ], // followed by the address, shown apart
  locationSentWithPlaceholder: [
    'If an account with this email exists, instructions to reset your password were sent to: <styleB>{v1}</styleB>',
    'Si existe una cuenta con este correo electrónico, las instrucciones para restablecer su contraseña se enviaron a: <styleB>{v1}</styleB>',
  ],
  setToSave: [
    'Please choose a password. This will help you save your progress and protect your information.',
    'Elija una contraseña. Esto le ayudará a guardar su progreso y a proteger su información.',
  ], // prompt
  setYourPassword: ['Set Your Password', 'Elija su contraseña'], // page heading
})

export const accountActivation = catalog({
  loggingInYouWillBeRedirectedShortly: ['Logging in... You will be redirected shortly.', ''],
  couldntConfirmIdentityContactInterpolate: [
    `Sorry. We are unable to confirm your identity. Please contact <a>${SUPPORT_EMAIL}</a> for assistance.`,
    `Lo sentimos. No podemos confirmar su identidad. Para recibir ayuda, escriba a <a>${SUPPORT_EMAIL}</a>.`,
  ],
  accountLockedForSecurityInterpolate: [
    `Sorry, your account has been locked for security reasons. To unlock it, you must verify your identity by contacting <a>${SUPPORT_EMAIL}</a> for assistance.`,
    `Lo sentimos, su cuenta se bloqueó por motivos de seguridad. Para desbloquearla, debe verificar su identidad: escriba a <a>${SUPPORT_EMAIL}</a> para recibir ayuda.`,
  ],
  somethingWrongOurEndInterpolate: [
    `Something went wrong on our end, please retry, and if the issue persists contact <a>${SUPPORT_EMAIL}</a>.`,
    `Algo salió mal de nuestro lado. Inténtelo de nuevo y, si el problema continúa, escriba a <a>${SUPPORT_EMAIL}</a>.`,
  ],
})

export const emailVerification = catalog({
  ...textsOf(enrollmentBase, 'emailConfirmed', 'emailVerified'),
})

export const errors = catalog({
  internalServerError: [
    'We have encountered an unexpected error. Please retry. If you continue to see this error, please reach out to Support.',
    'Ocurrió un error inesperado. Inténtelo de nuevo. Si el error continúa, comuníquese con Soporte.',
  ], // shown when a request meets an internal server error
  unauthorizedError: [
    'Your session has expired. Please log in again.',
    'Su sesión expiró. Inicie sesión de nuevo.',
  ], // shown when a request is answered with status 401
  addressValidationError: [
    'We encountered an error validating your address. You may click Back to retry, or click Next to continue.',
    'Ocurrió un error al validar su dirección. Puede hacer clic en “Atrás” para intentarlo de nuevo o en “Siguiente” para continuar.',
  ], // shown when the address cannot be validated
  pcpSearchError: [
    'We encountered an error. You may change your search to try again, or add your provider details manually.',
    'Ocurrió un error. Puede cambiar su búsqueda e intentarlo de nuevo, o agregar manualmente los datos de su médico.',
  ], // shown when the provider search fails
  maximumAttempts: ['Error: Maximum attempts reached', ''], // shown when too many attempts have been made
})
