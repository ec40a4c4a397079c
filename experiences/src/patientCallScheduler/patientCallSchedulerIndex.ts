export { PatientCallScheduler } from './PatientCallScheduler'
