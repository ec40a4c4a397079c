import { catalog } from '../catalog'
import { SUPPORT_EMAIL } from '../names'

export const login = catalog({
  signIntoAccount: ['Sign into your account', 'Inicie sesión en su cuenta'],
  forgotPassword: ['Forgot Password?', '¿Olvidó su contraseña?'],
  dontHaveAccount: ["Don't have an account? {enrollButton}", '¿No tiene una cuenta? {enrollButton}'],
  enrollNow: ['Enroll now', 'Inscríbase ahora'],
  rememberMe: ['Remember me', 'Recordarme'],
  sorryError: ["Sorry! We've encountered an error.", '¡Lo sentimos! Ocurrió un error.'],
  genericUserApiError: [
    `If you've already started an application, try logging in using the link below. Otherwise, reach out to ${SUPPORT_EMAIL}`,
    `Si ya comenzó una solicitud, intente iniciar sesión con el enlace de abajo. De lo contrario, escriba a ${SUPPORT_EMAIL}.`,
  ],
  confirmLogout: ['Confirm Logout?', '¿Cerrar la sesión?'],
  staySignedIn: ['Stay signed in?', '¿Mantener la sesión abierta?'],
  logOut: ['Log out', 'Cerrar sesión'],
  logOutQuery: ['Log out?', 'Cerrar sesión'],
  privacyPolicyLink: ['Privacy Policy', 'Política de Privacidad'],
})
