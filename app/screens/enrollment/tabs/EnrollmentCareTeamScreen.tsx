export { default } from '../../pending/NotAvailableYet'
