/*
 * Gives a table and its edit menu their English and Spanish texts, under flat keys whose dots are
 * plain characters.
 */
import { catalog } from '../catalog'

export const sectionTable = catalog({
  'sectionTable.noDataMessage': ['No Data', 'Sin datos'],
  'sectionTable.sectionRow.showMore': ['Show More', 'Mostrar más'],
  'sectiontable.action.menu': ['Edit menu', 'Menú de edición'],
  'editMenu.defaultOption.editOrResolve': ['Edit Or Resolve', 'Editar o resolver'],
  'editMenu.defaultOption.delete': ['Delete', 'Eliminar'],
})
