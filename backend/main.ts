import { startBackend } from './backend'

await startBackend()
