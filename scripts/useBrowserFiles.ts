// Import this before any module of the app: Node can't run the phones' files of packages/platform, only the browser's.
import Module from 'node:module'

const { _extensions: loaders } = Module as unknown as { _extensions: Record<string, unknown> }
const others = { ...loaders }
for (const extension of Object.keys(others)) delete loaders[extension]
// Node tries them in this order.
Object.assign(loaders, { '.web.ts': others['.ts'], ...others })
