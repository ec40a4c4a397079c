/*
 * Button labels and short page messages used around the app, each entry pairing the English text
 * with the Spanish one, in that order.
 */
import { catalog } from '../catalog'

/**
 * A name in braces, such as {supportEmailLink} in `pageError`, is a slot and not prose: spell it
 * identically in both languages, and translate only the words around it.
 */
export const navigation = catalog({
  back: ['Back', 'Atrás'],
  next: ['Next', 'Siguiente'],
  continue: ['Continue', 'Continuar'],
  verifyButton: ['Verify', 'Verificar'],
  submit: ['Submit', 'Enviar'],
  logIn: ['Log in', 'Iniciar sesión'],
  clickHere: ['Click here', 'Haga clic aquí'],
  whoops: ['Whoops!', '¡Ups!'],
  pageError: [
    'Sorry, an unexpected error was encountered. Please reload the page and try again. If you continue to see this error please contact {supportEmailLink}.',
    'Lo sentimos, ocurrió un error inesperado. Vuelva a cargar la página e inténtelo de nuevo. Si el error continúa, escriba a {supportEmailLink}.',
  ],
  contactSupport: ['Contact Support', 'Comuníquese con el equipo de Soporte'],
  skip: ['Skip', 'Omitir'],
  closeMenu: ['Close menu', 'Cerrar menú'],
  pageNotLoaded: ['This page could not be loaded.', 'No se pudo cargar esta página.'],
  noPageExists: ["Oh no that page doesn't exist", 'Lo sentimos, esa página no existe'],
  zelto: ['Zelto', ''],
  cancel: ['Cancel', 'Cancelar'],
  editInfo: ['Edit Info', 'Editar información'],
})
