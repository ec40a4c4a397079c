import { catalog } from '../catalog'

// What can go wrong anywhere.
export const failures = catalog({
  noInternet: ['No Internet Connection', 'Sin conexión a internet'],
  oopsError: ['Oops, there was an error.', '¡Ups! Ocurrió un error.'],
  contactIfProblemPersists: [
    'Please contact us if this problem persists.',
    'Si el problema continúa, comuníquese con nosotros.',
  ],

  profileNotLoaded: [
    "Couldn't retrieve profile information",
    'No se pudo cargar la información de su perfil',
  ],
  connectionFailed: [
    'There was an issue connecting. Confirm that you have internet access and try again.',
    'Hubo un problema de conexión. Compruebe que tiene acceso a internet e inténtelo de nuevo.',
  ],
  connectionStillFails: [
    'We are still having trouble connecting. Try closing the app and re-opening.',
    'Todavía no podemos conectarnos. Cierre la aplicación y vuelva a abrirla.',
  ],

  answersChangedElsewhere: [
    'Your answers were changed on another device. Please check them.',
    'Sus respuestas se cambiaron en otro dispositivo. Revíselas, por favor.',
  ],

  badRequestTitle: ['Bad Request', 'Solicitud incorrecta'],
  serverErrorTitle: ["Something's wrong here...", 'Algo no está bien...'],
  requestNotHandled: [
    "We couldn't handle your request. If this problem persists, please contact support or try upgrading your app to the latest version.",
    'No pudimos procesar su solicitud. Si el problema continúa, comuníquese con Soporte o actualice la aplicación a la última versión.',
  ],

  linkNotOpenedTitle: ['Oops', '¡Ups!'],
  linkNotOpened: [
    'There was a problem opening that link. The Zelto app team has been alerted. You can try opening it in your web browser.',
    'Hubo un problema al abrir ese enlace. Ya avisamos al equipo de la aplicación de Zelto. Puede intentar abrirlo en su navegador web.',
  ],
  openInWebBrowser: ['Open in web browser', 'Abrir en el navegador web'],
  webpageNotOpenedTitle: ['Could not open webpage', 'No se pudo abrir la página web'],
  webpageNotOpened: [
    'We could not open that webpage. Please try going directly to our website at {website}',
    'No pudimos abrir esa página web. Intente ir directamente a nuestro sitio web: {website}',
  ],
})
