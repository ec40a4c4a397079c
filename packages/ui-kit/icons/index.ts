import './iconComponents'

export { Icon } from './Icon'
