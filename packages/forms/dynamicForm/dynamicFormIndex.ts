export { getMessageFromTree, translations } from '@zelto/translations/formsTree'
export { DynamicForm } from './DynamicForm'
