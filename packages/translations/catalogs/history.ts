import { catalog } from '../catalog'

export const history = catalog({
  historyAllTime: ['All Time', 'Todo'],
  historyPastMonth: ['Past Month', 'Último mes'],
  historyDaily: ['Daily', 'Diario'],
  measurementTimeNotSaved: [
    "We couldn't change the reading type. Please try again.",
    'No pudimos cambiar el tipo de lectura. Inténtelo de nuevo.',
  ],
  graphDataNotLoaded: ['There was a problem fetching your data.', 'Hubo un problema al cargar sus datos.'],
})
