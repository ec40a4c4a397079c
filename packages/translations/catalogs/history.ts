import { catalog } from '../catalog'

export const history = catalog({
  historyAllTime: ['All Time', 'Todo'],
  historyPastMonth: ['Past Month', 'Último mes'],
  historyDaily: ['Daily', 'Por día'],
  graphDataNotLoaded: [
    'There was a problem fetching your data.',
    'Hubo un problema al cargar sus datos. Inténtelo de nuevo.',
  ],
})
