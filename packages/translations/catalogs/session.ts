import { catalog } from '../catalog'

// Getting into the app, and what may keep someone out. Nearly all of it is shown in English in both languages.
export const session = catalog({
  login: ['Login', ''],
  loginRememberMe: ['Remember Me', ''],
  loginForgotPassword: ['Forgot Password', ''],
  enterValidPassword: ['Please enter a valid password', ''],
  loginFailed: ['Login failed', ''],
  LOGIN_RATE_LIMIT_ERROR: [
    'Too many login attempts detected. For your security we ask that you try again in 5 minutes.',
    '',
  ],
  sessionExpired: ['Your session is invalid or has expired. Please login again.', ''],
  currentPatientsOnly: ['The Zelto app is for current patients only.', ''],
  learnAboutJoining: ['Learn more about joining the Zelto Clinic', ''],
  debugMenuButton: ['Debug Menu 🛠', ''],
  debugMenu: ['Debug Menu', ''],
  urlEnvironment: ['URL Environment', ''],
  apiUrl: ['API URL', ''],

  slowLoginCountdown: ['Loading ({seconds})', ''],
  slowLoginLoading: [
    'Seems things are a bit slow today. You should maybe try a different internet connection, or the Zelto website.',
    '',
  ],
  visitWebsite: ['Open Zelto website', ''],

  resetLinkInstructions: [
    "Please enter the email associated with your account and we'll send you a link to reset your password.",
    '',
  ],
  sendResetLink: ['Send Reset Link', ''],
  passwordResetSent: ['Please check your email for the next instructions to reset your password.', ''],
  passwordResetNotSent: ['An unknown error occurred. Please try again.', ''],
  passwordNotReset: [
    'There was an issue resetting your password. Please try again, and if this continues, contact us at {supportEmail}.',
    '',
  ],

  passwordMaybeSet: [
    'Your password may be set already. Try to log in with it.',
    'Es posible que su contraseña ya esté guardada. Intente iniciar sesión con ella.',
  ],

  resetPassword: ['Reset Password', ''],
  newPassword: ['New Password', ''],
  confirmPassword: ['Confirm Password', ''],
  passwordRulesTitle: ['Passwords must include:', ''],
  passwordRules: [
    `• At least 8 characters
• At least 1 lowercase character
• At least 1 uppercase character
• At least 1 number
• At least 1 special character (e.g. !@#%*)`,
    '',
  ],
  PASSWORD_MISSING_ERROR: ['Please enter your desired password.', ''],
  CONFIRM_PASSWORD_MISSING_ERROR: ['Please confirm your password.', ''],
  PASSWORD_FORMAT_ERROR: ['Password format is wrong.', ''],
  PASSWORD_MATCH_ERROR: ['Passwords must match.', ''],

  accountConfirmation: ['Account Confirmation', ''],
  createYourPassword: ['Create Your Password', ''],
  createPassword: ['Create Password', ''],
  acceptTerms: ['I accept the Terms and Conditions and Privacy Policy', ''],
  terms: ['Terms', ''],
  acceptTexting: ['I agree to use text messaging as part of my treatment', ''],
  textingDetails: [
    'Message frequency varies and standard message / data rates apply. In order to stop receiving text messages you may reply with STOP.',
    '',
  ],
  TERMS_NOT_ACCEPTED_ERROR: ['Must accept terms.', ''],
  TEXTING_NOT_ACCEPTED_ERROR: ['Must accept text messaging.', ''],
  accountNotConfirmed: [
    'There was an error confirming your account. The account confirmation link may be invalid or expired.',
    '',
  ],
  accountNotActivated: [
    'There was an issue activating your account. Please try again, and if this continues, contact us at {supportEmail}.',
    '',
  ],

  touchId: ['Touch ID', ''],
  faceId: ['Face ID', ''],
  fingerprint: ['Fingerprint', ''],
  irisId: ['Iris ID', ''],
  anyBiometrics: ['Biometrics', ''],
  biometricOfferTitle: ['Use {biometricType} to secure your password?', ''],
  biometricOffer: [
    '{biometricType} {types, plural, one {is a quick and secure way} other {are quick and secure ways}} to access the Zelto app.',
    '',
  ],
  biometricPrompt: ['Log in to the Zelto app', ''],
  biometricLoginFailedTitle: ['Login interrupted', ''],
  biometricLoginFailed: ["{biometricType} Login couldn't be completed.", ''],
  passwordNotSavedTitle: ['Password not saved', ''],
  passwordNotSaved: ['Secure storage is not available on this phone', ''],
})
